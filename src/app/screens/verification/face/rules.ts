import type { LiveFace } from '@/platform/faces';
import type { Size } from '@/platform/pictures';

/** An eye that is open with no more than this probability is shut. */
export const MIN_PROBABILITY_BLINK = 0.3;

/** A detector's box is loose: only its middle has to lie inside the oval. */
const CORE = 2 / 3;

const OVAL_SHAPE = 0.8716639902118222;

export function calculateDimensions(screenHeight: number, isIos: boolean): Size {
  const height = screenHeight * (isIos ? 0.45 : 0.38);
  return { width: height * OVAL_SHAPE, height };
}

/** Exactly one face, inside the oval that the camera's picture covers. */
export function isWellPlaced(faces: LiveFace[], oval: Size) {
  if (faces.length !== 1) return false;
  const [{ bounds, frame }] = faces;
  const scale = Math.max(oval.width / frame.width, oval.height / frame.height);
  const fits = (start: number, side: keyof Size) => {
    const offCentre = Math.abs(start + bounds[side] / 2 - frame[side] / 2);
    return (offCentre + (CORE * bounds[side]) / 2) * scale <= oval[side] / 2;
  };
  return fits(bounds.x, 'width') && fits(bounds.y, 'height');
}

/** "unknown" on a device that can't see eyes, where no blink can be waited for. */
export function readEyes({
  leftEyeOpenProbability: left,
  rightEyeOpenProbability: right,
}: LiveFace) {
  if (!left && !right) return 'unknown';
  return Math.min(left ?? 1, right ?? 1) <= MIN_PROBABILITY_BLINK ? 'blink' : 'open';
}
