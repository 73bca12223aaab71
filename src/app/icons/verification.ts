/*
 * Builds the icons for signing in, verifying the account, the square badges and the eyes. Simple
 * signs are single outlines from `firstGlyph`, while the multicoloured marks are assembled from
 * path pieces by `googleG`, `envelopeM` and `blend`. The badges combine `badge`, the shared
 * `DOOR`, `enter` and `NEUTRAL`, so a change to one of these reaches several icons. Tints read
 * different props, among them `color`, `fill`, `bgcolor` and `backgroundColor`, so background and
 * sign can be coloured apart.
 */
import { drawing, makeIcon, makeVariants } from './engine';
import { FIXED } from './options';
import { badge, disc, firstGlyph, line, path, rect, tint, type Paint, type Stop } from './shapes';

// Signing in

export const IconEmail = makeIcon(24, 24, [
  firstGlyph('envelope', tint('NEUTRAL_BLUE_900', 'absent'), [2, 2, 20, 20]),
]);
/**
 * The lock is 18 by 20 in both drawings; the success canvas is one unit taller and its box half a
 * unit lower, which keeps the lock centred.
 */
export const IconLock = makeVariants({
  isLockSuccess: drawing(24, 25, [firstGlyph('lockKeyhole', 'GREEN_500', [3, 2.5, 18, 20])]),
  otherwise: drawing(24, 24, [firstGlyph('lockKeyhole', 'NEUTRAL_BLUE_900', [3, 2, 18, 20])]),
});
/**
 * The colour comes from the `fill` prop, so `color` has no effect here.
 */
export const IconAppleSignup = makeIcon(18, 20, [
  firstGlyph('apple', tint('NEUTRAL_BLUE_900', 'empty', 'fill')),
]);
/**
 * The letter stands on the lower rim of its disc in both variants: 6.1 + 15.9 = 22 = 12 + 10, and
 * 4.8 + 19.2 = 24 = 12 + 12. Moving the disc means moving the letter's box.
 */
export const IconFacebookSignup = makeVariants({
  isLogout: drawing(25, 24, [
    disc(12.5, 12, 10, 'BLUE_COLOR_6'),
    firstGlyph('facebookF', 'WHITE', [8.3, 6.1, 9.1, 15.9]),
  ]),
  otherwise: drawing(24, 24, [
    // It stands on the service's own blue, where a blue disc would not be seen.
    disc(12, 12, 12, tint('white', 'nullish', 'fill')),
    firstGlyph('facebookF', 'BLUE_COLOR_6', [6.9, 4.8, 10.9, 19.2]),
  ]),
});

/**
 * Four pieces in a space of 48 by 48 units that meet at common points: the left piece passes
 * through (6.306, 14.691), where the top piece begins. Shifting one alone would open a seam.
 */
const googleG = (right: string, bottom: string, left: string, top: string) => [
  path(
    'M43.611 20.083H42V20H24v8h11.303c-.792 2.237-2.231 4.166-4.087 5.571l6.19 5.238C36.971 39.205 44 34 44 24c0-1.341-.138-2.65-.389-3.917z',
    right,
  ),
  path(
    'M24 44c5.166 0 9.86-1.977 13.409-5.192l-6.19-5.238A11.91 11.91 0 0 1 24 36c-5.202 0-9.619-3.317-11.283-7.946l-6.522 5.025C9.505 39.556 16.227 44 24 44z',
    bottom,
  ),
  path('M12.717 28.054a12 12 0 0 1-.001-8.108l-6.41-5.255a20 20 0 0 0-.111 18.388z', left),
  path(
    'M6.306 14.691l6.571 4.819C14.655 15.108 18.961 12 24 12c3.059 0 5.842 1.154 7.961 3.039l5.657-5.657C34.046 6.053 29.268 4 24 4 16.318 4 9.656 8.337 6.306 14.691z',
    top,
  ),
];
/**
 * The canvas measures 480 but the paths use 48 units, so the view box enlarges them tenfold;
 * without it they would fill one corner. Passing white four times joins the pieces into one
 * silhouette.
 */
