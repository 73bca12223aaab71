import type { ReactNode } from 'react';

export interface SwipeRowProps {
  /** Of what the row shows: a list uses a row again for something else. */
  id: number | string;
  isOpen: boolean;
  onSwipe: (isOpen: boolean) => void;
  /** Lies behind the right end of the row. */
  action: ReactNode;
  /** How far the row opens. */
  width: number;
  /** Keeps the action unseen where the row lets something through, as while it is pressed. */
  background: string;
  children: ReactNode;
}
