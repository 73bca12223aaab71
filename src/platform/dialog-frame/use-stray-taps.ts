import { useState } from 'react';

/** A quick second tap comes sooner. */
const SETTLING_TIME = 300;

/** Tells whether a tap was still meant for what opened the dialog, or has closed it already. */
export function useStrayTaps(isLeaving = false) {
  const [openedAt] = useState(Date.now);
  return () => isLeaving || Date.now() - openedAt < SETTLING_TIME;
}
