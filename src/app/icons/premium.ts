/*
 * Builds the icons of the paid features: boosts, super invitations, incognito and plans. Many are
 * layered pictures in which a disc or tile comes first, a sign lies on it and sparkles stand
 * around, so list order is painting order. The helpers `sparkles`, `feature`, `plainStar` and
 * `pair` return shapes or whole icons from a few boxes and colours, and constants such as
 * `FEATURE_SPARKLES` are shared between icons. All of it runs once at load, including the choice
 * that depends on `isDarkMode`, so a later change of theme does not rebuild a drawing.
 */
import { StyleSheet } from 'react-native';

import { isDarkMode } from '@/app/theme';

import { drawing, makeIcon, makeVariants, pickAttributes } from './engine';
import { FIXED } from './options';
import { glyph } from './all-outlines';
import { disc, down, line, path, rect, tint, type Box, type Paint, type Shape } from './shapes';

/** Two pairs of sparkles, off the upper left and the lower right of a disc. */
const sparkles = (fill: Paint, ...boxes: Box[]) => boxes.map((box) => glyph('sparkle', fill, box));

// Boost

export const IconRocketSkew = makeIcon(33, 36, [
  glyph('rocketSkew', tint('WHITE'), [1, 2, 31, 32]),
]);
/**
 * Body and outline use the same box so that they register; move or resize both together. The body
 * comes first and keeps its colour, while the outline above it follows `color`.
 */
export const IconRocketSkewFill = makeIcon(
  25,
  25,
  [
    glyph('rocketBody', '#FFEDC9', [1.5, 1.5, 22, 22]),
    glyph('rocketSkew', tint('GOLD_600'), [1.5, 1.5, 22, 22]),
  ],
  { viewBox: 'none' },
);
/**
 * Coordinates belong to the 35 by 35 view box, not to the 40 unit width: the rightmost dot ends at
 * 33.5 + 0.8 = 34.3. The last dot stands outside the mapped list because it alone carries an
 * opacity.
 */
export const IconRocketWithStars = makeIcon(
  40,
  35,
  [
    glyph('rocketSkew', 'GOLD_600', [14, 13, 17, 17]),
    ...sparkles('GOLD_600', [15, 2, 8, 8], [3, 14, 8, 8], [27, 27, 6, 6]),
    ...(
      [
        [12.5, 4, 0.8],
        [25, 8.5, 0.8],
        [5, 11, 0.8],
        [11.5, 24, 0.8],
        [25, 32, 0.8],
        [33.5, 24.5, 0.8],
      ] as const
    ).map(([x, y, r]) => disc(x, y, r, 'GOLD_600')),
    disc(26, 3.5, 0.8, 'GOLD_600', { opacity: 0.1 }),
  ],
  { viewBox: '0 0 35 35' },
);

/**
 * `line` sets the fill to 'none', so the closed hull stays an outline. The window and the white
 * dash below are both centred on x = 6.077, the tip of the rocket. The dash is plain white and
 * does not follow `color`.
 */
export const IconRocketOulined = makeIcon(12, 14, [
  line(
    'M3.5 11V6Q3.5 3 6.077 1Q8.7 3 8.7 6V11zM3.5 7L1.2 9.5V12L3.5 11M8.7 7L11 9.5V12L8.7 11',
    1,
    tint('NEUTRAL_BLUE_950'),
  ),
  disc(6.077, 5.538, 1, tint('NEUTRAL_BLUE_950')),
  line('M7 12.944H5.154', 1, 'WHITE'),
]);

// The disc with two pairs of sparkles that heads the paid features

const FEATURE_DISC: readonly Shape[] = [
  rect([24.037, 9, 32, 32], 16, down('#B0D4B4', 'GREEN_400')),
];
/**
 * Made once and put into each `feature` drawing, so these shape objects are shared and must not be
 * changed in place.
 */
const FEATURE_SPARKLES = sparkles(
  'GREEN_400',
  [16.73, 10, 4.014, 4],
  [13.5, 12.963, 7.025, 7],
  [58.974, 36.094, 4.014, 4],
  [59.475, 29.963, 7.025, 7],
);
/**
 * Disc, then sign, then sparkles: a sign placed before the disc would be covered by it.
 */
const feature = (sign: Shape) => [...FEATURE_DISC, sign, ...FEATURE_SPARKLES];
/**
 * The centre, (39.9, 25), falls almost on that of the feature disc, (40.037, 25).
 */
const SIGN: Box = [31.9, 17, 16, 16];

/**
 * Painted from back to front: sky, stars, clouds, three flames from the widest to the narrowest,
 * fins, hull and window. Each flame would hide the smaller ones if it came after them, and the
 * fins precede the hull so that it covers their inner edges.
 */
