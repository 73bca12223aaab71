import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { LIGHT_COLORS } from '@/app/theme';

const pulsing: CSSAnimationProperties = {
  animationName: {
    from: { opacity: 0.35, transform: [{ scale: 0.7 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  },
  animationDuration: '480ms',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
};

/** Three dots that swell one after the other. */
export const PulsingDots = () => (
  <View style={styles.row}>
    {[0, 1, 2].map((i) => (
      <Animated.View key={i} style={[styles.dot, pulsing, { animationDelay: `${i * 160}ms` }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: LIGHT_COLORS.WHITE,
  },
});