export const IconGmail = makeVariants({
  isWhite: drawing(480, 480, googleG('WHITE', 'WHITE', 'WHITE', 'WHITE'), {
    viewBox: '0 0 48 48',
  }),
  otherwise: drawing(480, 480, googleG('#1976D2', '#4CAF50', '#FFC107', '#FF3D00'), {
    viewBox: '0 0 48 48',
  }),
});

/**
 * Five pieces drawn directly in the 21 by 16 canvas. The inner corners (4.77, 7.9) and (16.23,
 * 7.9) are shared by the posts, the top corners and the fold, so they must be edited together.
 */
const envelopeM = (
  left: string,
  right: string,
  rightCorner: string,
  fold: string,
  corner: string,
) => [
  path('M1.43 16h3.34V7.9L0 4.3v10.27C0 15.36.64 16 1.43 16z', left),
  path('M16.23 16h3.34c.79 0 1.43-.64 1.43-1.43V4.3l-4.77 3.6z', right),
  path('M16.23 1.6v6.3L21 4.3V2.4c0-1.77-2.02-2.78-3.44-1.72z', rightCorner),
  path('M4.77 7.9V1.6l5.73 4.3 5.73-4.3v6.3l-5.73 4.3z', fold),
  path('M0 2.4v1.9l4.77 3.6V1.6L3.44.68C2.02-.38 0 .63 0 2.4z', corner),
];
export const IconGoogle = makeVariants({
  isWhite: drawing(21, 16, envelopeM('WHITE', 'WHITE', 'WHITE', 'WHITE', 'WHITE')),
  otherwise: drawing(21, 16, envelopeM('#4285F4', '#34A853', '#FBBC04', '#EA4335', '#C5221F')),
});

/**
 * The points are fractions of the shape's bounding box and may lie outside 0 to 1, in which case
 * the shape shows just part of the gradient. From x = 1.076 to -1.306 the length is 2.382, so the
 * shape's right edge falls at about 0.076 / 2.382 = 3% and its left edge at 1.076 / 2.382 = 45%.
 */
const blend = (from: [number, number], to: [number, number], ...stops: Stop[]) => ({
  from,
  to,
  stops,
});
/**
 * The four coloured wedges meet at (13.6, 12). The translucent white and black slivers come last
 * because they lighten and darken the wedges beneath them.
 */
export const IconPlayStore = makeIcon(24, 24, [
  path(
    'M4.2 2.1C3.8 2.4 3.6 2.8 3.6 3.4V20.6c0 .6 .2 1 .6 1.3L13.6 12z',
    blend(
      [0.61, 0.05],
      [0.265, 0.72],
      [0, '#00A0FF'],
      [0.26, '#00BEFF'],
      [0.51, '#00D2FF'],
      [1, '#00E3FF'],
    ),
  ),
  path(
    'M16.9 8.6l3.6 2.1c1 .6 1 1.9 0 2.5l-3.6 2.2L13.6 12z',
    blend(
      [1.076, 0.5],
      [-1.306, 0.5],
      [0, '#FFE000'],
      [0.41, '#FFBD00'],
      [0.775, 'orange'],
      [1, '#FF9C00'],
    ),
  ),
  path(
    'M4.2 21.9c.4.3 1 .3 1.6 0L16.9 15.4L13.6 12z',
    blend([0.862, 0.309], [-0.501, 1.36], [0, '#FF3A44'], [1, '#C31162']),
  ),
  path(
    'M4.2 2.1c.4-.3 1-.3 1.6 0L16.9 8.6L13.6 12z',
    blend(
      [-0.188, -0.118],
      [0.421, 0.351],
      [0, '#32A071'],
      [0.07, '#2DA771'],
      [0.48, '#15CF74'],
      [1, '#00F076'],
    ),
  ),
  path('M4.2 2.1c.4-.3 1-.3 1.6 0L20.5 10.7L5.8 2.4c-.6-.3-1.2-.2-1.6-.3z', 'WHITE', {
    opacity: 0.25,
  }),
  path('M4.2 21.9c.4.3 1 .3 1.6 0L16.9 15.4L5.8 21.6c-.6.3-1.2.3-1.6.3z', 'BLACK', {
    opacity: 0.2,
  }),
  path('M16.9 15.4L20.5 13.2Q21.3 12.7 21.2 11.9Q21.1 12.6 20.5 13z', 'BLACK', { opacity: 0.12 }),
]);

