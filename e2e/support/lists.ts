import { expect, type Locator } from '@playwright/test';

/** Runs in the page: the rows that are in place, by how far down they stand; then scrolls on. */
function readAndScroll(list: HTMLElement, rowId: string) {
  const scroller = [list, ...list.querySelectorAll('div')].find(
    (one) => getComputedStyle(one).overflowY === 'auto',
  )!;
  const frame = scroller.getBoundingClientRect();
  const rows = [...list.querySelectorAll(`[data-testid="${rowId}"]`)]
    .map((row) => ({ top: row.getBoundingClientRect().top, text: row.textContent }))
    .filter(({ top }) => top >= frame.top && top < frame.bottom)
    .sort((a, b) => a.top - b.top);
  const isDrawn = rows.length > 0 && rows.at(-1)!.top > frame.top + frame.height / 2;
  if (isDrawn) scroller.scrollTop += frame.height / 2;
  return rows.map(({ text }) => text);
}

/**
 * Scrolls through a recycling list, which holds few of its rows at a time, and gives every row's
 * text in order, doubles included. Ends at the row that matches `last`.
 */
export async function readWholeList(list: Locator, rowId: string, last: RegExp) {
  const read: string[] = [];
  await expect
    .poll(
      async () => {
        const inSight = await list.evaluate(readAndScroll, rowId);
        read.push(...inSight.slice(inSight.indexOf(read.at(-1) ?? '') + 1));
        return read.at(-1) ?? '';
      },
      { intervals: [50] },
    )
    .toMatch(last);
  return read;
}
