import {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useOnChange } from '@/app/hooks/use-on-change';

/** A style that pales for a moment whenever the value changes. */
export function useDip(value: unknown, duration: number) {
  const opacity = useSharedValue(1);
  useOnChange(value, () =>
    opacity.set(withSequence(withTiming(0.7, { duration: 100 }), withTiming(1, { duration }))),
  );
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
