export interface Pages<Entry> {
  load: (start: number) => Promise<Entry[]>;
  size: number;
  keyOf: (entry: Entry) => string;
}

/** A server that sends the same pages again and again is believed no further. */
const REPEATS = 3;

/**
 * A list from its top down to where it is far enough, each entry once. Pages overlap: one that
 * doesn't join on has moved up, as others left the list meanwhile.
 */
export async function walkPages<Entry>(
  { load, size, keyOf }: Pages<Entry>,
  isFarEnough: (page: Entry[], count: number) => boolean,
) {
  const entries = new Map<string, Entry>();
  // Back only once from each place: of equally old ones the server may change the order.
  let doubted = 0;
  let repeats = 0;
  for (let start = 0; ;) {
    const page = await load(start);
    if (start > doubted && !(page.length && entries.has(keyOf(page[0])))) {
      doubted = start;
      start = Math.max(0, start - size);
      continue;
    }
    const { size: before } = entries;
    for (const entry of page) entries.set(keyOf(entry), entry);
    repeats = entries.size > before ? 0 : repeats + 1;
    if (isFarEnough(page, entries.size) || page.length < 2 || repeats === REPEATS)
      return [...entries.values()];
    start += page.length - 1;
  }
}
