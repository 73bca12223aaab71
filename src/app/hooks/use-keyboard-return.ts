import { useEffect, useRef, type RefObject } from 'react';
import type { TextInput } from 'react-native';

import { isIos } from '@/app/helpers/screen';
import { NavigationService } from '@/app/navigation/navigation-service';
import { device } from '@/platform/device';
import { hideKeyboard, onKeyboardHeight } from '@/platform/keyboard';

import { useOnForegroundBackground } from './app-state';

const REFOCUS_AFTER = 200;

/** From API level 35 on, Android brings the keyboard back by itself. */
const needsHelp = () => isIos || Number(device.apiLevel) < 35;

/** Puts the keyboard away while the member is out of the app, and brings it back with them. */
export function useKeyboardReturn(input: RefObject<TextInput | null>) {
  const isShown = useRef(false);
  useEffect(
    () =>
      onKeyboardHeight((height) => {
        isShown.current = height > 0;
      }),
    [],
  );

  function putAway() {
    if (!isShown.current || !needsHelp()) return;
    NavigationService.setBkgHasKeyboard(true);
    hideKeyboard();
    input.current?.blur();
  }

  function bringBack() {
    if (!NavigationService.getBkgHasKeyboard() || !input.current) return;
    NavigationService.setBkgHasKeyboard(false);
    setTimeout(() => input.current?.focus(), REFOCUS_AFTER);
  }

  useOnForegroundBackground(bringBack, putAway);
}
