/** Less is a click with an unsteady hand. */
const SLACK = 6;
/** The share of a page that a drag has to cover to turn it. */
const TURN = 0.15;

function findRow(element: Element | null): HTMLElement | undefined {
  if (!(element instanceof Element) || element.matches('input, textarea')) return undefined;
  const { overflowX, touchAction } = getComputedStyle(element);
  // A slider inside a row takes its drags itself.
  if (touchAction === 'none') return undefined;
  const isRow = /auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth;
  return isRow ? (element as HTMLElement) : findRow(element.parentElement);
}

/** Pagers whose snapping is off, each with the way to stop waiting for the end of its glide. */
const loosened = new WeakMap<HTMLElement, AbortController>();

function loosen(pager: HTMLElement) {
  loosened.get(pager)?.abort();
  loosened.set(pager, new AbortController());
  pager.style.scrollSnapType = 'none';
}

function turnPage(pager: HTMLElement, from: number) {
  const width = pager.clientWidth;
  const moved = (pager.scrollLeft - from) / width;
  const page = Math.round(from / width) + (Math.abs(moved) > TURN ? Math.sign(moved) : 0);
  const left = Math.max(0, Math.min(page * width, pager.scrollWidth - width));
  const snapAgain = () => {
    if (Math.abs(pager.scrollLeft - left) > 1) return;
    loosened.get(pager)?.abort();
    loosened.delete(pager);
    pager.style.scrollSnapType = '';
  };
  pager.addEventListener('scroll', snapAgain, { signal: loosened.get(pager)?.signal });
  // A scroll view puts a `scrollTo` of its own on the element; `scrollBy` is still the browser's.
  pager.scrollBy({ left: left - pager.scrollLeft, behavior: 'smooth' });
  snapAgain();
}

function swallow(event: Event) {
  event.preventDefault();
  event.stopPropagation();
}

function follow(press: PointerEvent) {
  if (press.pointerType !== 'mouse' || press.button !== 0) return;
  const row = findRow(press.target as Element);
  // What a gesture moves sideways carries its buttons along, and they would take the click.
  if (!row && !(press.target as Element).closest?.('[style*="pan-y"]')) return;
  const from = row?.scrollLeft ?? 0;
  const isPager = row && (loosened.has(row) || getComputedStyle(row).scrollSnapType !== 'none');
  const drag = new AbortController();
  const options = { capture: true, signal: drag.signal };
  let isDragging = false;

  const move = ({ clientX }: PointerEvent) => {
    const distance = clientX - press.clientX;
    if (!isDragging && Math.abs(distance) < SLACK) return;
    if (!isDragging && isPager) loosen(row);
    isDragging = true;
    if (row) row.scrollLeft = from - distance;
  };
  const release = () => {
    window.removeEventListener('pointermove', move, options);
    if (isDragging) window.addEventListener('click', swallow, options);
    if (isDragging && isPager) turnPage(row, from);
    // The click comes right after the release.
    setTimeout(() => drag.abort());
  };
  window.addEventListener('pointermove', move, options);
  for (const end of ['pointerup', 'pointercancel']) window.addEventListener(end, release, options);
  for (const own of ['dragstart', 'selectstart']) window.addEventListener(own, swallow, options);
}

/** Lets a mouse drag every sideways row and pager of the page, as a finger does. */
export function enableMouseDrag() {
  window.addEventListener('pointerdown', follow, true);
  return () => window.removeEventListener('pointerdown', follow, true);
}
