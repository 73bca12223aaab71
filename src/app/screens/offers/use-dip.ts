import {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useOnChange } from '@/app/hooks/use-on-change';

interface Dip {
  lowest?: number;
  /** In milliseconds. */
  down: number;
  up: number;
}

/** A style that pales for a moment whenever the value changes. */
export function useDip(value: unknown, { lowest = 0.7, down, up }: Dip) {
  const opacity = useSharedValue(1);
  useOnChange(value, () =>
    opacity.set(
      withSequence(withTiming(lowest, { duration: down }), withTiming(1, { duration: up })),
    ),
  );
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
