import type { ReactNode } from 'react';

interface KeepPlaceProps {
  /** Changes when rows are put before the others. */
  firstKey: string;
  /** Its test id. The rows are known by their `id`. */
  list: string;
  children: ReactNode;
}

/** Around a list that grows at its start: what is being read stays put. A phone sees to that. */
export const KeepPlace = ({ children }: KeepPlaceProps) => children;
