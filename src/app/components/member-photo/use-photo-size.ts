import { useEffect, useState } from 'react';

import { toNumber, type Picture } from '@dmrdev/valtry';
import { getPictureSize } from '@/platform/pictures';

interface MeasuredPhoto {
  width: number;
  height: number;
  isFaceKnown: boolean;
}

const BLURRED_HEIGHT = 960;

/** The pixels that the face's rectangle counts in. */
function toFaceSize(
  { width, height }: { width: number; height: number },
  { x, y, w, h }: NonNullable<Picture['crops']>,
  isBlurred: boolean,
): MeasuredPhoto {
  if (isBlurred) {
    const scaled = Math.round((width * BLURRED_HEIGHT) / height);
    return { width: scaled, height: BLURRED_HEIGHT, isFaceKnown: true };
  }
  // A face outside the picture was measured in one of twice the size.
  const isHalf = width < toNumber(x) + toNumber(w) || height < toNumber(y) + toNumber(h);
  const scale = isHalf ? 2 : 1;
  return { width: width * scale, height: height * scale, isFaceKnown: false };
}

/** The size of a photo with a face; undefined while it still has to be measured. */
export function usePhotoSize(crops: Picture['crops'], uri: string | undefined, isBlurred: boolean) {
  const [measured, setMeasured] = useState<MeasuredPhoto & { uri: string }>();
  const width = toNumber(crops?.ow);
  const height = toNumber(crops?.oh);
  const isKnown = width > 0 && height > 0;

  useEffect(() => {
    if (isKnown || !crops || !uri) return;
    getPictureSize(uri).then(
      (size) => setMeasured({ ...toFaceSize(size, crops, isBlurred), uri }),
      () => {},
    );
  }, [crops, isBlurred, isKnown, uri]);

  if (isKnown) return { width, height, isFaceKnown: true };
  // An answer about the photo before this one says nothing.
  return measured?.uri === uri ? measured : undefined;
}