const BOOST_ROCKET = [
  disc(20, 20, 20, 'NEUTRAL_BLUE_950'),
  disc(9, 11, 0.9, 'WHITE'),
  disc(31, 9, 0.9, 'WHITE'),
  disc(7, 19, 0.7, 'WHITE', { opacity: 0.5 }),
  disc(33, 17, 0.7, 'WHITE', { opacity: 0.5 }),
  path('M5.6 34A8 5 0 0 1 14 31A7 5 0 0 1 26 31A8 5 0 0 1 34.4 34A20 20 0 0 1 5.6 34z', 'WHITE', {
    opacity: 0.5,
  }),
  path('M15 26H25Q25 33 20 38Q15 33 15 26z', '#E87E04'),
  path('M16.5 26H23.5Q23.5 31 20 35Q16.5 31 16.5 26z', '#F59D00'),
  path('M18 26H22Q22 29 20 32Q18 29 18 26z', '#F2C500'),
  path('M13.5 18Q9 21 9.5 28L14.5 25zM26.5 18Q31 21 30.5 28L25.5 25z', 'SUCCESS_300'),
  path('M20 2Q29 11 25.5 26H14.5Q11 11 20 2z', '#ECF0F1'),
  path('M20 2Q23.7 5.7 25.2 10H14.8Q16.3 5.7 20 2z', 'SUCCESS_300'),
  rect([14.3, 23.6, 11.4, 2], 0.5, 'SUCCESS_300'),
  disc(20, 16, 3.684, 'SUCCESS_300'),
  disc(20, 16, 2.3, '#2B3E51'),
];
export const IconRocket = makeVariants({
  isGreenStar: drawing(81, 50, feature(glyph('lightningFill', 'WHITE', SIGN)), {
    takes: ['style'],
  }),
  otherwise: drawing(40, 40, BOOST_ROCKET, { takes: ['style', 'width', 'height'] }),
});
/**
 * Six units lower than the 50 unit canvas of the lightning variant with the same disc. Everything
 * still fits, as the disc ends at y = 9 + 32 = 41.
 */
export const IconBackStar = makeIcon(81, 44, feature(glyph('uTurnLeft', 'WHITE', SIGN)));
export const IconIncognitoStar = makeIcon(81, 44, feature(glyph('incognito', 'WHITE', SIGN)));

// Super invitations

export const IconStarSuperInvitation = makeVariants({
  isGreenStar: drawing(81, 50, feature(glyph('starBlunt', 'SAPPHIRE_050', [31, 16, 18, 18])), {
    takes: ['style'],
  }),
  isYellowStar: drawing(
    86,
    85,
    [
      disc(42.5, 27.5, 18.5, down('GOLD_200', 'GOLD_400')),
      glyph('starBlunt', 'SAPPHIRE_100', [33.5, 18.2, 18, 18]),
      ...sparkles(
        'GOLD_500',
        [17.3, 11.4, 3.5, 3.5],
        [14.2, 15.2, 6, 6],
        [64.1, 40, 3.5, 3.5],
        [64.8, 33.8, 6, 6],
      ),
    ],
    // Callers size this drawing through its style, the view box included.
    { ...FIXED, root: ({ style }) => pickAttributes(StyleSheet.flatten(style) ?? {}) },
  ),
  isOnlyBgAndStar: drawing(24, 24, [
    disc(12, 12, 12, down('#EEC981', '#E2A328')),
    glyph('starBlunt', '#F2F6EE', [7, 6.8, 10, 10]),
  ]),
  otherwise: drawing(41, 40, [
    glyph('starBlunt', down(tint('#FBDC9E'), tint('#F5C76A', 'empty', 'secondaryColor'))),
  ]),
});

/**
 * `gold` is a Paint because the light palette passes a gradient and the dark one a flat colour.
 * Nothing is drawn below y = 41 + 32 = 73, so on the 112 unit canvas the picture sits in the upper
 * part.
 */
const plainStar = (gold: Paint, star: string, sparkle: string) => [
  disc(56, 41, 32, gold),
  glyph('starBlunt', star, [42.5, 27, 27, 27]),
  ...sparkles(
    sparkle,
    [11.5, 11.5, 8, 8],
    [5, 17.5, 14, 14],
    [92.5, 62.5, 8, 8],
    [93, 50.5, 14, 14],
  ),
];
/**
 * The two drawings treat callers differently: the chat variant takes width, height and style, the
 * other takes nothing for its root.
 */
export const IconStarSuper = makeVariants({
  iconOnChatAndInvitation: drawing(
    124,
    81,
    [
      disc(62, 47, 38, down('#EEC981', 'GOLD_500')),
      glyph('starBlunt', 'WHITE', [42, 26, 40, 40]),
      ...sparkles(
        'GOLD_500',
        [10.5, 15, 8, 8],
        [4, 21, 14, 14],
        [105.5, 71, 8, 8],
        [106, 59, 14, 14],
      ),
    ],
    { takes: ['width', 'height', 'style'], emptySize: true },
  ),
  otherwise: drawing(
    112,
    112,
    isDarkMode
      ? plainStar('#E2A328', '#fff', '#E2A328')
      : plainStar(down('#FFE3AA', '#E3AF47'), '#F8FCFA', '#F7D38C'),
    FIXED,
  ),
});
/**
 * `down` spaces its colours evenly: two give stops at 0 and 1, three would give 0, 0.5 and 1. It
 * needs at least two, since a single colour divides 0 by 0. The disc spans y 0.15 to 13.85 and
 * just fits the 14 unit height.
 */
