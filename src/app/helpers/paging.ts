const OVERLAP = 5;

/**
 * Where the next page begins in a list whose entries come and go. Once it no longer holds whole
 * pages, it may be out of step with the server's either way, so the next page overlaps a little:
 * doubles are dropped, a gap would stay, and a page of nothing but doubles ends the list.
 */
export const getNextStart = (held: number, pageSize: number) =>
  held < pageSize || held % pageSize === 0 ? held : held - OVERLAP;
