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
export const PulsingDots = ({ size = 8, color = LIGHT_COLORS.WHITE }) => (
  <View style={[styles.row, { gap: size * 0.75 }]}>
    {[0, 1, 2].map((i) => (
      <Animated.View
        key={i}
        style={[
          styles.dot,
          pulsing,
          { width: size, height: size, backgroundColor: color, animationDelay: `${i * 160}ms` },
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { borderRadius: 100 },
});
