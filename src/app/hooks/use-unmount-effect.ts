import { useEffect, useEffectEvent } from 'react';

export function useUnmountEffect(callback: () => void) {
  const onUnmount = useEffectEvent(callback);
  useEffect(() => () => onUnmount(), []);
}
