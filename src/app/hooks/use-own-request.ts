import { useState } from 'react';
import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';

import { onOutcome, type ApplicationState } from '@dmrdev/valtry';

import type { RequestSlice } from './use-request-done';

/**
 * Sends a request through the store and gives its slice as this very request has left it, well or
 * badly. The answer comes even when the screen has gone, and also after a logout, as an error.
 */
export function useOwnRequest<Name extends RequestSlice>(name: Name) {
  const store = useStore<ApplicationState>();
  const [running, setRunning] = useState(0);

  async function send(action: UnknownAction) {
    setRunning((count) => count + 1);
    const end = new Promise<ApplicationState[Name]>((resolve) =>
      onOutcome(action, (error) => {
        const slice = store.getState()[name];
        resolve(error === undefined ? slice : { ...slice, error });
      }),
    );
    store.dispatch(action);
    const slice = await end;
    setRunning((count) => count - 1);
    return slice;
  }

  return { send, isBusy: running > 0 };
}
