import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { toNumber, type Picture } from '@dmrdev/valtry';
import { atSize } from '@/app/helpers/at-size';
import { getScreenSize } from '@/platform/screen';

import { Skeleton } from '../waiting/Skeleton';
import { getFade } from './get-fade';
import { PhotoImage } from './PhotoImage';
import { placePhoto } from './place-photo';
import { usePhotoSize } from './use-photo-size';

interface ImageClipProps {
  photo?: Picture | null;
  displayWidth?: number;
  /** Without one the frame is as high as the photo asks for. */
  displayHeight?: number;
  style?: StyleProp<ViewStyle>;
  /** A picture that may change under the same address. */
  isPreview?: boolean;
  /** The member shows their photos to few; others see them blurred. Undefined: not known yet. */
  photoPrivate: boolean | undefined;
  char?: string;
}

/** What may be shown: of a photo that may be private only a copy that the server has blurred. */
function choose(photo: Picture | null | undefined, photoPrivate: boolean | undefined) {
  const blurredCopy = photoPrivate ? photo?.origin_blurred : undefined;
  const isBlurred = Boolean(photo?.is_blur || blurredCopy);
  const isWaiting = Boolean(photo) && photoPrivate === undefined && !isBlurred;
  return { uri: isWaiting ? undefined : blurredCopy || photo?.url, isBlurred, isWaiting };
}

/** A member's photo, cut so that the face sits well in the frame. */
export function ImageClip({
  photo,
  displayWidth: width,
  displayHeight,
  style,
  isPreview,
  photoPrivate,
  char,
}: ImageClipProps) {
  const displayWidth = width ?? getScreenSize().width;
  const { uri, isBlurred, isWaiting } = choose(photo, photoPrivate);
  const size = usePhotoSize(photo?.crops, uri, isBlurred);

  const mustBlur = photoPrivate && !isBlurred;
  const picture = {
    source: { uri },
    char,
    useFastImage: !isPreview,
    // It comes before the thumbnails around it.
    priority: 'high' as const,
    // A photo that nobody has checked yet shows even less.
    blurRadius: mustBlur ? (photo?.state === 'DEFAULT' ? 96 : 35) : 0,
  };
  const whole = { width: displayWidth, height: displayHeight || displayWidth };

  if (!photo?.crops || !size || isWaiting)
    return (
      <View style={[styles.frame, whole, style]}>
        {photo?.crops || isWaiting ? (
          <Skeleton style={whole} />
        ) : (
          <PhotoImage {...picture} style={whole} />
        )}
      </View>
    );

  const placement = placePhoto(
    { ...size, crops: photo.crops },
    { width: displayWidth, height: displayHeight },
  );
  const fade = displayHeight ? getFade(placement) : undefined;
  return (
    <View style={[styles.frame, placement.frame, style]}>
      <PhotoImage key={uri} {...picture} style={[styles.photo, placement.image]} />
      {fade && (
        <LinearGradient
          colors={['rgba(0,0,0,0)', '#000000']}
          locations={fade.locations}
          style={[styles.fade, { height: fade.height }]}
        />
      )}
    </View>
  );
}

/** Fetches ahead the very picture that `ImageClip` will show with these props. */
export function preloadClip({
  photo,
  photoPrivate,
  displayWidth = getScreenSize().width,
  displayHeight,
}: ImageClipProps) {
  if (!photo?.crops) return;
  const { crops } = photo;
  const size = { width: toNumber(crops.ow), height: toNumber(crops.oh), isFaceKnown: true, crops };
  const frame = { width: displayWidth, height: displayHeight };
  const width = size.width && size.height ? placePhoto(size, frame).image.width : undefined;
  const uri = atSize(choose(photo, photoPrivate).uri, width);
  if (uri) void Image.prefetch(uri, 'memory-disk');
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  photo: { position: 'absolute' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
