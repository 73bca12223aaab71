import { reloadAppAsync } from 'expo';

import { markRestart } from './mark';

/** Whether a restart brings the newest version. */
export const restartUpdates = false;

/** Starts the whole app anew, at once. */
export function restartApp() {
  markRestart();
  void reloadAppAsync();
}
