/*
 * Holds keyframes for views that fade, pop or rise into place, and the helper that turns such
 * keyframes into a Reanimated style.
 */
import type { CSSAnimationKeyframes, CSSAnimationProperties } from 'react-native-reanimated';

/** The style of a movement that plays once, so many milliseconds after its view has appeared. */
export const play = (
  keyframes: CSSAnimationKeyframes,
  duration: number,
  delay = 0,
): CSSAnimationProperties => ({
  animationName: keyframes,
  animationDuration: duration,
  animationDelay: delay,
  animationFillMode: 'both',
  animationTimingFunction: 'ease-out',
});

export const FADE_IN = { from: { opacity: 0 }, to: { opacity: 1 } };

/**
 * Grows past full size before settling: played over 900 ms, the scale reaches 1.12 at 630 ms and
 * falls back to 1.
 */
export const POP_IN = {
  from: { opacity: 0, transform: [{ scale: 0.3 }] },
  '70%': { opacity: 1, transform: [{ scale: 1.12 }] },
  to: { opacity: 1, transform: [{ scale: 1 }] },
};

/**
 * A positive distance starts below the final place, so riseBy(20) moves up by 20.
 */
export const riseBy = (distance: number) => ({
  from: { opacity: 0, transform: [{ translateY: distance }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
});
