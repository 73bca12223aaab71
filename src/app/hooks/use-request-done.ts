import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

interface RequestState {
  isFetching: boolean;
  error?: unknown;
}

export type RequestSlice = {
  [Name in keyof ApplicationState]: ApplicationState[Name] extends RequestState ? Name : never;
}[keyof ApplicationState];

/** Calls back whenever the slice's request has ended well, whoever sent it. Redraws nothing. */
export function useRequestDone<Name extends RequestSlice>(
  name: Name,
  onDone: (slice: ApplicationState[Name]) => void,
) {
  const store = useStore<ApplicationState>();
  const report = useEffectEvent(onDone);
  useEffect(() => {
    const read = (): RequestState => store.getState()[name];
    let last = read();
    return store.subscribe(() => {
      const wasFetching = last.isFetching;
      last = read();
      if (wasFetching && !last.isFetching && !last.error) report(store.getState()[name]);
    });
  }, [name, store]);
}
