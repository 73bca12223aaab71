import type { ViewStyle } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';

/** From when to when, in milliseconds of the cycle, a value moves to a target. */
export type Move = readonly [
  start: number,
  end: number,
  target: number,
  easing?: 'ease-out' | 'ease-in-out',
];

type Look = (value: number) => Pick<ViewStyle, 'opacity' | 'transform'>;

export const scale: Look = (value) => ({ transform: [{ scale: value }] });
export const rotate: Look = (degrees) => ({ transform: [{ rotate: `${degrees}deg` }] });
export const moveX: Look = (translateX) => ({ transform: [{ translateX }] });
export const moveY: Look = (translateY) => ({ transform: [{ translateY }] });
export const fade: Look = (opacity) => ({ opacity });

/**
 * Makes the animations of one endless cycle. They run off the script thread, keep in step by
 * having one length, and end with the view that they move.
 */
export const cycleOf =
  ({ length, delay }: { length: number; delay: number }) =>
  (look: Look, rest: number, moves: readonly Move[]): CSSAnimationProperties => {
    const at = (time: number) => `${(100 * time) / length}%`;
    const frames: Record<string, object> = { '0%': look(rest), '100%': look(rest) };
    moves.forEach(([start, end, target, easing = 'ease'], i) => {
      frames[at(start)] = { ...look(moves[i - 1]?.[2] ?? rest), animationTimingFunction: easing };
      frames[at(end)] = look(target);
    });
    return {
      animationName: frames,
      animationDuration: length,
      animationDelay: delay,
      animationFillMode: 'backwards',
      animationIterationCount: 'infinite',
    };
  };
