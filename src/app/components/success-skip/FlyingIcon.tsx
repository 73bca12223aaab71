import { useLayoutEffect, type ReactNode } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useScreenSize } from '@/platform/screen';

import { useFrame } from './use-frame';
import { getSchedule, type LIKE } from './timings';

interface FlyingIconProps {
  timing: typeof LIKE;
  onDismiss: () => void;
  children: ReactNode;
}

const easing = Easing.inOut(Easing.ease);

/** An icon slides up, grows or shrinks, and the white around it fades. Touches pass through. */
export function FlyingIcon({ timing, onDismiss, children }: FlyingIconProps) {
  const { height } = useScreenSize();
  const frame = useFrame();
  const offset = useSharedValue(height);
  const scale = useSharedValue(1);
  const opacity = useSharedValue(1);

  // Before the first picture, or the icon would flash in the middle.
  useLayoutEffect(() => {
    const { scaleAt, fadeAt, fade, closeAt } = getSchedule(timing);
    offset.set(height);
    scale.set(1);
    opacity.set(1);
    offset.set(withTiming(0, { duration: timing.slide, easing }));
    scale.set(withDelay(scaleAt, withTiming(timing.scaleTo, { duration: timing.scale, easing })));
    opacity.set(
      withDelay(
        fadeAt,
        withTiming(0, { duration: fade, easing }, (isFinished) => {
          if (isFinished) scheduleOnRN(onDismiss);
        }),
      ),
    );
    const timer = setTimeout(onDismiss, closeAt);
    return () => clearTimeout(timer);
  }, [height, offset, onDismiss, opacity, scale, timing]);

  const icon = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() }, { scale: scale.get() }],
  }));
  const veil = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[frame, { pointerEvents: 'none' }, veil]}>
      <Animated.View style={icon}>{children}</Animated.View>
    </Animated.View>
  );
}
