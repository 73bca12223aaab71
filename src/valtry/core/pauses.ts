const FIRST_MS = 500;
const LONGEST_MS = 15_000;

/** How long to wait before trying again, after so many failures before this one. */
export const pauseAfter = (failures: number) => Math.min(FIRST_MS * 2 ** failures, LONGEST_MS);
