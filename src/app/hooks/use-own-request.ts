import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Store, UnknownAction } from 'redux';

import type { ApplicationState } from '@dmrdev/valtry';

import type { RequestSlice } from './use-request-done';

/** Resolves with the slice as it stands at the end of its next request. */
export const nextEnd = <Name extends RequestSlice>(store: Store<ApplicationState>, name: Name) =>
  new Promise<ApplicationState[Name]>((resolve) => {
    let wasFetching = store.getState()[name].isFetching;
    const stop = store.subscribe(() => {
      const slice = store.getState()[name];
      if (wasFetching && !slice.isFetching) {
        stop();
        resolve(slice);
      }
      wasFetching = slice.isFetching;
    });
  });

/**
 * Sends a request through the store and gives its slice once it has ended, well or badly. Requests
 * of others are waited out first, and the answer comes even when the screen has gone.
 */
export function useOwnRequest<Name extends RequestSlice>(name: Name) {
  const store = useStore<ApplicationState>();
  const [running, setRunning] = useState(0);

  async function send(action: UnknownAction) {
    setRunning((count) => count + 1);
    while (store.getState()[name].isFetching) await nextEnd(store, name);
    const end = nextEnd(store, name);
    store.dispatch(action);
    const slice = await end;
    setRunning((count) => count - 1);
    return slice;
  }

  return { send, isBusy: running > 0 };
}
