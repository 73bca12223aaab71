interface HeldPages<Entry> {
  data: readonly Entry[] | null;
  /** How many were held when a page last didn't begin where it should. */
  doubtedAt?: number;
}

/**
 * A further page at the end of what is held. It begins with somebody else where others have come or
 * gone meanwhile: whoever is missing then, a quiet look finds. Until more are held one look is enough,
 * since a server may count its pages otherwise; a page that still brings nobody ends the list.
 */
export function joinPage<Entry>(
  { data, doubtedAt = 0 }: HeldPages<Entry>,
  page: readonly Entry[],
  start: number,
  keyOf: (entry: Entry) => string,
) {
  const held = data ?? [];
  const known = new Set(held.map(keyOf));
  const fresh = page.filter((entry) => !known.has(keyOf(entry)));
  const isDisplaced =
    start < held.length && (!page.length || keyOf(page[0]) !== keyOf(held[start]));
  const needsLook = isDisplaced && held.length > doubtedAt;
  return {
    needsLook,
    list: {
      data: [...held, ...fresh],
      hasMore: fresh.length > 0 || needsLook,
      doubtedAt: isDisplaced ? Math.max(held.length, doubtedAt) : 0,
    },
  };
}
