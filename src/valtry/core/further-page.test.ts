/*
 * Reads whole lists through `joinPage` and `loadHeld` from simulated servers, whose entries are
 * plain numbers. One test removes entries from the front between pages and asks that no remaining
 * one is missed; the other cuts pages elsewhere than asked and wants the list to end at a small
 * cost in requests.
 */
import { loadHeld } from './catch-up';
import { joinPage } from './further-page';

const SIZE = 20;
const keyOf = String;

/** Reads a list to its end; gives what is held then, and how many requests a page cost at most. */
async function readToEnd(load: (start: number) => number[], meanwhile = () => {}) {
  let asked = 0;
  let most = 0;
  const pages = { load: async (start: number) => load((asked++, start)), size: SIZE, keyOf };
  let list = { data: load(0), hasMore: true };
  // The cap lets a list that never ends fail the test instead of hanging it.
  while (list.hasMore && asked < 500) {
    meanwhile();
    const before = asked;
    // Each page overlaps the last five held, so a shift shows at its first entry. With 20 held it
    // starts at 15; once nine have gone from the front it begins with 24, and 20 to 23 would be
    // missing without the look.
    const start = list.data.length - 5;
    const joined = joinPage(list, await pages.load(start), start, keyOf);
    list = joined.list;
    if (joined.needsLook) {
      const { data, hasMore } = await loadHeld(list.data, pages);
      list = { ...list, data, hasMore: hasMore || list.hasMore };
    }
    most = Math.max(most, asked - before);
  }
  return { held: list.data, most, isAtEnd: !list.hasMore };
}

const entries = (count: number) => Array.from({ length: count }, (_, i) => i);

test.each([1, 3, 9])(
  'nobody is missing where another device deals with %i between any two pages',
  async (count) => {
    let all = entries(200);
    const { held } = await readToEnd(
      (start) => all.slice(start, start + SIZE),
      () => (all = all.slice(all.length > 60 ? count : 0)),
    );
    expect(all.filter((entry) => !held.includes(entry))).toEqual([]);
  },
);

test.each<[string, (start: number) => number]>([
  ['ignores where a page begins', () => 0],
  ['takes multiples of 20', (start) => start - (start % 20)],
  ['counts pages', (start) => start * SIZE],
])('the list comes to its end on a server that %s', async (_, cut) => {
  const all = entries(400);
  const { most, isAtEnd } = await readToEnd((start) => all.slice(cut(start), cut(start) + SIZE));
  expect(isAtEnd).toBe(true);
  expect(most).toBeLessThan(10);
});
