const OVERLAP = 5;

/**
 * Where the next page begins in a list whose entries come and go, on other devices, too. It overlaps
 * with what is held: doubles are dropped, a gap would stay, and a page of nothing but doubles ends
 * the list. From 0 the list would begin anew.
 */
export const getNextStart = (held: number) => Math.max(1, held - OVERLAP);
