interface HeldPages<Entry> {
  data: readonly Entry[] | null;
  /** The last page didn't begin where it should. */
  isDoubted?: boolean;
}

/**
 * A further page at the end of what is held. It begins with somebody else where others have come or
 * gone meanwhile: whoever is missing then, a quiet look finds. It is worth one look only, since a server
 * may count its pages otherwise; a page that still brings nobody ends the list.
 */
export function joinPage<Entry>(
  { data, isDoubted }: HeldPages<Entry>,
  page: readonly Entry[],
  start: number,
  keyOf: (entry: Entry) => string,
) {
  const held = data ?? [];
  const known = new Set(held.map(keyOf));
  const fresh = page.filter((entry) => !known.has(keyOf(entry)));
  const isDisplaced =
    start < held.length && (!page.length || keyOf(page[0]) !== keyOf(held[start]));
  const needsLook = isDisplaced && !isDoubted;
  return {
    needsLook,
    list: {
      data: [...held, ...fresh],
      hasMore: fresh.length > 0 || needsLook,
      isDoubted: isDisplaced,
    },
  };
}
