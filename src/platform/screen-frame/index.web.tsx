import { useLayoutEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { announce } from '../announce';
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

/** Finds a lost focus its place. Gives the function that ends the search. */
function settleFocus(screen: HTMLElement, place: Place, onKept?: () => void) {
  // The title may be on its way.
  const changes = new MutationObserver(settle);
  function settle() {
    // A dialog over the screen hands it on when it closes.
    if (document.activeElement?.closest('[aria-modal]')) return;
    const isLost = isFocusLost();
    if (isLost && !tryFocus(place.current) && !focusTitle(screen)) return;
    changes.disconnect();
    if (!isLost) onKept?.();
  }
  changes.observe(document.body, { childList: true, subtree: true });
  settle();
  return () => changes.disconnect();
}

function receiveFocus(screen: HTMLElement, place: Place) {
  function remember({ target }: FocusEvent) {
    const element = target as HTMLElement;
    // Focused again, a text field would bring up a phone's keyboard.
    if (!element.matches('input, textarea')) place.current = element;
  }
  screen.addEventListener('focusin', remember);
  const stop = settleFocus(screen, place);
  return () => {
    stop();
    screen.removeEventListener('focusin', remember);
  };
}

/**
 * After a step that has put something else on the same screen: its title takes the focus that the
 * pressed button had. Where the focus has stayed, a screen reader says the name.
 */
export function handOn(screen: View | null, name: string) {
  settleFocus(screen as unknown as HTMLElement, { current: null }, () => {
    if (!document.activeElement?.matches('[role="heading"]')) announce(name);
  });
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
