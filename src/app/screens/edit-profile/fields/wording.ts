import { STYLES } from '@/app/theme';

import type { Asked } from './types';

export const ICON = { width: 16, height: 20, color: STYLES.NEUTRAL_BLUE_900 };

export const SEVERAL = { multiple: true, subTitle: 'multiple_choices' };

/** A button that waits for an answer, in place of the way out. */
export const waitingButton = (title: string) =>
  ({ type: 'primary', title, disabled: true }) as const;

/** English says "her" or "his" of the partner; the other languages get by without. */
export const hisOrHer = (
  { isEnglish, isMan }: Pick<Asked, 'isEnglish' | 'isMan'>,
  key: string,
  stem = key,
) => (isEnglish ? `${stem}_for_the_${isMan ? 'man' : 'women'}` : key);
