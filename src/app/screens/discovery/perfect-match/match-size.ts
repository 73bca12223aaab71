import { useScreenSize } from '@/platform/screen';

import { SPACING } from '@/app/theme';

const PROPORTION = 428 / 307;

/** So low that the whole photo shows above the tab bar. */
export const matchCard = {
  gap: SPACING.SPACE_12,
  paddingVertical: SPACING.SPACE_16,
  paddingHorizontal: SPACING.SPACE_18,
};

/** The photo's size: the screen's width without the margins of page and card. */
export function useMatchSize() {
  const width = Math.round(useScreenSize().width - 2 * (SPACING.SPACE_16 + SPACING.SPACE_18));
  return { width, height: Math.round(width * PROPORTION) };
}
