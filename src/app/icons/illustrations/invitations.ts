/*
 * Draws the picture of an accepted invitation, two signs for groups of criteria and two round
 * badges. The badges share a helper that computes the outline of a long shadow, and they list
 * disc, shadow and sign in that order, since the shadow has to cover the disc but not the sign.
 */
import { makeIcon } from '../engine';
import { glyph } from '../all-outlines';
import { disc, line, path, rect } from '../shapes';

/** An idea between two who talk: heads the modal that accepts an invitation. */
export const IconAcceptInvitation = makeIcon(
  105,
  103,
  [
    rect([0.5, 0, 104, 103], 51.5, 'SAPPHIRE_200'),
    path(
      'M60 52H88Q94 52 94 58V72Q94 78 88 78H86V87L76 78H60Q54 78 54 72V58Q54 52 60 52z',
      'SUCCESS_500',
      {
        stroke: '#35DE35',
        strokeWidth: 1.5,
      },
    ),
    line('M70 61H87M70 68H82', 2.5, 'WHITE'),
    path(
      'M52.5 20C66 20 76 30 76 43C76 52 71 57 67 62C65 65 64.5 67 64.5 70H40.5C40.5 67 40 65 38 62C34 57 29 52 29 43C29 30 39 20 52.5 20z',
      '#FDE078',
      {
        stroke: 'GOLD_500',
        strokeWidth: 2,
      },
    ),
    path('M42 71H63V81Q63 86 58 86H47Q42 86 42 81z', 'NEUTRAL_BLUE_600'),
    line('M42 75.5H63M42 80H63', 1.5, 'NEUTRAL_BLUE_700'),
    line('M45 73V79', 1.5, 'NEUTRAL_BLUE_300'),
    path('M47 86H58Q57 90 52.5 90Q48 90 47 86z', 'NEUTRAL_BLUE_700'),
    ...[44, 53, 62].map((x) => disc(x, 46, 3, 'WHITE')),
    path(
      'M17 18H41Q47 18 47 24V34Q47 40 41 40H28L18 49V40H17Q11 40 11 34V24Q11 18 17 18z',
      '#9AEF9A',
      {
        stroke: '#65E665',
        strokeWidth: 1.5,
      },
    ),
    line('M18 26H40M18 32.5H33', 2.5, 'WHITE'),
  ],
  { viewBox: 'none' },
);

// Heads of the pop-up that explains a group of criteria

export const IconChildCriteria = makeIcon(53, 52, [
  ...[
    'M19 14.5a5.5 5.5 0 1 0 .01 0z',
    'M13 48V38H10V30Q10 23.5 17 23.5H21Q25 23.5 27 27L32 34',
    'M25 48V33M19 48V39',
    'M40 27.5a4 4 0 1 0 .01 0z',
    'M32 34L36 38V48M44 48V40Q44 38 40 38H36M40 48V44M44 40L47 43',
  ].map((data) => line(data, 2.2, 'WHITE')),
]);
/**
 * The star's box lies over the upper right of the crescent's, so it comes second.
 */
export const IconMoonCriteria = makeIcon(55, 54, [
  glyph('crescentOutline', 'WHITE', [6, 8, 40, 40]),
  glyph('starOutline', 'NEUTRAL_BLUE_200', [31, 6, 17, 17]),
]);

/** A disc with a sign that casts a long shadow towards the lower right. */
const LONG_SHADOW = (reach: number) => {
  // Offset on both axes of a point that lies reach away from the centre at 45 degrees. For 18 it
  // is 12.73, so the shadow starts at 53.23, 27.77 and, mirrored, at 27.77, 53.23.
  const near = reach * Math.SQRT1_2;
  // Length of the shadow's side up to the rim, by Pythagoras in the radius of 40 (1600 is its
  // square). For 18 that is 35.72, or 25.26 per axis. A reach above 40 would give NaN.
  const along = Math.sqrt(1600 - reach * reach) * Math.SQRT1_2;
  const [a, b] = [40.5 + near, 40.5 - near];
  return `M${a} ${b}L${a + along} ${b + along}A40 40 0 0 1 ${b + along} ${a + along}L${b} ${a}z`;
};
/**
 * The dots circle at 18 from the centre (40.5 - 22.5), equal to the reach, so the shadow's edges
 * start at the centres of two of them. Change both numbers together.
 */
export const IconNonPremium = makeIcon(81, 81, [
  disc(40.5, 40.5, 40, 'GREEN_400'),
  path(LONG_SHADOW(18), 'GREEN_500'),
  disc(40.5, 40.5, 10, 'GREEN_400', { stroke: 'WHITE', strokeWidth: 3.5 }),
  ...Array.from({ length: 8 }, (_, i) =>
    disc(40.5, 22.5, 2.6, 'WHITE', { transform: `rotate(${i * 45} 40.5 40.5)` }),
  ),
]);
export const IconUserPlus = makeIcon(
  81,
  81,
  [
    disc(40.5, 40.5, 40, 'GREEN_500'),
    path(LONG_SHADOW(16), 'GREEN_600'),
    glyph('user', 'WHITE', [22, 26, 30, 32]),
    line('M56 22V34M50 28H62', 3, 'WHITE'),
  ],
  { viewBox: 'none' },
);
