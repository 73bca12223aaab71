import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const REST_MS = 150;

/**
 * Props for a list, which tell when it has come to rest, also after a scroll made by code. A browser
 * tells no end of momentum, a phone none after a slow drag: the end is when no event follows.
 */
export function useScrollRest(
  onRest: (event: NativeScrollEvent) => void,
  onScroll?: (event: ScrollEvent) => void,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(onRest);
  useEffect(() => {
    latest.current = onRest;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    scrollEventThrottle: 16,
    onScroll(event: ScrollEvent) {
      const { nativeEvent } = event;
      onScroll?.(event);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(nativeEvent), REST_MS);
    },
  };
}
