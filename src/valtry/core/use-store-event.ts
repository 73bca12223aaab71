import { useEffect, useEffectEvent } from 'react';

import { ClientConfiguration } from './config';
import type { StoreEvents } from './state/event-names';

/** Calls back for every event of that name while the component is mounted, whoever caused it. */
export function useReduxStoreEventListener<Name extends keyof StoreEvents>(
  name: Name,
  callback: (payload: StoreEvents[Name]) => void,
) {
  const onEvent = useEffectEvent(callback);
  useEffect(
    () => ClientConfiguration.getInstance().getStoreEmitter()?.subscribe(name, onEvent),
    [name],
  );
}
