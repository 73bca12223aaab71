import Animated from 'react-native-reanimated';

import { makeIcon, type IconProps } from './engine';
import { rect } from './shapes';

/** Clock positions and their colours: the head of the turn is the darkest. Two o'clock is empty. */
const BARS = {
  '#799ea8': [12],
  '#658b96': [1],
  '#e0ebf0': [3, 4, 5],
  '#cfdbe4': [6, 7, 8],
  '#8eb1bf': [9, 10, 11],
};

const Ring = makeIcon(
  24,
  24,
  Object.entries(BARS).flatMap(([colour, hours]) =>
    hours.map((hour) =>
      rect([11.275, 0, 1.45, 4.35], 0.72, colour, { transform: `rotate(${hour * 30} 12 12)` }),
    ),
  ),
  { viewBox: 'none' },
);

const TURN = { to: { transform: [{ rotate: '360deg' }] } };

/** Turns for as long as it is shown; `duration` is the time of one turn in milliseconds. */
export function LoadingCheckCodeSms({
  duration,
  style,
  ...props
}: IconProps & { duration?: number }) {
  const turning = {
    animationName: TURN,
    animationDuration: duration || 3000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as const;
  return (
    <Animated.View style={[{ alignSelf: 'center' }, style ?? turning]}>
      <Ring {...props} />
    </Animated.View>
  );
}
