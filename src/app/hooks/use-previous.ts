// No screen uses this at the moment.

/* eslint-disable react-hooks/refs -- what it is for: to tell one drawing about the last one. */
import { useEffect, useRef } from 'react';

/** The value at the component's last drawing. To act on a change, take `useOnChange`. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo';
  const last = useRef<Value>(undefined);
  useEffect(() => {
    last.current = value;
  });
  return last.current;
}
