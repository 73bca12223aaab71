/*
 * Draws a grey shape with a band of light that crosses it without end. The band fills the shape
 * and is moved by its own width, and the shape cuts off whatever lies outside it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { hex2rgba } from '@/app/helpers/colours';
import { STYLES } from '@/app/theme';

const passing: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: '1400ms',
  animationIterationCount: 'infinite',
};

/**
 * White without opacity, not 'transparent', which is a see-through black and can grey the edges of
 * a gradient.
 */
const clear = hex2rgba(STYLES.WHITE, 0);
const SHINE = [clear, hex2rgba(STYLES.WHITE, 0.6), clear] as const;

/** A shape that stands where content will be; a shine passes over it. */
export const Skeleton = ({ style, ...props }: ViewProps) => (
  <View aria-hidden {...props} style={[styles.shape, style]}>
    <Animated.View style={[StyleSheet.absoluteFill, passing]}>
      <LinearGradient colors={SHINE} start={START} end={END} style={StyleSheet.absoluteFill} />
    </Animated.View>
  </View>
);

/**
 * Shares of the gradient's box: the colours run from its left edge to its right.
 */
const START = { x: 0, y: 0 };
const END = { x: 1, y: 0 };

const styles = StyleSheet.create({
  shape: { overflow: 'hidden', backgroundColor: STYLES.NEUTRAL_BLUE_100 },
});
