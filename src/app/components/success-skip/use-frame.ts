import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

/** Covers the whole screen; what it holds sits a little above the middle. */
export function useFrame(): ViewStyle {
  const { width, height } = useScreenSize();
  const { top, bottom } = useSafeAreaInsets();
  return {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 10,
    width,
    height: height + top + bottom,
    paddingBottom: 100,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: STYLES.WHITE,
  };
}
