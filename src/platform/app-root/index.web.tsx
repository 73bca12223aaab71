import { useEffect, type ReactNode } from 'react';

import { enableKeys } from './keys';
import { enableMouseDrag } from './mouse-drag';
import { enablePageScroll } from './page-scroll';

/** Around the whole app: what keys and a mouse need in a browser. */
export function AppRoot({ children }: { children: ReactNode }) {
  useEffect(() => enableKeys(), []);
  useEffect(() => enableMouseDrag(), []);
  useEffect(() => enablePageScroll(), []);
  return children;
}
