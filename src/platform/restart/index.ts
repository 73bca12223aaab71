import { reloadAppAsync } from 'expo';
import { useEffect, useState } from 'react';

import { markRestart } from './mark';

/** Whether a restart brings the newest version. */
export const restartUpdates = false;

/** Takes away what is drawn, as long as there is something. */
let clear: (() => void) | undefined;

/**
 * Whether a restart has begun: the app draws nothing then. What still moved when Android ends the
 * animations' engine would take the whole app along.
 */
export function useRestart() {
  const [hasBegun, setHasBegun] = useState(false);
  useEffect(() => {
    clear = () => setHasBegun(true);
    return () => void (clear = undefined);
  }, []);
  // Not by a timer: those stand still in the background.
  useEffect(() => {
    if (hasBegun) void reloadAppAsync();
  }, [hasBegun]);
  return hasBegun;
}

/** Starts the whole app anew. */
export function restartApp() {
  markRestart();
  if (clear) clear();
  else void reloadAppAsync();
}
