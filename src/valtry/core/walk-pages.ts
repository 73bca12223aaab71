export interface Pages<Entry> {
  load: (start: number) => Promise<Entry[]>;
  size: number;
  keyOf: (entry: Entry) => string;
}

/**
 * A list from its top down to where it is far enough, each entry once. Pages overlap: one that
 * doesn't join on has moved up, as others left the list meanwhile.
 */
export async function walkPages<Entry>(
  { load, size, keyOf }: Pages<Entry>,
  isFarEnough: (page: Entry[]) => boolean,
) {
  const entries = new Map<string, Entry>();
  // Back only once from each place: of equally old ones the server may change the order.
  let doubted = 0;
  for (let start = 0; ;) {
    const page = await load(start);
    if (start > doubted && !(page.length && entries.has(keyOf(page[0])))) {
      doubted = start;
      start = Math.max(0, start - size);
      continue;
    }
    for (const entry of page) entries.set(keyOf(entry), entry);
    if (isFarEnough(page) || page.length < 2) return [...entries.values()];
    start += page.length - 1;
  }
}
