import type { ReactNode } from 'react';

export interface TopLayerProps {
  /** A window of the app is open. */
  isOverWindow: boolean;
  /** The member wants to get back to that window. */
  onDismiss: () => void;
  children?: ReactNode;
}
