import type { ReactNode } from 'react';

/** Around the whole app; a browser needs nothing there. */
export const AppRoot = ({ children }: { children: ReactNode }) => children;
