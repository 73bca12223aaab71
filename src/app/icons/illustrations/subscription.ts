/*
 * Draws pictures around paying: an envelope with photos, speech bubbles, a shield, gems, and small
 * signs for a pause. The helpers shape a part at its own origin or in a given box, and the icons
 * place it by transform or by coordinates. Several drawings rely on the order of their shapes to
 * hide what should lie behind. Gem outline and facets are separate strings that have to receive
 * the same transform.
 */
import { drawing, makeIcon, makeVariants } from '../engine';
import { glyph } from '../all-outlines';
import { cutOut, disc, down, fade, line, path, rect, type Box } from '../shapes';

/** Heads the modal of the subscription pass: photos that rise out of an open envelope. */
const photo = (frame: string, to: string, sun: string, transform: string) =>
  [
    path('M0 4Q0 0 4 0H56L72 16V84Q72 88 68 88H4Q0 88 0 84z', frame),
    path('M56 0L72 16H60Q56 16 56 12z', 'SAPPHIRE_500'),
    rect([7, 8, 58, 62], 2, down(to, 'GREEN_500')),
    disc(48, 25, 7, sun),
    path('M7 52L24 34L42 54L52 44L65 58V68Q65 70 63 70H9Q7 70 7 68z', 'GREEN_400'),
    path('M7 60L20 50L36 64L50 54L65 66V68Q65 70 63 70H9Q7 70 7 68z', 'GREEN_600'),
  ].map((shape) => ({ ...shape, transform }));

/**
 * A flat block seen from above: the first path is the whole silhouette, the second the top face,
 * which leaves a side 6 high in view. Base comes before edge in the parameters, but edge is the
 * first stop of the gradient. The face takes two or three colours.
 */
const tile = (transform: string, base: string, edge: string, ...face: string[]) => [
  path('M0 12L16 4L32 12V18L16 26L0 18z', down(edge, base), { transform }),
  path('M0 12L16 4L32 12L16 20z', down(...face), { transform }),
];

/**
 * The photos are listed between the back of the envelope and its front pocket, which covers their
 * lower ends so that they seem to stick out. The leaves on the right mirror those on the left
 * about x = 128.5: matching x values add up to 257, as 52 and 205 do.
 */
export const IconSubscription = makeIcon(257, 257, [
  disc(128.5, 128.5, 113.7, fade('GREEN_300', 1, 'SEA_050')),
  path(
    'M48.5 166L122 124Q128.5 120.8 135 124L208.5 166L128.5 216z',
    down('GREEN_300', 'GREEN_500'),
  ),
  ...photo('SEA_050', 'GREEN_300', 'WHITE', 'translate(62 82) rotate(5) scale(1.3)'),
  ...photo('SEA_050', 'GREEN_200', 'SEA_050', 'translate(122 68) rotate(15) scale(1.3)'),
  path('M52 160C26 150 22 122 30 104C52 112 64 134 56 160z', down('GREEN_300', 'GREEN_600')),
  path('M52 160C36 142 30 124 30 104C22 122 26 150 52 160z', 'SAPPHIRE_500'),
  path('M205 160C231 150 235 122 227 104C205 112 193 134 201 160z', down('GREEN_300', '#448D75')),
  path('M205 160C221 142 227 124 227 104C235 122 231 150 205 160z', 'SAPPHIRE_500'),
  path(
    'M48.5 166L128.5 214L208.5 166V236Q208.5 243.8 200.5 243.8H56.5Q48.5 243.8 48.5 236z',
    'GREEN_400',
  ),
  path(
    'M50 241L119 214Q128.5 208.5 138 214L207 241Q204 243.8 200.5 243.8H56.5Q53 243.8 50 241z',
    '#98b789',
    { opacity: 0.5 },
  ),
  line('M50 168L128.5 214L207 168', 2, 'SAPPHIRE_500'),
  line('M51 241L108 204M206 241L149 204', 2, 'SAPPHIRE_500'),
  ...tile('translate(66 34)', 'GRENADE_800', '#BB2B62', 'GRENADE_100', 'GRENADE_300', '#D4447B'),
  ...tile('translate(20 78)', 'GOLD_700', 'GOLD_500', '#FCD54B', 'GOLD_500'),
  ...tile('translate(206 72)', '#448D75', 'GREEN_300', 'SAPPHIRE_500', 'GREEN_300'),
  path('M44 50l7 3l-3 6l-7 -3z', 'GRENADE_500'),
  path('M190 38l7 -2l2 7l-7 2z', 'GRENADE_500'),
  path('M224 184l6 4l-4 6l-6 -4z', 'GRENADE_500'),
  path('M214 18l18 -8l3 6l-18 8z', 'SAPPHIRE_500'),
]);

/** Three bubbles whose dots are holes, for the limits of a free account. */
const bubble = (box: Box, dots: number[], y: number, fill: string, opacity?: number) =>
  cutOut(rect(box, 5.8, fill, { opacity }), ...dots.map((x) => disc(x, y, 2.5, fill)));
/**
 * Turns the heart about the centre of its own box, so the angle doesn't shift it. For [12, 18, 7,
 * 7] the pivot is 15.5, 21.5. Negative degrees tilt to the left.
 */