// Verifying the account

export const IconPhone = makeIcon(
  65,
  65,
  [
    badge(0.5, 0, tint('GOLD_050', 'absent', 'bgcolor')),
    firstGlyph('phoneFront', tint('GOLD_300', 'absent'), [20.5, 20, 24, 24]),
  ],
  {
    ...FIXED,
    viewBox: '0 0 65 64',
    // Unlike `square`, this tests for undefined alone, so a size of 0 is passed on as a width and
    // height of 0.
    root: ({ size }) => (size === undefined ? {} : { width: size, height: size }),
  },
);
export const IconSecurity = makeIcon(20, 25, [firstGlyph('shieldCheck', 'GREEN_400')], {
  viewBox: 'fixed',
});
export const IconAuthencity = makeIcon(24, 25, [firstGlyph('sealCheck', 'GREEN_400')], {
  viewBox: 'none',
});
/**
 * Disc and key are coloured apart, through `bgcolor` and `color`. The key's box is centred on the
 * disc: 5.5 + 6.5 = 12 and 5.66 + 6.5 = 12.16.
 */
export const IconKeyHole = makeIcon(
  24,
  25,
  [
    disc(12, 12.1649, 12, tint('GREEN_400', 'empty', 'bgcolor')),
    firstGlyph('key', tint('white'), [5.5, 5.66, 13, 13]),
  ],
  { viewBox: 'none' },
);
/**
 * The check is centred across, 8.5 + 16 + 8.5 = 33, but sits high, with 10 units above and 13
 * below, because a shield narrows towards its foot.
 */
export const IconVerification = makeIcon(33, 39, [
  firstGlyph('shield', 'SUCCESS_500'),
  firstGlyph('check', 'WHITE', [8.5, 10, 16, 16]),
]);
export const IconUnverification = makeIcon(32, 39, [
  firstGlyph('shield', 'CRIMSON_600'),
  firstGlyph('cross', 'WHITE', [9.5, 11, 13, 13]),
]);
/**
 * The oval runs against the direction of the rectangle, so SVG's default nonzero rule leaves a
 * hole there, x 100 to 440 and y 14 to 468. The second path cuts its inner oval the same way and
 * leaves a rim 6 units wide at the sides and 7 at top and bottom. Reversing an arc's sweep flag
 * would fill the opening. In the root, `??` falls back for null and undefined, so 0 is kept.
 */
export const IconMask = makeIcon(
  540,
  721,
  [
    path('M0 0h540v721H0zM100 241a170 227 0 1 0 340 0a170 227 0 1 0 -340 0z', 'white'),
    path(
      'M100 241a170 227 0 1 0 340 0a170 227 0 1 0 -340 0zM106 241a164 220 0 1 0 328 0a164 220 0 1 0 -328 0z',
      tint('#32F28B', 'nullish'),
    ),
  ],
  { root: ({ widthBox, heightBox }) => ({ width: widthBox ?? '540', height: heightBox ?? '721' }) },
);

// Badges on a rounded square

const NEUTRAL = tint('NEUTRAL_BLUE_300', 'absent');
/**
 * The shaft ends at (36.5, 32), the tip of the head. The colour is a parameter because one badge
 * draws the arrow in gold and another in the neutral tint.
 */
const enter = (colour: Paint) => line('M21 32H36.5M31 26.5L36.5 32L31 37.5', 2, colour);
/**
 * The frame is open on the left between y = 26 and y = 38, and the arrow of `enter` passes through
 * the middle of that gap at y = 32.
 */
const DOOR = line(
  'M27 26V24Q27 21 30 21H40Q43 21 43 24V40Q43 43 40 43H30Q27 43 27 40V38',
  2,
  NEUTRAL,
);

/**
 * The background is a fixed rectangle; a bare `badge()` instead stays invisible until the caller
 * gives a `backgroundColor`.
 */
