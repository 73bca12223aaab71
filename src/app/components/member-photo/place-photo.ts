import type { CropRegion } from '@dmrdev/valtry';

import { getMoreLeft, getMoreTop, getZoomLevel, readFace, type Face } from './face';

interface Size {
  width: number;
  height: number;
}

interface Offsets {
  top: number;
  left: number;
}

/** A photo inside its frame, in points. */
export interface Placement {
  frame: Size;
  image: Size & Offsets;
}

interface Photo extends Size {
  crops: Partial<CropRegion>;
  /** The size is the one in which the face was measured. */
  isFaceKnown: boolean;
}

interface Frame {
  width: number;
  /** Without one the frame follows the photo. */
  height?: number;
}

/** All that the ways to place a photo work with. */
interface Sheet {
  photo: Size;
  face: Face;
  zoom: number;
  scale: number;
  ratio: number;
  isTall: boolean;
  isWide: boolean;
  /** The caller gave the frame's height. */
  isFixed: boolean;
  frame: Size;
  /** The photo at that scale. */
  image: Size;
}

const { abs, max, min, round } = Math;

const WIDEST = 1.5;

/** Scales and shifts a photo so that the face sits well in the frame and no edge is left empty. */
export function placePhoto({ crops, isFaceKnown, ...photo }: Photo, wanted: Frame): Placement {
  const face = readFace(crops, photo);
  const zoom = getZoomLevel(photo.width, wanted.width, face);
  const ratio = photo.height ? photo.width / photo.height : 1;
  const tallest = zoom === 1 ? 0.8 : 0.75;
  const scale = getScale(photo.width, wanted.width, face.w, zoom, isFaceKnown);
  const width = round(photo.width * scale);
  const sheet: Sheet = {
    photo,
    face,
    zoom,
    scale,
    ratio,
    isTall: ratio < tallest,
    isWide: ratio > WIDEST,
    isFixed: Boolean(wanted.height),
    frame: {
      width: wanted.width,
      height: round(wanted.height || wanted.width / min(max(ratio, tallest), WIDEST)),
    },
    image: { width, height: round(width / ratio) },
  };
  if (!isFaceKnown) return centre(sheet);
  if (zoom > 1) return placeCloseUp(sheet);
  if (zoom < 1) return placeSmall(sheet);
  return placeWhole(sheet);
}

function getScale(photo: number, frame: number, face: number, zoom: number, isFaceKnown: boolean) {
  if (zoom === 1) return photo ? frame / photo : 1;
  if (!isFaceKnown) return 1;
  return zoom < 1 ? 1 / zoom : frame / (face * zoom);
}

/** A photo that could fill its frame never leaves the frame's end empty. */
const keepBottom = (top: number, height: number, frame: number) =>
  height >= frame ? max(top, frame - height) : top;

const place = (frame: Size, { width, height }: Size, { top, left }: Offsets): Placement => ({
  frame,
  // Adding 0 turns -0 into 0.
  image: { width, height, top: keepBottom(top, height, frame.height) + 0, left: left + 0 },
});

/** Moves the photo back as far as it would leave the frame's right edge empty. */
const keepRight = (left: number, width: number, frame: number) =>
  abs(left) + frame > width ? frame - width : left;

/** A photo that is lower than its frame grows until it fills it, with the face in the middle. */
function fillHeight({ face, photo, ratio, frame }: Sheet) {
  const width = round(frame.height * ratio);
  const scale = width / photo.width;
  const faceAt = round(face.x * scale);
  const faceWidth = round(face.w * scale);
  const isFaceWide = width >= faceWidth && width / faceWidth <= 1.2;
  const centred = faceAt > 0 || isFaceWide ? min(frame.width / 2 - faceWidth / 2 - faceAt, 0) : 0;
  return { width, height: frame.height, scale, left: keepRight(centred, width, frame.width) };
}

function centre(sheet: Sheet): Placement {
  const { frame, image, ratio, isTall, isWide, isFixed } = sheet;
  if (!isTall && !isWide && !isFixed) return place(frame, image, { top: 0, left: 0 });
  if (!isWide && image.height >= frame.height)
    return place(frame, image, { top: (frame.height - image.height) / 2, left: 0 });
  const width = round(frame.height * ratio);
  const left = (frame.width - width) / 2;
  return place(frame, { width, height: frame.height }, { top: 0, left });
}

