/*
 * Draws a bar that grows to full width and calls `onEnd` when the time is up. Bar and call run on
 * two clocks, a Reanimated animation and a `setTimeout`, which start with the same duration and
 * must be stopped together.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { LIGHT_COLORS } from '@/app/theme';

interface CountdownProps {
  seconds: number;
  /** After a pause the rest of the bar takes the whole time again. */
  isRunning: boolean;
  onEnd: () => void;
}

/** A bar that fills while a photo may be looked at. */
export function Countdown({ seconds, isRunning, onEnd }: CountdownProps) {
  const progress = useSharedValue(0);
  // The timer reaches the newest `onEnd` through this, so a new function on each render doesn't
  // restart the countdown.
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (!isRunning) return;
    const duration = seconds * 1000;
    progress.set(
      withTiming(1, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }),
    );
    const timer = setTimeout(() => end(), duration);
    return () => {
      clearTimeout(timer);
      // Progress keeps its value: stopped at 0.4 with 5 seconds, the bar later goes from 40% to
      // 100% in 5000 ms.
      cancelAnimation(progress);
    };
  }, [isRunning, progress, seconds]);

  const filled = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 3,
    margin: 16,
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: LIGHT_COLORS.WHITE,
  },
  fill: { height: 2, borderRadius: 1, backgroundColor: LIGHT_COLORS.WHITE },
});
