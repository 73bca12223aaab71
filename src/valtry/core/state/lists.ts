/** Changes the entries that match; without a match the very same list comes back. */
export function changeWhere<Entry extends object>(
  list: Entry[],
  matches: (entry: Entry) => boolean,
  change: (entry: Entry) => Partial<Entry>,
): Entry[] {
  let isChanged = false;
  const next = list.map((entry) => {
    if (!matches(entry)) return entry;
    isChanged = true;
    return { ...entry, ...change(entry) };
  });
  return isChanged ? next : list;
}
