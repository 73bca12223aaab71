import { useLayoutEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenFrameProps } from './types';

/** What the member last used of a screen. */
type Place = RefObject<HTMLElement | null>;

let hasBegun = false;
document.addEventListener('focusin', () => (hasBegun = true), { once: true });

/** The browser takes it from a screen that goes out of sight, at the latest with the next frame. */
const isFocusLost = () =>
  hasBegun && document.activeElement?.matches('body, [aria-hidden="true"] *');

function tryFocus(element: HTMLElement | null) {
  element?.focus({ preventScroll: true });
  return document.activeElement === element;
}

/** Titles of screens that lie hidden inside this one can't take it. */
const focusTitle = (screen: HTMLElement) =>
  [...screen.querySelectorAll<HTMLElement>('[role="heading"]')].some((title) => {
    title.tabIndex = -1;
    title.style.outline = 'none';
    return tryFocus(title);
  });

function receiveFocus(screen: HTMLElement, place: Place) {
  // The title may be on its way.
  const changes = new MutationObserver(settle);
  function settle() {
    // A dialog over the screen hands it on when it closes.
    if (document.activeElement?.closest('[aria-modal]')) return;
    if (!isFocusLost() || tryFocus(place.current) || focusTitle(screen)) changes.disconnect();
  }
  function remember({ target }: FocusEvent) {
    const element = target as HTMLElement;
    // Focused again, a text field would bring up a phone's keyboard.
    if (!element.matches('input, textarea')) place.current = element;
  }
  changes.observe(document.body, { childList: true, subtree: true });
  screen.addEventListener('focusin', remember);
  settle();
  return () => {
    changes.disconnect();
    screen.removeEventListener('focusin', remember);
  };
}

/**
 * Around a screen. The focus that a press has taken to another screen goes to its title, and on the
 * way back to where it was: keys go on from there, and a screen reader reads on.
 */
export function ScreenFrame({ isShown, children }: ScreenFrameProps) {
  const frame = useRef<View>(null);
  const place = useRef<HTMLElement>(null);
  useLayoutEffect(
    () => (isShown ? receiveFocus(frame.current as unknown as HTMLElement, place) : undefined),
    [isShown],
  );
  return (
    <View ref={frame} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
