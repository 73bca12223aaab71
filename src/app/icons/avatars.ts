/*
 * Draws portraits on a square of 256 units, and smaller busts of a man and a woman. The portraits
 * go through `avatar`, which hands its shapes to `makeIcon` in painting order, so a later shape
 * covers an earlier one. The busts come from shared outlines instead, and `sized` works out their
 * width and height. In both groups `size` sets the dimensions, and a caller's own `width` and
 * `height` are ignored.
 */
import { makeIcon } from './engine';
import { glyph } from './all-outlines';
import { ellipse, path, rect, tint } from './shapes';

// Portraits for members without a photo. Without a size they fill the box that holds them.

const HAIR = '#706F6F';
/** Also on a dark ground. */
const SKIN = '#FFFFFF';
const SHOULDERS = 'M24 256C24 212 58 186 106 180H158C206 186 238 212 238 256z';
/**
 * The flaps mirror each other about x 132: their points at 131 and 133 leave a gap of 2. They
 * share the shoulders' colour, so they must follow the neck to be seen.
 */
const COLLAR = 'M104 179L117 166L131 198L118 210zM160 179L147 166L133 198L146 210z';
/**
 * The lower half of an ellipse, 26 wide and 8 deep, with its middle at 119 + 13 = 132.
 */
const SMILE = 'M119 136.08a13 8 0 0 0 26 0z';

const avatar = (...shapes: ReturnType<typeof path>[]) =>
  makeIcon(undefined, undefined, shapes, {
    viewBox: '0 0 256 256',
    // `takes` lists no width or height, so `size: 40` with `width: 100` gives 40 by 40.
    root: ({ size }) => ({ width: size, height: size }),
    takes: ['viewBox', 'style', 'opacity', 'pointerEvents', 'accessibilityLabel', 'testID'],
  });

export const IconManNew = avatar(
  path(SHOULDERS, 'SEA_400'),
  rect([116.31, 154.34, 31.39, 29.37], 0, SKIN),
  ellipse(131.36, 108.03, 41.63, 56.28, SKIN),
  path(COLLAR, 'SEA_400'),
  ellipse(132, 203, 4, 4, 'SEA_400'),
  path(SMILE, '#dadada'),
  path(
    'M88 112C80 72 96 44 132 44C168 44 184 74 175 114C172 98 168 88 160 80C142 88 114 86 102 78C94 88 90 98 88 112z',
    HAIR,
  ),
  ellipse(121.34, 69.82, 32.57, 13.16, HAIR, { transform: 'rotate(-19.42 121.34 69.82)' }),
);

/**
 * The long hair reaches down over the neck, so the neck is painted again after it; the fringe has
 * to wait until the face is there.
 */
export const IconWomanNew = avatar(
  rect([107.459, 149.999, 48.207, 24.486], 0, HAIR),
  path(SHOULDERS, 'SEA_400'),
  rect([116.555, 153.787, 30.729, 28.747], 0, SKIN),
  path(
    'M82 110C76 62 98 38 132 38C168 38 188 64 182 112C180 142 190 164 184 190C170 198 158 190 152 176H112C106 190 92 198 78 190C74 164 84 142 82 110z',
    HAIR,
  ),
  rect([116.555, 153.787, 30.729, 28.747], 0, SKIN),
  ellipse(131.92, 109.228, 39.231, 55.088, SKIN),
  path(COLLAR, 'SEA_400'),
  path(
    'M90 108C88 66 108 48 134 48C160 48 176 68 174 108C166 92 150 82 138 66C126 84 104 92 90 108z',
    HAIR,
  ),
  path(SMILE, '#dadada'),
);

/**
 * This face is centred on x 120.8 instead of about 132, so it needs a smile of its own that starts
 * at 108, not 119.
 */
export const IconWomanHijab = avatar(
  path(SHOULDERS, 'SEA_400'),
  path(
    'M120.8 32C170 32 182 78 176 118C172 150 182 170 204 190C190 216 150 226 120.8 226C92 226 52 216 38 190C60 170 70 150 66 118C60 78 72 32 120.8 32z',
    HAIR,
  ),
  ellipse(120.818, 92.397, 40.134, 56.355, HAIR),
  ellipse(120.818, 103.084, 40.134, 56.355, HAIR),
  ellipse(120.818, 99.522, 40.134, 56.355, SKIN),
  path(
    'M80.7 84C84 56 100 42 120.8 42C142 42 158 56 161 84C150 66 136 60 120.8 60C106 60 92 66 80.7 84z',
    HAIR,
  ),
  path(
    'M84 126C92 152 106 160 120.8 160C136 160 150 152 158 126C166 150 156 178 120.8 178C86 178 76 150 84 126z',
    HAIR,
  ),
  path('M108 128.08a13 8 0 0 0 26 0z', '#dadada'),
);

// Busts

type Bust = 'man' | 'woman';
/**
 * Only an undefined colour falls back: null paints `none`, which leaves nothing but the rim.
 */
const bust = (outline: Bust, colour: string) => glyph(outline, tint(colour, 'absent'));
/** A line around the bust; its width counts in hundredths of the bust's height. */
const rim = (outline: Bust, stroke: string, strokeWidth: number) =>
  glyph(outline, 'none', undefined, { stroke, strokeWidth });
const WOMAN_RIM = rim('woman', 'NEUTRAL_BLUE_400', 0.5);
/**
 * `taller` adds to the height alone: with 8, a size of 30 gives 30 by 38. The square view box then
 * stays undistorted, centred between two empty strips.
 */
const sized = (byDefault: number, taller = 0) => ({
  takes: ['opacity', 'accessibilityLabel'] as const,
  root: ({ size = byDefault }) => ({ width: size, height: size + taller }),
});

export const IconManProfile = makeIcon(18, 18, [bust('man', 'NEUTRAL_BLUE_900')], {
  ...sized(18),
  viewBox: '0 0 20.211 20.141',
});
export const IconWomanProfile = makeIcon(18, 18, [WOMAN_RIM, bust('woman', 'NEUTRAL_BLUE_900')], {
  ...sized(18),
  viewBox: '0 0 21 21',
});
export const IconWoman = makeIcon(21, 21, [WOMAN_RIM, bust('woman', '#656B73')], {
  ...sized(21),
  viewBox: '0 0 21 21',
});
/**
 * The rim goes first, so the bust covers the inner half of the line and only the outer half shows.
 */
export const IconMan = makeIcon(21, 29, [rim('man', 'WHITE', 4.8), bust('man', '#656B73')], {
  ...sized(21, 8),
  viewBox: '0 0 21 21',
});
