let last = 0;

/** For a message that has no id of the server yet: never the same, and far above the server's. */
export const nextRowId = () => (last = Math.max(last + 1, Date.now()));

/** By which a message is known: some old ones have no uuid. */
export const nameOf = ({ options, id }: { options?: { uuid?: string }; id?: number }) =>
  options?.uuid ?? String(id);
