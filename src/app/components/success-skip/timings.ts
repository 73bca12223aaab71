import { isIos } from '@/app/helpers/screen';

interface Timing {
  /** The icon slides up from below the screen. */
  slide: number;
  /** It rests before it changes its size. */
  rest: number;
  scale: number;
  scaleTo: number;
}

const FADE = 150;
/** Closes the overlay should the end of the fade never be reported. */
const GRACE = 500;

export const LIKE: Timing = isIos
  ? { slide: 600, rest: 200, scale: 300, scaleTo: 30 }
  : { slide: 400, rest: 0, scale: 300, scaleTo: 30 };

export const SKIP: Timing = isIos
  ? { slide: 400, rest: 200, scale: 300, scaleTo: 0 }
  : { slide: 400, rest: 0, scale: 400, scaleTo: 0 };

/** When each part begins, in milliseconds from the start. */
export function getSchedule({ slide, rest, scale }: Timing) {
  const scaleAt = slide + rest;
  const fadeAt = scaleAt + scale;
  return { scaleAt, fadeAt, fade: FADE, closeAt: fadeAt + FADE + GRACE };
}

export const SUPER_LIKE_MS = 3000;
