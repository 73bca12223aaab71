/*
 * Draws a disc whose scale grows from 0.55 to 1 while its opacity falls from 0.6 to 0, both from
 * one progress value.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** A disc that spreads and fades, again and again, behind the middle of its parent. */
export function Wave({ size, color }: { size: number; color: string }) {
  const progress = useSharedValue(0);
  // -1 repeats without end, each time from 0 again. The jump back is not seen, as the disc is
  // fully faded by then.
  useEffect(() => progress.set(withRepeat(withTiming(1, { duration: 1600 }), -1)), [progress]);
  const spreading = useAnimatedStyle(() => ({
    opacity: 0.6 * (1 - progress.get()),
    transform: [{ scale: 0.55 + 0.45 * progress.get() }],
  }));
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  return <Animated.View style={[styles.wave, disc, spreading]} />;
}

const styles = StyleSheet.create({ wave: { position: 'absolute', pointerEvents: 'none' } });
