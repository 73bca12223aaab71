import type { ReactNode } from 'react';

export interface ScreenFrameProps {
  isShown: boolean;
  children: ReactNode;
}
