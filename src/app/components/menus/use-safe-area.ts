import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useScreenSize } from '@/platform/screen';

import type { Area } from './placement';

/** The screen without its cut-outs and system bars. */
export function useSafeArea(): Area {
  const { width, height } = useScreenSize();
  const { top, right, bottom, left } = useSafeAreaInsets();
  return { left, top, right: width - right, bottom: height - bottom };
}
