/** How good a member's connection is; tests make it bad. */
export interface Line {
  delayMs: number;
  /** Connected, but nothing comes through. */
  isSilent: boolean;
  /** No connection at all. */
  isClosed: boolean;
}

export const goodLine: Line = { delayMs: 0, isSilent: false, isClosed: false };
