// No screen uses this at the moment.

import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { cubicBezier, type CSSAnimationProperties } from 'react-native-reanimated';

import { useTimeout } from '@/app/hooks/use-timeout';

import { getEmojiIcon } from './emoji';

interface FloatingEmojiProps {
  id: string | number;
  type: string;
  size: number;
  /** Vertical offsets. */
  from: number;
  to: number;
  /** Degrees. */
  rotateZ?: number;
  delay?: number;
  duration?: number;
  /** It has arrived, and its owner may remove it. */
  onExit: (id: string | number) => void;
  style?: StyleProp<ViewStyle>;
}

const cubic = cubicBezier(1 / 3, 0, 2 / 3, 0);

/** An emoji that floats away once. */
export function FloatingEmoji(props: FloatingEmojiProps) {
  const { id, type, size, from, to, rotateZ = 0, delay = 0, duration = 1500 } = props;
  useTimeout(() => props.onExit(id), delay + duration);

  const at = (translateY: number) => ({ transform: [{ translateY }, { rotate: `${rotateZ}deg` }] });
  const floating: CSSAnimationProperties = {
    animationName: { from: at(from), to: at(to) },
    animationDelay: delay,
    animationDuration: duration,
    animationTimingFunction: cubic,
    animationFillMode: 'both',
  };
  return (
    <Animated.View style={[styles.emoji, floating, props.style]}>
      {getEmojiIcon(type, size)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ emoji: { position: 'absolute' } });
