import { useEffect, useRef } from 'react';

/** One step that waits: a later one takes its place, and none outlives the component. */
export function useTimer() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (delay: number, step: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, delay);
  };
}
