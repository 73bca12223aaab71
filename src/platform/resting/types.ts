import type { ReactNode } from 'react';

export interface RestingProps {
  /** Out of sight and out of reach, but ready to come back as it was left. */
  isResting: boolean;
  children: ReactNode;
}