const smallHeart = ([x, y, width, height]: Box, fill: string, degrees: number) =>
  glyph('heart', fill, [x, y, width, height], {
    transform: `rotate(${degrees} ${x + width / 2} ${y + height / 2})`,
  });
/**
 * The tails start exactly at the lower edge of their bubbles, such as 82 = 48 + 34. With the
 * half-opaque one, an overlap would show as a darker strip.
 */
export const IconSpeechPayment = makeIcon(119, 112, [
  bubble([34, 8, 50, 33], [48, 59, 70], 22, '#FBF4E5', 0.35),
  bubble([60, 48, 53, 34], [94, 104], 65, '#F0E2BA', 0.5),
  path('M96 82H107V93z', '#F0E2BA', { opacity: 0.5 }),
  bubble([18, 36, 50, 35], [32, 43, 54], 53.5, 'GOLD_300'),
  path('M25 71H37L25 83z', 'GOLD_300'),
  smallHeart([12, 18, 7, 7], 'GOLD_300', -18),
  smallHeart([20, 6, 10, 10], '#F3E2BC', 14),
  smallHeart([101, 22, 8, 8], 'GOLD_300', 16),
  smallHeart([92, 34, 6, 6], '#F3E2BC', -12),
]);

/**
 * Here an object describing a gradient takes the place of a colour name. Its x is the same at both
 * ends, so the tone changes only from top to bottom.
 */
export const IconShield = makeIcon(
  77,
  76,
  [
    disc(38.5, 38, 38, fade('#E4BD68', 0.16)),
    glyph(
      'shieldCheck',
      {
        from: [0, 0.5],
        to: [0, 1.28],
        stops: [
          [0, 'GOLD_300'],
          [1, '#986D15'],
        ],
      },
      [18.5, 14.1, 40, 47.7],
    ),
  ],
  { viewBox: 'none' },
);

/**
 * Outline in a box of 56 by 46 at the origin, for the transform to move, turn or enlarge.
 */
const GEM = 'M0 14L12 0H44L56 14L28 46z';
/**
 * Inner edges on the corners of GEM; a change to one string needs the other adjusted.
 */
const FACETS = 'M0 14H56M12 0L20 14L28 46L36 14L44 0M20 14L28 0L36 14';
/**
 * Scaling enlarges strokes too, so the middle gem's facets get 1.2, which shows as about 2 at 1.7.
 * The last gem is filled and covers part of the middle one, while the first has no fill and lets
 * the disc through.
 */
export const IconCongratulationPayment = makeIcon(201, 200, [
  disc(100.5, 100, 100, fade('GREEN_400', 0.12)),
  path(GEM, 'none', {
    stroke: 'NEUTRAL_GREEN_800',
    strokeWidth: 2,
    transform: 'translate(118 62) rotate(12)',
  }),
  line(FACETS, 1.5, 'NEUTRAL_GREEN_800', { transform: 'translate(118 62) rotate(12)' }),
  path(GEM, '#518C26', { transform: 'translate(52 66) scale(1.7)' }),
  line(FACETS, 1.2, 'GREEN_200', { transform: 'translate(52 66) scale(1.7)' }),
  path(GEM, 'GREEN_200', {
    stroke: 'NEUTRAL_GREEN_800',
    strokeWidth: 2,
    transform: 'translate(40 108) rotate(-10)',
  }),
  line(FACETS, 1.5, 'NEUTRAL_GREEN_800', { transform: 'translate(40 108) rotate(-10)' }),
  line(
    'M100 50V36M76 54L70 42M124 54L130 42M42 88L30 82M168 128L180 134M120 152L126 163',
    3,
    'NEUTRAL_GREEN_800',
  ),
]);

/**
 * The variants have canvases of their own, 39 by 34 and 64 by 64, so a switch also changes the
 * proportions.
 */
export const IconMoonStar = makeVariants({
  isPauseRamadan: drawing(39, 34, [glyph('crescentStar')]),
  otherwise: drawing(
    64,
    64,
    [
      glyph('crescent', 'GRENADE_300', [4, 6, 54, 54]),
      glyph('sparkle', 'GOLD_300', [42, 6, 16, 16]),
    ],
    { viewBox: 'none' },
  ),
});

/**
 * The fill points to the color prop and carries a fallback. Both bars need the same rule, or they
 * could differ in colour.
 */
export const IconPause = makeIcon(24, 24, [
  rect([5, 3, 5, 18], 2.4, { prop: 'color', or: 'CIDER_500', when: 'empty' }),
  rect([14, 3, 5, 18], 2.4, { prop: 'color', or: 'CIDER_500', when: 'empty' }),
]);
export const IconFinishedPauseSub = makeVariants({
  iconPassword: drawing(19, 15, [glyph('eyeSlash', 'GREEN_500')]),
  iconSaved: drawing(17, 17, [glyph('floppyDisc', 'GREEN_500')]),
  isLock: drawing(12, 14, [glyph('lockKeyhole', 'GREEN_500')]),
  otherwise: drawing(15, 15, [glyph('arrowRestore', 'GREEN_500', [0.5, 0.267, 14, 14])]),
});
/**
 * The check's box is centred on the disc, at 8, 8.12.
 */
export const IconCheckSuspend = makeIcon(16, 17, [
  disc(8, 8.12, 7.6, '#5AA564'),
  glyph('check', '#fff', [4, 4.12, 8, 8]),
]);