export const IconSignupSpecial = makeIcon(64, 64, [
  rect([0, 0, 64, 64], 16, 'GOLD_050'),
  enter(NEUTRAL),
  DOOR,
]);
export const IconPersonSquare = makeIcon(64, 64, [
  badge(),
  firstGlyph('userFill', NEUTRAL, [20, 20, 24, 24]),
]);
export const IconLogoutSquare = makeIcon(64, 64, [badge(), enter('GOLD_300'), DOOR]);
/**
 * The sign starts 20 units inside the badge, as 20 + 24 + 20 = 64. The badge's odd offset is
 * therefore repeated in the box: 0.10 + 20 = 20.1 and 0.87 + 20 = 20.87.
 */
export const IconBanSquare = makeIcon(65, 65, [
  badge(0.101562, 0.872559),
  firstGlyph('prohibitDown', NEUTRAL, [20.1, 20.87, 24, 24]),
]);
export const IconLockSquare = makeIcon(65, 64, [
  badge(0.5),
  firstGlyph('lockSlot', NEUTRAL, [20.5, 20, 24, 24]),
]);
export const IconServiceClient = makeIcon(65, 64, [
  badge(0.5, 0, 'GOLD_050'),
  firstGlyph('penNib', 'GOLD_300', [20.5, 20, 24, 24]),
]);
export const IconProfessionSquare = makeIcon(65, 64, [
  badge(0.5),
  firstGlyph('briefcase', NEUTRAL, [20.5, 20, 24, 24]),
]);
/**
 * Layered from back to front: badge, translucent pin, a dot, the pin's outline and the ring on the
 * ground. The dot has the badge's colour so that it looks like a hole in the pin; recolour both
 * together.
 */
export const IconActiveGeolocation = makeIcon(65, 65, [
  badge(0.5, 0.5, 'GOLD_050'),
  firstGlyph('pinSolid', 'GOLD_300', [24.5, 19, 16, 22], { opacity: 0.7 }),
  disc(32.5, 27.2, 3, 'GOLD_050'),
  firstGlyph('pin', 'GOLD_300', [24.5, 19, 16, 22]),
  firstGlyph('groundRing', 'GOLD_300', [19.5, 36, 26, 10]),
]);
export const NonPremiumRestrictIcon = makeIcon(
  65,
  65,
  [badge(0.5, 0, 'GOLD_050'), firstGlyph('crownBar', 'GOLD_300', [20.5, 20, 24, 24])],
  { takes: ['width', 'height'], viewBox: '0 0 65 64' },
);

// Eyes

export const IconEyeMyProfile = makeIcon(20, 16, [firstGlyph('eye')], { viewBox: 'fixed' });
export const IconEye = makeIcon(20, 16, [firstGlyph('eye')]);
/**
 * Both variants take `style` and leave the paint to the default tint, so the colour comes from
 * `color`.
 */
export const IconEyeOff = makeVariants({
  isFullOutline: drawing(15, 12, [firstGlyph('eyeSlashFill')], { takes: ['style'] }),
  otherwise: drawing(20, 20, [firstGlyph('eyeSlashUp')], { takes: ['style'] }),
});
export const IconEyeFill = makeIcon(28, 22, [firstGlyph('eyeIris', 'GREEN_400')]);
export const IconEyeOffFill = makeIcon(32, 26, [firstGlyph('eyeSlashFill', tint('CRIMSON_500'))]);
/**
 * With 'absent', null or an empty colour is not replaced by the default, while `IconEyeOffFill`
 * falls back for both. The box is centred: 3.5 + 36 + 3.5 = 43 and 3 + 36 + 3 = 42.
 */
export const IconEyeSlash = makeIcon(43, 42, [
  firstGlyph('eyeSlash', tint('NEUTRAL_BLUE_900', 'absent'), [3.5, 3, 36, 36]),
]);
export const IconEyeEdit = makeIcon(25, 24, [
  firstGlyph('eyeFill', tint('NEUTRAL_BLUE_900', 'absent'), [2.5, 2, 20, 20]),
]);
