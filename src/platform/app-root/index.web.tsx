import { useEffect, type ReactNode } from 'react';

import { enableMouseDrag } from './mouse-drag';

/** Around the whole app: what a mouse needs in a browser. */
export function AppRoot({ children }: { children: ReactNode }) {
  useEffect(() => enableMouseDrag(), []);
  return children;
}
