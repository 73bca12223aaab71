import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { isCovered } from './is-covered';
import type { DialogFrameProps } from './types';
import { useStrayTaps } from './use-stray-taps';

const isFocusLost = () => document.activeElement?.matches('body, :disabled') ?? true;

/** The app may focus a field under a window, as after a wrong code. */
const isFocusBeneath = (dialog: HTMLElement) =>
  dialog.matches('[aria-modal]') &&
  dialog.compareDocumentPosition(document.activeElement ?? document) &
    Node.DOCUMENT_POSITION_PRECEDING;

/** Its heading, else its first words. */
function findName(frame: HTMLElement) {
  const texts = ['[role="heading"]', '[dir="auto"]'].flatMap((kind) => [
    ...frame.querySelectorAll(kind),
  ]);
  return texts.find((text) => text.textContent?.trim())?.textContent ?? document.title;
}

const STOPS =
  ':is(a[href], button, input, select, textarea, iframe, [tabindex]):not(:disabled, [tabindex="-1"], [inert] *)';

/** Tab goes round inside the frame, both ways. */
function wrapTab(event: KeyboardEvent) {
  if (event.key !== 'Tab') return;
  const frame = event.currentTarget as HTMLElement;
  const stops = [...frame.querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.getClientRects().length > 0,
  );
  if (event.shiftKey) stops.reverse();
  if (event.target !== frame && event.target !== stops.at(-1)) return;
  event.preventDefault();
  stops[0]?.focus();
}

function attend(frame: HTMLElement) {
  // The frame is the dialog itself, or lies in the window that `Modal` makes.
  const dialog = frame.closest<HTMLElement>('[aria-modal]') ?? frame;
  const opener = document.activeElement as HTMLElement | null;
  const givenName = dialog.getAttribute('aria-label');
  const takeFocus = () => isCovered(dialog) || frame.focus({ preventScroll: true });

  function mend() {
    dialog.setAttribute('aria-label', givenName ?? findName(frame));
    if (isFocusLost() || isFocusBeneath(dialog)) takeFocus();
  }

  if (!frame.contains(opener)) takeFocus();
  mend();
  const changes = new MutationObserver(mend);
  changes.observe(dialog, {
    subtree: true,
    childList: true,
    attributeFilter: ['disabled'],
  });
  // Only a moment later is it known where the focus went.
  const afterBlur = () => setTimeout(mend);
  frame.addEventListener('focusout', afterBlur);
  document.addEventListener('focusin', mend);
  frame.addEventListener('keydown', wrapTab);
  return () => {
    changes.disconnect();
    frame.removeEventListener('focusout', afterBlur);
    document.removeEventListener('focusin', mend);
    frame.removeEventListener('keydown', wrapTab);
    const handBack = () => isFocusLost() && opener?.focus({ preventScroll: true });
    // At once for a dialog that follows: it hands the focus back to where it finds it.
    handBack();
    setTimeout(handBack);
  };
}

/** Names the dialog by its heading, takes the focus, keeps it and hands it back in the end. */
export function DialogFrame({ isLeaving, style, ...props }: DialogFrameProps) {
  const frame = useRef<View>(null);
  useEffect(() => attend(frame.current as unknown as HTMLElement), []);

  const isStray = useStrayTaps(isLeaving);
  const sift = useEffectEvent((click: MouseEvent) => {
    // A browser counts the clicks of a pair.
    if (click.detail > 1 && isStray()) click.stopPropagation();
  });
  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const listener = (click: MouseEvent) => sift(click);
    element.addEventListener('click', listener, true);
    return () => element.removeEventListener('click', listener, true);
  }, []);
  return (
    <View
      {...props}
      ref={frame}
      style={[{ outlineWidth: 0, outlineStyle: 'solid' }, style]}
      tabIndex={-1}
    />
  );
}
