/*
 * Builds the icons of the tab bar, the headers, the arrows and the marks when the module loads. A
 * drawing is a width, a height, a list of shapes and sometimes options; it goes straight to
 * `makeIcon`, or through `drawing` into the keyed sets of `makeVariants`. Outlines come from
 * `firstGlyph`, which knows just the set in `outlines/first`, so an outline outside that set
 * cannot be named here. A `tint` is plain data that says which prop colours a shape and when its
 * default stands in, while a bare token or hex string ignores the caller.
 */
import { drawing, makeIcon, makeVariants } from './engine';
import { FIXED, OWN_SIZE, square } from './options';
import { disc, firstGlyph, line, tint } from './shapes';

// Tab bar

export const IconDemandes = makeIcon(20, 20, [
  firstGlyph('weddingRings', tint('NEUTRAL_BLUE_900', 'absent')),
]);
export const IconMessages = makeIcon(20, 20, [
  firstGlyph('bubbleText', tint('NEUTRAL_BLUE_900', 'absent')),
]);
/**
 * With `square` as root, size 30 gives a width and height of 30 although the canvas is 21 by 20. A
 * size of 0, or none, adds nothing.
 */
export const IconSearch = makeIcon(
  21,
  20,
  [firstGlyph('search', tint('NEUTRAL_BLUE_900', 'absent'))],
  {
    root: square,
  },
);
/**
 * Without a paint, `firstGlyph` falls back to a tint on `color`, so this icon can still be
 * recoloured.
 */
export const IconHome = makeIcon(21, 20, [firstGlyph('pentagonHouse')], { viewBox: 'none' });
export const IconUser = makeIcon(20, 20, [firstGlyph('user', tint('NEUTRAL_BLUE_900', 'absent'))], {
  viewBox: '0 0 19 20',
  takes: ['accessibilityLabel'],
  // The label is written first and `square` can add just width and height, so the spread never
  // replaces it.
  root: (props) => ({ accessibilityLabel: '', ...square(props) }),
});

// Headers

export const IconBackMyAccount = makeIcon(
  18,
  12,
  [firstGlyph('arrowLeft', tint('NEUTRAL_BLUE_900', 'nullish'))],
  { viewBox: 'fixed' },
);
export const IconTune = makeIcon(20, 18, [firstGlyph('sliders')], { viewBox: 'none' });
/**
 * The empty `takes` from `FIXED` concerns the root; the outline's colour is still a tint on
 * `color`.
 */
export const IconFilter = makeIcon(
  14.444,
  13,
  [firstGlyph('slidersSolid', tint('WHITE', 'absent'))],
  {
    ...FIXED,
    viewBox: 'none',
  },
);
export const IconBell = makeIcon(19, 21, [firstGlyph('bellRinging')], { root: square });
/**
 * Here the default also replaces null and an empty colour, while the 'absent' of `IconSearch`
 * covers just a prop that was not given.
 */
export const IconSearchWhite = makeIcon(17.645, 18.277, [firstGlyph('search', tint('BLACK'))]);
export const IconHomeSmall = makeIcon(18, 17, [firstGlyph('pentagonHouse', 'WHITE')], {
  viewBox: 'none',
});

// Arrows

export const IconRightEditMyProfile = makeVariants({
  isRightIconPromo: drawing(24, 24, [firstGlyph('arrowRight', 'NEUTRAL_BLUE_900', [4, 4, 16, 16])]),
  otherwise: drawing(8, 12, [firstGlyph('caretRight', tint('GREEN_300'))]),
});
export const IconDownSettingPage = makeIcon(12, 6, [firstGlyph('caretDown', 'GREEN_500')]);
/**
 * The box is centred: 1.5 + 12 + 1.5 = 15 across and 3 + 8 + 3 = 14 down.
 */
export const IconArrowTop = makeIcon(15, 14, [
  firstGlyph('caretUp', tint('GOLD_300'), [1.5, 3, 12, 8]),
]);
export const IconDoubleArrow = makeIcon(20, 20, [
  line('M4.5 4.5l5.5 5.5l-5.5 5.5M10.5 4.5l5.5 5.5l-5.5 5.5', 1.5, '#5AA564'),
]);

/**
 * A radius of 16.5 plus half the stroke, 0.5, reaches 17, exactly the edge of the 34 unit canvas;
 * a larger radius or stroke would be clipped. Ring and chevron share one tint, so they change
 * colour together.
 */
const ring = (chevron: string) => [
  disc(17, 17, 16.5, 'none', { stroke: tint('WHITE', 'absent'), strokeWidth: 1 }),
  line(chevron, 1.8, tint('WHITE', 'absent')),
];
export const IconNext = makeIcon(34, 34, ring('M14.5 11l6 6l-6 6'), { ...FIXED, viewBox: 'none' });
/**
 * Mirror of `IconNext` about x = 17: the chevron starts at 19.5 instead of 14.5, and its tip lies
 * at 13.5 instead of 20.5. Change both together.
 */
