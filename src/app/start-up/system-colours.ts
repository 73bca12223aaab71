import type { Store } from 'redux';

import { report, type ApplicationState } from '@dmrdev/valtry';
import { getColourScheme, onColourSchemeChange } from '@/platform/colour-scheme';
import { restartApp } from '@/platform/restart';

import { isDarkMode } from '../theme';
import { getThemeMode } from '../theme/mode';
import { isAtRest } from './at-rest';

/**
 * Systems report the other colours for a moment, as while the app is being left. A restart then
 * would bring back the page that is just going, in place of the one that was asked for.
 */
const SETTLING = 1000;

const isOutdated = () =>
  getThemeMode() === 'system' && (getColourScheme() === 'dark') !== isDarkMode;

/**
 * Colours are chosen when the styles load. New ones come with a restart where that costs the member
 * nothing, and else with the next start.
 */
export function followSystemColours(store: Store<ApplicationState>) {
  const follow = async () => {
    if (isOutdated() && (await isAtRest(store))) restartApp();
  };
  let settling: ReturnType<typeof setTimeout> | undefined;
  const stopListening = onColourSchemeChange(() => {
    clearTimeout(settling);
    settling = setTimeout(() => void follow().catch(report('following the colours')), SETTLING);
  });
  return () => {
    clearTimeout(settling);
    stopListening();
  };
}
