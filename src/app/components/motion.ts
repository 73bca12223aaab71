/*
 * What comes with the first screen moves by React Native's own `Animated`: Reanimated would make
 * the first visit a fifth larger. Features, which are fetched later, are free to use it.
 */
import { useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/platform/native-driver';

export function useMovingValue(start: number) {
  const [value] = useState(() => new Animated.Value(start));
  return value;
}

export const moveTo = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, useNativeDriver: hasNativeDriver });

/** Goes from one number to the other while the value goes from 0 to 1. */
export const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