export const IconPrev = makeIcon(34, 34, ring('M19.5 11l-6 6l6 6'), { ...FIXED, viewBox: 'none' });
/**
 * The shaft ends at (8, 4.2), which is also the tip of the arrowhead, so the two parts of the path
 * must move together.
 */
export const IconReset = makeIcon(
  9.229,
  13.474,
  [line('M1 12.2V7.6Q1 4.2 4.4 4.2H8M5 1.2L8 4.2L5 7.2', 1.5, tint('NEUTRAL_BLUE_950', 'absent'))],
  { ...FIXED, viewBox: 'none' },
);
export const IconReload = makeIcon(24, 25, [
  firstGlyph('arrowsCycleBack', tint('WHITE', 'nullish'), [2, 2.5, 20, 20]),
]);

// Marks

export const IconHelp = makeVariants({
  isFullBackground: drawing(24, 24, [
    firstGlyph('questionDisc', tint('BLACK', 'nullish', 'fill'), [2, 2, 20, 20]),
  ]),
  otherwise: drawing(20, 20, [
    firstGlyph('questionRing', tint('NEUTRAL_BLUE_900', 'nullish', 'fill')),
  ]),
});
export const IconCircleQuestionProfile = makeVariants({
  isFullContent: drawing(20, 20, [firstGlyph('questionDisc', 'GREEN_500', [0, 0, 19.5, 19.5])]),
  otherwise: drawing(14, 14, [
    firstGlyph('questionRing', tint('GREEN_400'), [0.35, 0.35, 13.3, 13.3]),
  ]),
});
export const IconSupportMyProfile = makeIcon(
  16,
  16,
  [firstGlyph('questionDisc', 'NEUTRAL_BLUE_200')],
  {
    viewBox: 'fixed',
  },
);
/**
 * Passing undefined keeps the default paint while still reaching the third parameter, the box.
 * Null would not bring the default back.
 */
export const IconCircleEditMyNameProfile = makeIcon(14, 14, [
  firstGlyph('alertRing', undefined, [0.35, 0.35, 13.3, 13.3]),
]);
export const IconAlert = makeIcon(20, 20, [firstGlyph('alertRing', undefined, [1, 1, 18, 18])]);
export const IconCircleLegalProduction = makeIcon(24, 25, [
  firstGlyph('alertRingThin', undefined, [2, 2.5, 20, 20]),
]);
export const IconWarning = makeIcon(25, 25, [
  firstGlyph('alertTriangle', tint('NEUTRAL_BLUE_900', 'absent'), [2, 2, 21, 21]),
]);
export const IconInfo = makeVariants({
  iconFullBg: drawing(14, 14, [firstGlyph('infoDisc', tint('GREEN_300'))]),
  iconAlpha: drawing(14, 15, [firstGlyph('infoDiscBold', 'GREEN_500')]),
  otherwise: drawing(11, 11, [firstGlyph('infoRing')]),
});
export const IconCheck = makeIcon(42, 43, [
  firstGlyph('check', tint('WHITE', 'absent'), [11, 11.5, 20, 20]),
]);
/**
 * Shares the 42 by 43 canvas of `IconCheck`, so the two can trade places without moving the
 * layout. Its box is smaller, 16 against 20, and still centred: 13 + 16 + 13 = 42.
 */
export const IconClose = makeIcon(42, 43, [
  firstGlyph('cross', tint('NEUTRAL_BLUE_700', 'absent'), [13, 13.5, 16, 16]),
]);
export const IconCheckMyProfile = makeIcon(13, 10, [firstGlyph('check', tint('WHITE'))]);
export const IconCheckCircle = makeIcon(17, 16, [
  firstGlyph('checkDisc', tint('SUCCESS_600'), [0.5, 0, 16, 16]),
]);
export const IconCloseMyProfile = makeVariants({
  iconElitePlus: drawing(24, 24, [firstGlyph('crossBlunt', 'CRIMSON_700', [6, 6, 12, 12])], FIXED),
  otherwise: drawing(12, 12, [firstGlyph('crossBlunt', 'CRIMSON_400')], FIXED),
});
export const IconPlus = makeIcon(16, 17, [firstGlyph('plus', tint('GREEN_400'))]);
/**
 * In the second drawing the disc precedes the cross because later SVG shapes cover earlier ones.
 * Both are centred on (12, 12.5): the cross box starts at (8, 8.5) and is 8 wide and high.
 */
export const IconDelete = makeVariants({
  iconOutline: drawing(20, 21, [firstGlyph('crossRing', 'NEUTRAL_BLUE_900')], OWN_SIZE),
  otherwise: drawing(
    24,
    25,
    [disc(12, 12.5, 10, 'CRIMSON_400'), firstGlyph('cross', 'WHITE', [8, 8.5, 8, 8])],
    { ...OWN_SIZE, viewBox: 'none' },
  ),
});
