import type { Store } from 'redux';

import type { ApplicationState } from '@dmrdev/valtry';

/** Resolves once the state is so; at the latest after `atMost` milliseconds, if that is given. */
export const whenState = (
  store: Pick<Store<ApplicationState>, 'getState' | 'subscribe'>,
  holds: (state: ApplicationState) => boolean,
  atMost?: number,
) =>
  new Promise<void>((resolve) => {
    const end = () => {
      unsubscribe();
      clearTimeout(timer);
      resolve();
    };
    const check = () => holds(store.getState()) && end();
    const unsubscribe = store.subscribe(check);
    const timer = atMost ? setTimeout(end, atMost) : undefined;
    check();
  });
