/*
 * Draws small one-colour signs, most of them with options that keep a caller from changing more
 * than the colour. `DARK` is the common default, and `UNSCALED` joins the shared fixed options to
 * a canvas without a view box. Where an icon takes a width and height but has no view box, they
 * resize the canvas and not the sign.
 */
import { makeIcon } from './engine';
import { FIXED } from './options';
import { glyph } from './all-outlines';
import { disc, line, tint } from './shapes';

// Small signs drawn in their canvas's own units: a caller's colour counts, and nothing else.

const DARK = tint('NEUTRAL_BLUE_950', 'absent');
/**
 * `viewBox` has to follow the spread to hold against an entry of the same name.
 */
const UNSCALED = { ...FIXED, viewBox: 'none' } as const;

/**
 * Pin and ring are both centred on x 8.5, and the pin's tip reaches 3 units into the ring's box.
 */
export const IconAroundme = makeIcon(
  17,
  18,
  [glyph('pinHole', DARK, [4, 0, 9, 13.5]), glyph('groundRing', DARK, [0, 10.5, 17, 7.5])],
  UNSCALED,
);
export const IconBurn = makeIcon(15, 18, [glyph('flame', DARK)], UNSCALED);
export const IconCountry = makeIcon(13, 15, [glyph('deskGlobe', DARK)], UNSCALED);
export const IconNickname = makeIcon(10, 14, [glyph('headBar', DARK)], UNSCALED);
/**
 * Half of the line lies outside the shape: the head's top is at 4 - 3 - 0.7 = 0.3, just inside the
 * canvas.
 */
export const IconPerson = makeIcon(
  14,
  14,
  [
    disc(7, 4, 3, 'none', { stroke: DARK, strokeWidth: 1.4 }),
    line('M4.6 9.3H9.4L13 13.2H1z', 1.4, DARK),
  ],
  UNSCALED,
);
export const IconSmoking = makeIcon(18.844, 22.037, [glyph('cigarette', DARK)], UNSCALED);
export const IconStatus = makeIcon(14, 14, [glyph('squareDot', DARK)], UNSCALED);
export const IconQuote = makeIcon(19.783, 12.801, [glyph('quotes', DARK)], {
  takes: ['width', 'height'],
  viewBox: 'none',
});
export const IconRefused = makeIcon(48, 48, [glyph('minusDisc', DARK, [4, 3, 20, 20])], {
  takes: ['width', 'height'],
});
export const IconSex = makeIcon(28, 26, [glyph('sexes', tint('WHITE', 'absent'))], UNSCALED);
export const Muslim = makeIcon(38, 40, [glyph('crescentStar', tint('#FFCC3B', 'absent'))], {
  takes: ['width', 'height'],
  viewBox: 'none',
});
/**
 * The letter is fitted to 23 by 23 units, which are then shrunk to the 14 of the height.
 */
export const IconPostCode = makeIcon(15, 14, [glyph('letterL', DARK)], {
  ...FIXED,
  viewBox: '0 0 23 23',
});
export const IconFlag = makeIcon(49, 48, [glyph('flagFill', undefined, [6.5, 4, 36, 40])]);
export const IconBird = makeIcon(97, 96, [glyph('bird', 'SAPPHIRE_500')], { viewBox: 'none' });
export const IconCard = makeIcon(27, 22, [glyph('identityCard', 'GOLD_300')], { viewBox: 'none' });
