import { useLayoutEffect, useRef, type RefObject } from 'react';

/** Always holds the latest value, for what runs later than the drawing. */
export function useSyncedRef<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
