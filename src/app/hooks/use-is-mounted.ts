import { useEffect, useRef } from 'react';

/** Gives whether the component is still there, for what follows an `await`. */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  return () => isMounted.current;
}
