import type { Store } from 'redux';

import { selectIsInCall, type ApplicationState } from '@dmrdev/valtry';
import { getColourScheme, onColourSchemeChange } from '@/platform/colour-scheme';
import { restartApp } from '@/platform/restart';

import { isDarkMode } from '../theme';
import { getThemeMode } from '../theme/mode';

/**
 * Colours are chosen when the styles load, so that new ones need a new start. That would cut a
 * call off: it waits for the end.
 */
export function followSystemColours(store?: Store<ApplicationState>) {
  let stopWaiting: (() => void) | undefined;

  function follow() {
    if (store && selectIsInCall(store.getState())) {
      stopWaiting ??= store.subscribe(follow);
      return;
    }
    stopWaiting?.();
    stopWaiting = undefined;
    if (getThemeMode() === 'system' && (getColourScheme() === 'dark') !== isDarkMode) restartApp();
  }

  const stopListening = onColourSchemeChange(follow);
  return () => {
    stopListening();
    stopWaiting?.();
  };
}
