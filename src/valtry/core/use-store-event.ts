import { useEffect, useEffectEvent } from 'react';

import { ClientConfiguration } from './config';

/**
 * Calls back for every event of that name while the component is mounted. The payload is
 * the answer of the event's request, or a message and a code when it failed.
 */
export function useReduxStoreEventListener<Payload = unknown>(
  name: string,
  callback: (payload: Payload) => void,
) {
  const onEvent = useEffectEvent(callback);
  useEffect(
    () => ClientConfiguration.getInstance().getStoreEmitter()?.subscribe(name, onEvent),
    [name],
  );
}
