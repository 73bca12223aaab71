import { reloadAppAsync } from 'expo';

import { markRestart } from './mark';

/** Starts the whole app anew, at once. */
export function restartApp() {
  markRestart();
  void reloadAppAsync();
}
