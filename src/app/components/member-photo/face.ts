import { toNumber, type CropRegion } from '@dmrdev/valtry';

const { round } = Math;

/** The face's rectangle, and the size of the photo that it was measured in. */
export type Face = Record<keyof CropRegion, number>;

const ZOOMS = [5, 4.5, 4, 3.5, 3, 2.5, 2, 1.5];

/** How many faces span the frame: 1 shows the whole width, less is a photo narrower than the frame. */
export function getZoomLevel(photoWidth: number, frameWidth: number, { ow, x, w }: Face) {
  if (frameWidth && ow < frameWidth) return ow / frameWidth;
  if (!photoWidth || !w) return 1;
  return ZOOMS.find((zoom) => photoWidth > w * zoom && photoWidth - x / 2 >= w * zoom) ?? 1;
}

/** What part of the photo's width stands in for a face that wasn't measured. */
export function testCropMissed(ow: number, x?: number) {
  if (x === undefined || ow <= x) return 2;
  return [3, 4, 5, 6, 7, 8, 9].find((part) => part >= ow / (ow - x)) ?? 2;
}

/** The first part of the free room that the photo can leave before the face. */
const getMargin = (parts: number[], room: number, faceAt: number) =>
  parts.map((part) => round(room / part)).find((margin) => round(faceAt) - margin > 0) ?? 0;

/** Room above the face: a sixth of what the frame has, so that a little of the hair shows. */
export const getMoreTop = (frameHeight: number, face: number, y: number, scale: number) =>
  getMargin([6, 5, 4, 3, 2], frameHeight - face, y * scale);

/** Room left of the face: half, which centres it, or less when the photo ends before. */
export const getMoreLeft = (frameWidth: number, face: number, x: number, scale: number) =>
  getMargin([2, 3, 4, 5, 6], frameWidth - face, x * scale);

/** A face that wasn't measured is taken to be where the photo begins. */
export function readFace(
  crops: Partial<CropRegion>,
  photo: { width: number; height: number },
): Face {
  const [ow, oh, x, y, w, h] = [crops.ow, crops.oh, crops.x, crops.y, crops.w, crops.h].map(
    toNumber,
  );
  const size = ow && oh ? { ow, oh } : { ow: photo.width, oh: photo.height };
  if (w) return { ...size, x, y, w, h };
  const part = testCropMissed(size.ow, crops.x === undefined ? undefined : x);
  const side = Math.min(Math.floor(size.ow / part), size.oh);
  return { ...size, x, y, w: side, h: side };
}
