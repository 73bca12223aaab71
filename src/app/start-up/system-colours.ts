import type { Store } from 'redux';

import { selectIsInCall, type ApplicationState } from '@dmrdev/valtry';
import { getColourScheme, onColourSchemeChange } from '@/platform/colour-scheme';
import { restartApp } from '@/platform/restart';

import { isDarkMode } from '../theme';
import { getThemeMode } from '../theme/mode';

/**
 * Systems report the other colours for a moment, as while the app is being left. A restart then
 * would bring back the page that is just going, in place of the one that was asked for.
 */
const SETTLING = 1000;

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

  let settling: ReturnType<typeof setTimeout> | undefined;
  const stopListening = onColourSchemeChange(() => {
    clearTimeout(settling);
    settling = setTimeout(follow, SETTLING);
  });
  return () => {
    clearTimeout(settling);
    stopListening();
    stopWaiting?.();
  };
}
