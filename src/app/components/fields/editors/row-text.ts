import type { GetDico } from '@/app/hooks/use-dictionary';

import { labelLines } from '../sliders/track';

/** "No matter" is an answer about a partner, but none about oneself. */
export function orToFill(
  text: string | undefined,
  { isMe, isYou }: { isMe?: boolean; isYou?: boolean },
  getDico: GetDico,
) {
  const isEmpty = !text || text === '-' || (isMe && text === getDico('no_matter'));
  return (isMe || isYou) && isEmpty ? getDico('to_fill') : text;
}

const LENGTH_UNITS = ['meter', 'feet', 'both'];

/** Such as "1m75 (5'9'')" or "25 - 40 years"; a range that lacks an end has no text. */
export function rangeText(values: number[], unit = '') {
  if (!values.length || !values.every((value) => value > 0)) return '';
  const ends = [...new Set(values)];
  if (LENGTH_UNITS.includes(unit))
    return ends.map((value) => labelLines(value, unit).join(' ')).join(' - ');
  return `${ends.join(' - ')} ${unit}`.trim();
}
