import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { LIGHT_COLORS } from '@/app/theme';

/** One for each page of a tour; the light passes from dot to dot with the finger. */
export const Dots = ({ count, progress }: { count: number; progress: SharedValue<number> }) =>
  Array.from({ length: count }, (_, page) => <Dot key={page} page={page} progress={progress} />);

function Dot({ page, progress }: { page: number; progress: SharedValue<number> }) {
  const lit = useAnimatedStyle(() => ({
    opacity: 1 - 0.8 * Math.min(1, Math.abs(progress.get() - page)),
  }));
  return <Animated.View style={[styles.dot, lit]} />;
}

const styles = StyleSheet.create({
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 2,
    borderRadius: 4,
    backgroundColor: LIGHT_COLORS.WHITE,
  },
});
