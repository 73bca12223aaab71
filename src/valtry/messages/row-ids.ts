let last = 0;

/** For a message that has no id of the server yet: never the same, and far above the server's. */
export const nextRowId = () => (last = Math.max(last + 1, Date.now()));
