import { ConvertReligion, type Side } from '@dmrdev/valtry';
import { makeIcon } from '@/app/icons/engine';
import { glyph } from '@/app/icons/all-outlines';
import { disc } from '@/app/icons/shapes';

const picture = (outline: 'baby' | 'raisedHands') =>
  makeIcon(68, 68, [disc(34, 34, 34, 'GOLD_050'), glyph(outline, 'GOLD_500', [14, 14, 40, 40])]);

const ByBirth = picture('baby');
const Converted = picture('raisedHands');

/** Muslim by birth or by conversion, each with a picture for its tile. */
export function getConversionOptions(side: Side, size = 68) {
  // With the tile's own gap 16 above the name.
  const look = { width: size, height: size, style: { marginBottom: 4 } };
  return ConvertReligion.getAll([2, 88, 99], side).map((option) => ({
    ...option,
    icon: option.id === 0 ? <ByBirth {...look} /> : <Converted {...look} />,
  }));
}