export const IconSmallStar = makeIcon(24, 14, [
  disc(12.05, 7, 6.85, down('#FCD54B', 'GOLD_700')),
  glyph('starBlunt', 'SAPPHIRE_050', [8.4, 3.2, 7.3, 7.3]),
  ...sparkles(
    '#DAC086',
    [2.6, 0, 1.7, 1.7],
    [0.6, 1.3, 3, 3],
    [19.7, 12.3, 1.7, 1.7],
    [20.4, 9.7, 3, 3],
  ),
]);
export const IconStar = makeIcon(
  36,
  36,
  [glyph('starBlunt', tint('SAPPHIRE_050'), [3.5, 3.5, 29, 29])],
  { viewBox: 'fixed' },
);
/**
 * The small star lies on the large one, centred on x = 40.5 like it, but half a unit lower: 26.5 +
 * 14.5 = 41 against 7 + 33.5 = 40.5.
 */
export const IconDoubleStars = makeIcon(
  81,
  81,
  [
    glyph('starBlunt', down('#FBDC9E', '#F5C76A'), [7, 7, 67, 67]),
    glyph('starBlunt', 'SAPPHIRE_050', [26, 26.5, 29, 29]),
  ],
  { viewBox: 'none' },
);

// Sparkles that frame a photo

const pair = (width: number, height: number, large: Box, small: Box) =>
  makeIcon(width, height, sparkles('GOLD_300', large, small), { viewBox: 'none' });

/**
 * The boxes fill the canvas exactly: the large sparkle ends at y = 6 + 14 = 20 and the small one
 * at x = 7 + 8 = 15. Moving either outwards would clip it.
 */
export const IconDoubleStarsLeft = pair(15, 20, [0, 6, 14, 14], [7, 0, 8, 8]);
export const IconDoubleStarsRight = pair(15, 21, [1, 0, 14, 14], [0, 13, 8, 8]);
export const IconStarLeft = pair(16, 21, [0, 0, 14, 14], [8, 13, 8, 8]);
/**
 * Mirror of `IconStarLeft` on a 16 unit width: the large box moves from 0 to 16 - 14 = 2, the
 * small one from 8 to 16 - 8 - 8 = 0.
 */
export const IconStarRight = pair(16, 21, [2, 0, 14, 14], [0, 13, 8, 8]);

// Incognito

export const IconIncognitoMode = makeVariants({
  isSettingPage: drawing(16, 12, [glyph('incognitoPinched', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(19, 18, [glyph('incognito', tint('NEUTRAL_BLUE_200'))]),
});
/**
 * The gradient starts at 24% of the disc, so white holds down to about y = 0.5 + 0.24 × 44 = 11.
 * The ring is a second disc without fill, coloured through `borderColor`; its radius of 22 plus
 * half the stroke meets the 45 unit edge.
 */
export const IconIncognito = makeIcon(45, 45, [
  disc(22.5, 22.5, 22, {
    from: [0, 0.24],
    to: [0, 1],
    stops: [
      [0, 'WHITE'],
      [1, 'GOLD_050'],
    ],
  }),
  disc(22.5, 22.5, 22, 'none', {
    stroke: tint('GOLD_300', 'empty', 'borderColor'),
    strokeWidth: 1,
  }),
  glyph('incognito', 'NEUTRAL_BLUE_900', [12, 12, 21, 21]),
]);

// Plans

export const IconEliteProfile = makeIcon(24, 25, [
  glyph('hexagon', tint('GOLD_100', 'absent', 'backgroundColor')),
  glyph('crown', '#FFA221', [5.5, 8.2, 13, 11]),
  glyph('crownBase', '#F6B964', [6.5, 17.4, 11, 1.7]),
  path('M12 4.6v2M8.6 5.4l.8 1.6M15.4 5.4l-.8 1.6', 'none', {
    stroke: '#FFBF66',
    strokeWidth: 0.9,
  }),
]);
/**
 * The facets are laid over the full stone and reuse its corners: the stone and its green facet
 * both end at (12.5, 17.8), below the middle of the hexagon. Change one corner and its partners
 * must follow, or gaps appear.
 */
export const IconGem = makeIcon(
  25,
  24,
  [
    glyph('hexagon', 'GREEN_100', [0.5, 0, 24, 24]),
    path('M6.5 10.2l2.3-3.2h7.4l2.3 3.2-6 7.6z', '#95C69C'),
    path('M6.5 10.2l2.3-3.2h1.8l-1 3.2z', 'WHITE'),
    path('M15.4 10.2h3.1l-6 7.6z', 'GREEN_500'),
    path('M17.2 5.6l.9-1.2M18.6 7l1.4-.7M16 4.7l.2-1.4', 'none', {
      stroke: '#95C69C',
      strokeWidth: 0.9,
    }),
  ],
  { viewBox: 'none' },
);
