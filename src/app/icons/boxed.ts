/*
 * Builds icons 64 high from a glyph on a badge: `boxed` returns the arguments of `makeIcon` or
 * `drawing` as a tuple, and the exports spread it into the call.
 */
import { drawing, makeIcon, makeVariants } from './engine';
import type { OutlineName } from './outlines';
import { glyph } from './all-outlines';
import { badge, tint } from './shapes';

/** A glyph 24 high in the middle of a rounded square, which shows when it is given a colour. */
const boxed = (width: 64 | 65, outline: OutlineName, when: 'absent' | 'empty' = 'absent') => {
  // A width of 65 gives 0.5, so the glyph's box runs from 14.5 to 50.5, centred on 32.5.
  const left = (width - 64) / 2;
  const colour = tint('NEUTRAL_BLUE_300', when);
  return [width, 64, [badge(left), glyph(outline, colour, [left + 14, 20, 36, 24])]] as const;
};

export const IconBirthday = makeIcon(...boxed(65, 'cakeCandles'));
/**
 * With `empty`, a colour of '' also falls back to the default.
 */
export const IconBody = makeVariants({
  isIconEdit: drawing(12, 16, [glyph('figure')]),
  otherwise: drawing(...boxed(65, 'figure', 'empty')),
});
export const IconChild = makeIcon(...boxed(64, 'child'));
export const IconGraduate = makeIcon(...boxed(64, 'cap'));
export const IconHeight = makeIcon(...boxed(64, 'figureArmsUp'));
export const IconMap = makeIcon(...boxed(65, 'map'));
export const IconMarital = makeIcon(...boxed(64, 'family'));
export const IconPin = makeIcon(...boxed(65, 'pinHole'));
export const IconReligion = makeIcon(...boxed(64, 'crescentStar'));
