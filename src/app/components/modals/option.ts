import type { ReactNode } from 'react';

import { STYLES } from '@/app/theme';

/** A row of an option sheet. */
export interface ModalOption {
  label: string;
  onAction?: () => void;
  disabled?: boolean;
  /** It destroys something. */
  isRed?: boolean;
  iconComponent?: ReactNode;
  /** Only one of the options holds; this one does, or doesn't. */
  isChosen?: boolean;
}

export function getOptionColour({ isRed, disabled }: ModalOption) {
  if (isRed) return STYLES.CRIMSON_500;
  return disabled ? STYLES.NEUTRAL_BLUE_600 : STYLES.NEUTRAL_BLUE_900;
}
