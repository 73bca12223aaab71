/** What moves up and down around an element. */
function findScroller(element: Element | null): HTMLElement | undefined {
  if (!(element instanceof HTMLElement)) return undefined;
  const isScroller =
    /auto|scroll/.test(getComputedStyle(element).overflowY) &&
    element.scrollHeight > element.clientHeight;
  return isScroller ? element : findScroller(element.parentElement);
}

/** That of the screen or window which lies on top. */
function findShownScroller() {
  const { left, width } = document.body.getBoundingClientRect();
  return findScroller(document.elementFromPoint(left + width / 2, window.innerHeight / 2));
}

function scrollFromMargin({ target, deltaY, deltaMode, ctrlKey }: WheelEvent) {
  if (target !== document.documentElement || ctrlKey) return;
  const line = deltaMode === WheelEvent.DOM_DELTA_LINE ? 16 : 1;
  findShownScroller()?.scrollBy({ top: deltaY * line });
}

const KEYS = [' ', 'ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End'];

/** The browser moves what has the focus, and does so right after this. */
function handKeysOn({ key, defaultPrevented }: KeyboardEvent) {
  if (defaultPrevented || !KEYS.includes(key)) return;
  const focused = document.activeElement as HTMLElement | null;
  // A tab that was clicked keeps the focus, and the page below it is meant all the same.
  const usesKey = focused?.matches(key === ' ' ? 'a, button, input, textarea' : 'input, textarea');
  if (usesKey || findScroller(focused)) return;
  const scroller = findShownScroller();
  if (!scroller) return;
  scroller.tabIndex = -1;
  scroller.style.outline = 'none';
  scroller.focus({ preventScroll: true });
}

/** In a wide window the app is a column, and only what lies in it moves: wheel and keys mean that. */
export function enablePageScroll() {
  window.addEventListener('wheel', scrollFromMargin, { passive: true });
  window.addEventListener('keydown', handKeysOn);
  return () => {
    window.removeEventListener('wheel', scrollFromMargin);
    window.removeEventListener('keydown', handKeysOn);
  };
}
