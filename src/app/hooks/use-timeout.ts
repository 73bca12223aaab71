import { useEffect, useEffectEvent } from 'react';

/** Acts once after the wait, never while that is false. Another `restartKey` begins it anew. */
export function useTimeout(action: () => unknown, wait: number | false, restartKey?: unknown) {
  const act = useEffectEvent(action);
  useEffect(() => {
    if (wait === false) return;
    const timer = setTimeout(() => act(), wait);
    return () => clearTimeout(timer);
  }, [wait, restartKey]);
}
