import { makeIcon } from '../../icons/engine';
import { disc, fade, firstGlyph, line, path, rect } from '../../icons/shapes';

/** Two gears at rest, and the wrench that is at work on them. */
export const MaintenancePicture = makeIcon(240, 168, [
  disc(120, 84, 84, fade('SEA_100', 1, 'SEA_050')),
  firstGlyph('gearFill', 'SEA_400', [62, 44, 84, 84]),
  disc(104, 86, 17, 'SEA_050'),
  firstGlyph('gearFill', 'SEA_200', [134, 24, 50, 50]),
  disc(159, 49, 10, 'SEA_050'),
  firstGlyph('wrench', 'GOLD_300', [128, 82, 62, 62]),
]);

/** A phone, and the new version that comes down to it. */
export const UpdatePicture = makeIcon(240, 240, [
  disc(120, 120, 110, fade('SEA_100', 1, 'SEA_050')),
  rect([76, 42, 88, 160], 16, 'NEUTRAL_BLUE_900'),
  rect([82, 52, 76, 140], 8, 'WHITE'),
  line('M110 47H130', 2, 'NEUTRAL_BLUE_400'),
  disc(120, 116, 28, 'GREEN_300'),
  path('M120 132L106 117H115V100H125V117H134z', 'NEUTRAL_BLUE_900'),
  rect([98, 160, 44, 6], 3, 'SEA_200'),
]);
