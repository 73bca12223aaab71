/*
 * Draws emojis from lists of parts, each a fill and its path data. `emoji` looks up each part's
 * fill in `paints` and keeps the fill itself if it isn't there, so a key must match it to the
 * letter. Keys such as '0' are no colours and need an entry. Gradients are plain data here; they
 * become definitions with ids only when the icon is drawn.
 */
import { CLAP, FROWN, GRIN, HEARTS, LAUGH, LIKE, PARTY, PRAY, SMILE } from './emoji-parts';
import { makeIcon } from './engine';
import { glyph } from './all-outlines';
import { disc, down, path, type Gradient, type Paint, type Stop } from './shapes';

/** Draws an emoji's parts, 32 units across, with other paints where `paints` names them. */
const emoji = (parts: typeof CLAP, paints: Record<string, Paint>, transform?: string) =>
  parts.map(([fill, data]) => path(data, paints[fill] ?? fill, { transform }));

/**
 * A number in `to` is what makes the engine draw a radial gradient; a point there makes a linear
 * one.
 */
const radial = (x: number, y: number, radius: number, ...stops: Stop[]): Gradient => ({
  from: [x, y],
  to: radius,
  stops,
});

/**
 * Positions and radius are fractions of the painted shape's box, so the same gradient fits a face
 * at every scale.
 */
const FACE = radial(0.5, 0.5, 0.51, [0.5, '#FDE030'], [0.92, '#F7C02B'], [1, '#F4A223']);
/**
 * The third value of a stop is its opacity; it falls to 0 at the edge, so the cheek fades into the
 * face.
 */
const BLUSH = radial(0.5, 0.5, 0.5, [0, '#FF4747', 0.5], [0.5, '#FF4747', 0.3], [1, '#FF4747', 0]);

// Reactions

export const EmojiClap = makeIcon(
  32,
  32,
  emoji(CLAP, {
    '#ffca28': down('#FFD748', '#FFCB4B'),
    '#faa700': '#E68E43',
    '#b55e19': '#975500',
    '#bdccd4': '#975500',
  }),
);

const RED = radial(0.4, 0.3, 0.75, [0, 'red'], [0.25, 'red'], [1, '#C20000']);
/**
 * Everything is placed from the heart's left edge. The calls with 5.9 and 16.5 make hearts from
 * 5.9 to 15.5 and from 16.5 to 26.1, mirrored about x 16.
 */
const eye = (x: number) => [
  glyph('heart', RED, [x, 7.6, 9.6, 9]),
  disc(x + 2.7, 10.3, 1, radial(0.5, 0.5, 0.5, [0, 'WHITE', 0.8], [1, 'WHITE', 0])),
  disc(x + 7.3, 10.3, 0.8, radial(0.5, 0.5, 0.5, [0, 'WHITE', 0.6], [1, 'WHITE', 0])),
];
const CHEEK = radial(
  0.5,
  0.5,
  0.5,
  [0, '#EB672A', 0.5],
  [0.43, '#DC641B', 0.28],
  [1, '#C25E00', 0],
);
/**
 * `slice(6)` depends on the order of GRIN: the first six parts are left out, and the discs and
 * hearts here take their place.
 */
export const EmojiHeartEye = makeIcon(32, 32, [
  disc(16, 16, 12.2, radial(0.4, 0.3, 0.6, [0, '#FFE030'], [1, '#FFB92E'])),
  disc(16, 16, 12.2, radial(0.4, 0.3, 0.47, [0, '#FFEA5F'], [1, '#FFBC47', 0])),
  disc(7.8, 19, 3.4, CHEEK),
  disc(24.2, 19, 3.4, CHEEK),
  ...emoji(
    GRIN.slice(6),
    {
      '#422b0d': radial(0.5, 0.5, 0.5, [0, '#7A4400'], [1, '#643800']),
      '#ed7770': radial(0.5, 0.5, 0.6, [0.25, 'red'], [1, '#C20000']),
      '#fff': down('WHITE', '#A9BCBE'),
    },
    'translate(4.5 5.2) scale(.72)',
  ),
  ...eye(5.9),
  ...eye(16.5),
]);

export const EmojiLaugh = makeIcon(
  32,
  32,
  emoji(LAUGH, {
    '0': radial(0.4, 0.35, 0.65, [0, '#FFE95F'], [0.4, '#FFDF30'], [1, '#FFB82E']),
    '#eb8f00': '#FFB82E',
    '1': down('#D0F1FF', '#17BAFD', '#0098D5'),
    '2': down('#D0F1FF', '#17BAFD', '#0098D5'),
    '#81d4fa': down('WHITE', '#80D9FD'),
    '#422b0d': radial(0.5, 0.5, 0.5, [0, '#7A4400'], [1, '#643800']),
    '#ed7770': radial(0.5, 0.5, 0.6, [0.25, 'red'], [1, '#C10000']),
    '#fff': down('WHITE', '#A8BBBD'),
  }),
);

export const EmojiPray = makeIcon(
  32,
  32,
  emoji(PRAY, {
    '#ffca28': radial(0.5, 0.5, 0.55, [0.663, '#FFCA28'], [1, '#FFB300']),
    '#faa700': '#FFB300',
    '#b55e19': '#EDA600',
  }),
);

export const EmojiLike = makeIcon(33, 33, emoji(LIKE, {}, 'translate(.75 .24)'));
/**
 * A width of 40 leaves the height at 27, and the hearts stay as large as 27 allows.
 */
export const EmojiHearts = makeIcon(27, 27, emoji(HEARTS, {}), {
  takes: ['width', 'height'],
  viewBox: '0 0 32 32',
});
export const EmojiSmile = makeIcon(
  25,
  25,
  emoji(SMILE, { '0': FACE, '1': BLUSH, '2': BLUSH }, 'translate(.77 .421) scale(.75)'),
);

// The good and the bad answer

export const IconWell = makeIcon(
  60,
  61,
  emoji(GRIN, { '0': FACE }, 'translate(0 .4) scale(1.875)'),
);
/**
 * The 32 units of the parts become 32 × 1.875 = 60, the full width.
 */
export const IconBad = makeIcon(
  60,
  61,
  emoji(FROWN, { '0': FACE }, 'translate(0 .4) scale(1.875)'),
);

export const IconCelebrationList = makeIcon(
  36,
  37,
  emoji(PARTY, { '0': '#FF8F00' }, 'translate(0 .52) scale(1.125)'),
);
