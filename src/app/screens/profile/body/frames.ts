import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Picture } from '@dmrdev/valtry';
import { preloadClip } from '@/app/components/member-photo/ImageClip';
import { useScreenSize } from '@/platform/screen';

import { getPhotoSlots } from './shown-member';

interface Screen {
  width: number;
  height: number;
}

/** What a notch and a gesture bar leave of the screen. */
export function useFreeScreen(): Screen {
  const { width, height } = useScreenSize();
  const { top, bottom } = useSafeAreaInsets();
  return { width, height: height - top - bottom };
}

/** The main photo fills the first screen, and leaves room for the name beneath it. */
export const getMainFrame = ({ width, height }: Screen) => ({
  displayWidth: width - 32,
  displayHeight: Math.max(height - 210, 240),
});

export const getPhotoFrame = ({ width }: Screen) => ({ displayWidth: width - 32 });

/** Fetches a member's photos just as the profile will ask for them. */
export function preloadPhotos(
  photos: Picture[],
  photoPrivate: boolean | undefined,
  screen: Screen,
) {
  getPhotoSlots(photos).forEach((photo, i) =>
    preloadClip({ photo, photoPrivate, ...(i ? getPhotoFrame : getMainFrame)(screen) }),
  );
}
