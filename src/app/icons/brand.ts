import { isSelvane } from '@/app/constants/brand';

import { makeIcon } from './engine';
import { firstGlyph, tint } from './shapes';

// The app mark: a disc with a heart and a smile cut out of it; both brands share it.

export const IconAppMyProfile = makeIcon(18, 18, [
  firstGlyph('appMark', tint('NEUTRAL_BLUE_300'), [0.665, 0.665, 16.67, 16.67]),
]);
export const IconLogoNoText = makeIcon(64, 64, [firstGlyph('appMark', tint('WHITE'))]);

// Mark above the name

export const NewWhiteLogoApp = makeIcon(226, 96, [
  firstGlyph('appMark', tint('WHITE', 'absent'), [89, 0, 48, 48]),
  firstGlyph('nameVindara', tint('WHITE', 'absent'), [2, 59, 222, 37]),
]);
export const LogoSelvane = makeIcon(229, 128, [
  firstGlyph('appMark', tint('WHITE', 'absent'), [90.5, 0, 48, 48]),
  firstGlyph('nameSelvane', tint('WHITE', 'absent'), [0.5, 64, 228, 35.4]),
]);

// Mark before the name

export const LogoVindaraWithText = makeIcon(186, 32, [
  firstGlyph('appMark', tint('NEUTRAL_BLUE_900'), [0.74, 0, 32, 32]),
  firstGlyph('nameVindara', tint('NEUTRAL_BLUE_900'), [41.7, 4, 143.6, 24]),
]);
export const LogoSelvaneWithText = makeIcon(194, 32, [
  firstGlyph('appMark', 'NEUTRAL_BLUE_900', [0, 0, 32, 32]),
  firstGlyph('nameSelvane', 'NEUTRAL_BLUE_900', [41, 4, 153, 24]),
]);

/** Presents the second brand to members of the first, on a green band. */
export const LogoSelvaneByVindara = makeIcon(
  329,
  113,
  [
    firstGlyph('appMark', '#fff', [0.936, 14, 60, 60]),
    firstGlyph('nameSelvane', '#fff', [74, 22, 254, 42]),
    firstGlyph('by', '#fff', [176, 84, 24, 18]),
    firstGlyph('nameVindara', '#fff', [208, 80, 120, 19]),
  ],
  { viewBox: 'none' },
);

// The name alone

export const IconTextVindara = makeIcon(145, 24, [
  firstGlyph('nameVindara', 'NEUTRAL_BLUE_900', [0.5, 0, 144, 24]),
]);
export const IconTextSelvane = makeIcon(146, 22, [firstGlyph('nameSelvane', 'NEUTRAL_BLUE_900')]);
export const Logo = isSelvane
  ? makeIcon(148, 22, [firstGlyph('nameSelvane')])
  : makeIcon(137, 23, [firstGlyph('nameVindara', undefined, [0.5, 0.85, 136, 22])]);
