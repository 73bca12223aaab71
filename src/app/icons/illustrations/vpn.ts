/*
 * Layers a shield, gears and tools on a pale disc; the order of the list decides what overlaps, so
 * the large gear comes before the shield and the two small ones after it.
 */
import { makeIcon } from '../engine';
import { disc, fade, firstGlyph, line, path, rect } from '../shapes';

/**
 * Drawn twice: a dark copy moved by 3, -2 for depth, then the white one over it.
 */
const SHIELD =
  'M125.4 54C148 70 174 74 201.9 74V130C201.9 176 168 208 125.4 224C82.8 208 48.9 176 48.9 130V74C76.8 74 102.8 70 125.4 54z';
/**
 * Inset from SHIELD by about 13 at the sides and 14 at top and bottom, which leaves the white rim.
 * The lighter quarters meet at 125.4, 134 and follow this outline.
 */
const FACE =
  'M125.4 68C146 81 168 85 189 85.5V130C189 168 161 196 125.4 210C89.8 196 61.8 168 61.8 130V85.5C82.8 85 104.8 81 125.4 68z';

/** The app refuses to work behind a proxy: a shield between gears and tools. */
export const IconVPN = makeIcon(257, 256, [
  disc(128.5, 128, 113.7, fade('SEA_100', 1, 'SEA_050')),
  firstGlyph('gearFill', 'SEA_400', [158, 56, 74, 74]),
  path(SHIELD, '#255A74', { transform: 'translate(3 -2)' }),
  path(SHIELD, 'WHITE'),
  path(FACE, '#3E95C1'),
  path(
    'M125.4 68V134H61.8V85.5C82.8 85 104.8 81 125.4 68zM125.4 134H189C188 169 160 196 125.4 210z',
    '#64ABCE',
  ),
  firstGlyph('gearFill', 'SEA_400', [146, 29, 33, 33]),
  firstGlyph('gearFill', 'SEA_400', [207, 118, 43, 43]),
  disc(63, 168, 49, '#E6E9EE'),
  disc(63, 168, 46, 'WHITE'),
  line('M48 153L66 171', 6, '#E6E9EE'),
  firstGlyph('wrench', 'GOLD_300', [36, 140, 54, 54]),
  path('M67 165L93 191Q96 196 91 200Q87 204 82 201L58 175z', '#4C889A'),
  line('M72 178L86 192M78 173L91 186', 2, 'SEA_200'),
  rect([40, 146, 6, 10], 2, '#E6E9EE', { transform: 'rotate(-45 43 151)' }),
]);
