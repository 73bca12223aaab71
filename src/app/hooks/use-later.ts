import { useEffect, useRef } from 'react';

/** One thing to do after a wait. Another takes its place, and none outlives the component. */
export function useLater() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (action: () => void, wait: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, wait);
  };
}