/** Several faces span the frame. */
function placeCloseUp(sheet: Sheet): Placement {
  const { face, frame, image, isFixed, isTall, photo, scale, zoom } = sheet;
  const faceTop = round(face.y * scale);
  const faceSize = round(face.w * scale);
  const share = face.w / face.ow;

  let top = getMoreTop(frame.height, faceSize, face.y, scale) - faceTop;
  if (zoom < 2 && isTall && face.y < photo.height / 2) top += 0.2 * faceSize;
  if (abs(top) + frame.height >= image.height)
    top = min(isFixed ? -faceTop / 2 : frame.height - image.height, 0);

  if (image.height < frame.height) {
    const filled = fillHeight(sheet);
    return place(frame, filled, { top, left: filled.left });
  }
  const isHighAndLarge = faceTop + faceSize < image.height / 2 && share > 0.2;
  if (isFixed && top < 0 && isHighAndLarge) top = min(top + (share + 0.2) * faceSize, 0);

  const left = getMoreLeft(frame.width, faceSize, face.x, scale) - round(face.x * scale);
  return place(frame, image, { top, left: keepRight(left, image.width, frame.width) });
}

/** The photo is narrower than the frame and was enlarged to its width. */
function placeSmall({ face, frame, image, isFixed, scale }: Sheet): Placement {
  const faceLeft = -round(face.x / scale);
  const faceTop = -round(face.y / scale);
  const fitsFromLeft = abs(faceLeft) + round(face.w * scale) < frame.width;

  let top = faceTop;
  if (abs(top) + frame.height >= image.height)
    top = min(isFixed ? faceTop / 2 : frame.height - image.height, 0);
  if (isFixed && image.height < frame.height) top = max((frame.height - image.height) / 2 - 50, 0);
  return place(frame, image, { top, left: fitsFromLeft ? 0 : faceLeft });
}

/** The face is so large that the photo is shown in its whole width. */
function placeWhole(sheet: Sheet): Placement {
  const whole = sheet.isFixed && sheet.face.y > 0 ? { ...sheet, face: addRoom(sheet) } : sheet;
  const placed = placeUnusual(whole);
  const { frame, image } = placed;
  if (!whole.isFixed) return placed;
  if (image.height < frame.height) {
    const filled = fillHeight({ ...whole, frame });
    const faceTop = round(whole.face.y * filled.scale);
    const isLow = faceTop + round(whole.face.w * filled.scale) / 2 > frame.height / 2;
    return place(frame, filled, { top: isLow ? -faceTop / 2 : 0, left: filled.left });
  }
  if (abs(image.top) + frame.height <= image.height) return placed;
  return place(frame, image, { ...image, top: 0 });
}

/** Makes the face's rectangle a fifth larger, and square. */
function addRoom({ face, photo }: Sheet): Face {
  const side = min(round(face.w * 1.2), round(face.h * 1.2), photo.width, photo.height);
  const grown = { ...face };
  if (side > face.w) Object.assign(grown, { x: max(face.x - (side - face.w) / 2, 0), w: side });
  if (side > face.h) Object.assign(grown, { y: max(face.y - (side - face.h) / 2, 0), h: side });
  return grown;
}

/** Very tall and very wide photos are cut; the others just fit. */
function placeUnusual({ face, frame, image, isTall, isWide, photo, ratio, scale }: Sheet) {
  const margin = getMoreTop(frame.height, round(face.w * scale), face.y, scale);
  const top = margin - round(face.y * scale);

  if (isTall && image.height > frame.height) return place(frame, image, { top, left: 0 });
  if (!isWide) return place(frame, image, { top: 0, left: 0 });

  const hasRoom = image.height > frame.height + 2 * margin;
  const height = hasRoom ? frame.height + 2 * margin : frame.height;
  const shown = { ...frame, height };
  if (image.height >= height) return place(shown, image, { top: min(top, 0), left: 0 });
  const width = round(height * ratio);
  const left = keepRight(min(-round((face.x * width) / photo.width), 0), width, frame.width);
  return place(shown, { width, height }, { top: 0, left });
}
