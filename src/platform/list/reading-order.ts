const places = new WeakMap<Element, number>();
const waiting = new WeakMap<Element, ReturnType<typeof setTimeout>>();

const REST_MS = 100;

const placeOf = (cell: Element) => places.get(cell) ?? -1;

const findLongest = (runs: Element[][]) =>
  runs.reduce((longest, run) => (run.length > longest.length ? run : longest), []);

/** The most cells that stand in order already, others between them aside. */
function findSorted(cells: Element[]) {
  const runs: Element[][] = [];
  for (const cell of cells) {
    const before = runs.filter((run) => placeOf(run.at(-1)!) < placeOf(cell));
    runs.push([...findLongest(before), cell]);
  }
  return new Set(findLongest(runs));
}

/** An element that is moved loses the focus, and a screen reader its place in it: most stay. */
function sortCells(list: Element) {
  const cells = [...list.children];
  const staying = findSorted(cells);
  const focused = document.activeElement as HTMLElement | null;
  cells.sort((a, b) => placeOf(a) - placeOf(b));
  cells.forEach((cell, i) => {
    if (staying.has(cell)) return;
    if (i) cells[i - 1].after(cell);
    else list.prepend(cell);
  });
  if (document.activeElement !== focused) focused?.focus({ preventScroll: true });
}

/**
 * A list draws a row in whatever element it has to spare. The eye sees no difference, but keys and
 * screen readers take the elements as they stand in the page. So they are sorted when it rests.
 */
export function keepOrder(cell: Element, index: number) {
  places.set(cell, index);
  const list = cell.parentElement;
  if (!list) return;
  clearTimeout(waiting.get(list));
  const sort = () => sortCells(list);
  // Keys that are held don't let it rest: each goes on from the row where the last one led.
  if (list.contains(document.activeElement)) queueMicrotask(sort);
  else waiting.set(list, setTimeout(sort, REST_MS));
}
