/*
 * Draws a row of dots, each looping its own time value from 0 to 1, from which its scale and
 * opacity follow. The dots differ only in when they start, at 0, 160 and 320 ms, and equal loops
 * keep them that far apart.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { LIGHT_COLORS } from '@/app/theme';

import { moveTo, useMovingValue } from '../motion';

/**
 * Milliseconds of growth; a whole pulse takes twice as long, 960.
 */
const SWELLING = 480;

/** Three dots that swell one after the other. */
export const PulsingDots = ({ size = 8, color = LIGHT_COLORS.WHITE }) => (
  <View style={[styles.row, { gap: size * 0.75 }]}>
    {[0, 1, 2].map((i) => (
      <Dot key={i} color={color} delay={(i * SWELLING) / 3} size={size} />
    ))}
  </View>
);

function Dot({ size, color, delay }: { size: number; color: string; delay: number }) {
  const time = useMovingValue(0);
  useEffect(() => {
    // There and back in one movement, which a phone repeats without asking the app.
    const pulsing = Animated.loop(moveTo(time, 1, 2 * SWELLING));
    const timer = setTimeout(() => pulsing.start(), delay);
    // Either may be pending: the timer before the first pulse, the endless loop after it.
    return () => {
      clearTimeout(timer);
      pulsing.stop();
    };
  }, [delay, time]);

  // Ends on the value it began with, so the loop restarts without a jump.
  const swell = (from: number) =>
    time.interpolate({ inputRange: [0, 0.5, 1], outputRange: [from, 1, from] });
  const look = { width: size, height: size, backgroundColor: color, opacity: swell(0.35) };
  return <Animated.View style={[styles.dot, look, { transform: [{ scale: swell(0.7) }] }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { borderRadius: 100 },
});
