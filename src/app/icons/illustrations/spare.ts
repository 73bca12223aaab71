/*
 * Builds larger pictures, from speech bubbles and balloons to whole scenes, out of shapes listed
 * back to front. Two helpers return lists to spread into a drawing: one puts a sign on a bubble,
 * the other makes a balloon with its knot and shine. The options differ by picture: some are built
 * with UNSCALED, some with FIXED and others with none, so check the last argument before copying
 * an entry.
 */
import { makeIcon } from '../engine';
import { FIXED } from '../options';
import { glyph } from '../all-outlines';
import { cutOut, disc, ellipse, fade, line, path, rect, type Shape } from '../shapes';

// Pictures that no screen shows at the moment.

const UNSCALED = { viewBox: 'none' } as const;

/**
 * The rounded rectangle fills the lower left quarter of the ellipse, which turns that side into
 * the bubble's corner. The first two shapes are the same outline, faint and moved about 10 left
 * and 5 up, as an echo behind it. The sign goes last to lie on top.
 */
const bubbles = (...sign: Shape[]) => [
  ellipse(66, 64.5, 66, 64.5, 'SUCCESS_300', { opacity: 0.16 }),
  path('M0 63A4 4 0 0 1 4 59H67V129H4A4 4 0 0 1 0 125z', 'SUCCESS_300', { opacity: 0.16 }),
  ellipse(76, 70, 66, 64, 'SUCCESS_300'),
  rect([10, 65, 67, 69], 4, 'SUCCESS_300'),
  ...sign,
];
/**
 * Seal and check share the ellipse's centre, 76, 70. The check has the bubble's own colour, so it
 * looks cut out of the seal.
 */
export const IconVerifyPhoneSuccess = makeIcon(
  142,
  134,
  bubbles(
    glyph('seal', 'WHITE', [40.5, 34.5, 71, 71]),
    glyph('check', 'SUCCESS_300', [62.5, 58, 27, 24]),
  ),
  UNSCALED,
);
/**
 * The globe's box is centred on the disc, at 75.5, 72 (37.5 + 38 and 34 + 38).
 */
export const IconGlobal = makeIcon(
  142,
  134,
  bubbles(disc(75.5, 72, 36, '#96d1aa'), glyph('globe', 'WHITE', [37.5, 34, 76, 76])),
  UNSCALED,
);

/**
 * The body is 1.2 times as high as it is wide, and the knot starts at 1.15 radii to tuck in under
 * its edge. For y = 23 and radius 9 the body ends at 33.8 and the knot begins at 33.35.
 */
const balloon = (x: number, y: number, radius: number, knot: string, shine: Shape) => [
  ellipse(x, y, radius, radius * 1.2, 'WHITE'),
  path(`M${x} ${y + radius * 1.15}l2.5 4.5h-5z`, knot),
  shine,
];
/**
 * The strings come before the balloons, whose knots cover their upper ends. The map makes the
 * first balloon slightly see-through by setting the opacity of each shape. It would replace an
 * opacity a shape already has, such as the 0.163 on the second balloon's shine.
 */
export const IconBalloon = makeIcon(
  80,
  80,
  [
    disc(40, 40, 40, '#37CF5E'),
    line('M56 36Q44 56 20 72', 2, '#2f2e41'),
    line('M30 52Q28 62 16 73M47 57Q40 66 22 75', 1, '#2f2e41'),
    ...balloon(56, 23, 9, '#6c63ff', ellipse(59, 19, 2, 3.5, '#eef9f2')).map((shape) => ({
      ...shape,
      opacity: 0.9,
    })),
    ...balloon(30, 35, 13, '#2f2e41', ellipse(26, 30, 4, 6, '#9adbb0', { opacity: 0.163 })),
    ...balloon(47, 41, 12.5, '#2f2e41', ellipse(51, 35, 3, 5, '#eef9f2')),
  ],
  UNSCALED,
);

export const IconReferral = makeIcon(
  168,
  168,
  [disc(73.9, 64.9, 40, 'SUCCESS_300'), glyph('userHeart', 'WHITE', [52, 42, 46, 44])],
  UNSCALED,
);
/**
 * The sign's centre, 32.25, 47.873, is that of the rounded square.
 */
export const SuccessBlockPhone = makeIcon(82, 80, [
  rect([0.25, 15.8726, 64, 64], 16, 'GOLD_050'),
  glyph('prohibitDown', 'GOLD_300', [22.25, 37.873, 20, 20]),
]);
/**
 * Each x is the axis of one candle: the flame starts at its tip and swells to 3.2 on both sides,
 * so for 10 it spans 6.8 to 13.2. The candles end at 22, where the 2 wide stroke of the cake's top
 * edge begins.
 */
export const IconConvert1 = makeIcon(49, 48, [
  ...[10, 24.5, 39].map((x) =>
    line(
      `M${x} 1C${x + 2} 3.5 ${x + 3.2} 5.3 ${x + 3.2} 7.4a3.2 3.2 0 0 1 -6.4 0C${x - 3.2} 5.3 ${x - 2} 3.5 ${x} 1zM${x - 2.2} 22V14H${x + 2.2}V22`,
      2,
      'NEUTRAL_BLUE_900',
    ),
  ),
  line(
    'M1 28Q1 23 6 23H43Q48 23 48 28V43Q48 47 44 47H5Q1 47 1 43zM1 32Q4.9 38 8.8 32Q12.7 38 16.6 32Q20.5 38 24.5 32Q28.4 38 32.3 32Q36.2 38 40.1 32Q44 38 48 32',
    2,
    'NEUTRAL_BLUE_900',
  ),
]);
export const IconConvert2 = makeIcon(49, 40, [glyph('raisedHands', 'NEUTRAL_BLUE_900')]);

/**
 * The stairs climb in steps of 29 both ways, from 30.4, 83 to 117.4, 170. Their path repeats the
 * arch's lower left rounding of 8.9, without which green would stick out at that corner.
 */
export const IconCongratulation = makeIcon(188, 170, [
  path(
    'M30.4 58A58 58 0 0 1 146.4 58V161.1A8.9 8.9 0 0 1 137.5 170H39.3A8.9 8.9 0 0 1 30.4 161.1z',
    'NEUTRAL_BLUE_900',
  ),
  path('M30.4 83H59.4V112H88.4V141H117.4V170H39.3A8.9 8.9 0 0 1 30.4 161.1z', 'GREEN_400'),
  glyph('sparkle', 'GRENADE_300', [52, 38, 17, 16]),
  glyph('sparkle', 'SAPPHIRE_500', [104, 74, 16, 16]),
  glyph('sparkle', 'GOLD_300', [0, 0, 22, 26]),
  glyph('sparkle', 'SEA_400', [156, 22, 26, 26]),
  glyph('sparkle', 'NEUTRAL_BLUE_900', [4, 96, 17, 16]),
  glyph('sparkle', 'GREEN_400', [167, 145, 21, 25]),
]);
/**
 * The first tool is drawn twice, and the blue copy moved by 4, 2 has to come first to show as its
 * shadow. The second tool's shaft runs down to 144, under the handle that starts at 142.6, which
 * hides the joint.
 */
export const IconUnsubFail = makeIcon(228, 236, [
  disc(114, 122.2, 113.65, fade('SEA_100', 1, 'SEA_050')),
  path('M46 0V26L60 34L74 26V0A34 34 0 0 1 80 62L88 216H32L40 62A34 34 0 0 1 46 0z', '#8BC0DA', {
    transform: 'translate(4 2)',
  }),
  path(
    'M46 0V26L60 34L74 26V0A34 34 0 0 1 80 62L88 216Q60 236 32 208L40 62A34 34 0 0 1 46 0z',
    '#EAECEF',
  ),
  path('M40 62Q60 74 80 62L80.5 70Q60 82 39.5 70z', '#CCCBCB'),
  rect([55, 88, 10, 110], 5, '#CCCBCB'),
  path('M150 24L158 14H168L176 24V54H150z', '#EAECEF'),
  path('M150 54H176L170 66H156z', '#CCCBCB'),
  rect([156, 64, 14, 80], 0, '#EAECEF'),
  path(
    'M148 142.6H178Q184 142.6 184 150L182 160L190 200Q172 222 152 226Q138 222 138 200L144 160L142 150Q142 142.6 148 142.6z',
    'GOLD_300',
  ),
  rect([144, 160, 38, 7], 2, 'GOLD_600'),
  rect([152, 180, 5, 34], 2.5, 'GOLD_600'),
  rect([168, 180, 5, 30], 2.5, 'GOLD_600'),
]);
export const BgIconWelcomeScreen = makeIcon(201, 200, [
  disc(100.5, 100, 100, fade('GREEN_400', 0.12)),
]);

/**
 * The joined string is a single path of six separate strokes, 7 apart, because each M lifts the
 * pen. In the portrait the hair follows the face to lie over it.
 */
export const IconLimitProfiles = makeIcon(
  144,
  130,
  [
    rect([51.3, 16, 60.7, 80], 5.5, 'SUCCESS_300'),
    path('M32 43.6H38V82H70.6V87.7H34Q32 87.7 32 85.7z', '#1DA54B'),
    rect([37.5, 38.1, 35.9, 44.1], 0, 'WHITE', { stroke: '#23CF5D', strokeWidth: 2 }),
    path('M42 81V74Q44 67 55.5 67Q67 67 69 74V81z', 'BLACK'),
    rect([51.5, 62, 8, 9], 2, '#E9E9E9'),
    ellipse(55.5, 55.5, 7.5, 9, '#E9E9E9'),
    path('M47 55Q46 44 55.5 44Q65 44 64 55Q60 51 55.5 51Q51 51 47 55z', 'BLACK'),
    path('M95.4 16H103.7V29.8L99.55 26L95.4 29.8z', 'WHITE'),
    line('M58 24H76M58 30H70', 2, 'WHITE'),
    line([42, 49, 56, 63, 70, 77].map((y) => `M81 ${y}H105`).join(''), 2, 'WHITE'),
  ],
  FIXED,
);
export const IconReportAbuse = makeIcon(
  142,
  130,
  [disc(71, 55, 40, 'SUCCESS_300'), glyph('flagPole', 'WHITE', [53, 35, 36, 40])],
  FIXED,
);
/**
 * Each bar is 6 shorter at both ends than the one above, so all stay centred on x = 71.
 */
export const IconFilterModal = makeIcon(
  142,
  130,
  [disc(71, 55, 39.95, 'SUCCESS_300'), line('M53 47H89M59 60H83M65 73H77', 6, 'WHITE')],
  FIXED,
);

/** A woman at rest in an armchair with a tablet and a cup, social signs above her. */
export const TrackingImg = makeIcon(315, 206, [
  line('M10 198H305', 2, '#E1DDE7'),
  // Floor lamp and side table
  line('M262 198V62', 3, '#5C407B'),
  path('M246 40H278L288 66H236z', '#F36B80'),
  path('M236 66H288L296 120H228z', '#FFB3C5', { opacity: 0.25 }),
  path('M250 196H274L270 200H254z', '#472A6A'),
  rect([218, 146, 58, 5], 2, '#8B5DD0'),
  line('M226 151L222 197M268 151L272 197', 3, '#8B5DD0'),
  rect([226, 138, 34, 7], 1, '#31DAE7'),
  rect([230, 131, 28, 7], 1, '#FFA700'),
  // Armchair and footstool
  path('M150 92Q150 80 164 80H194Q208 80 208 94V178H150z', '#E4C4FF'),
  rect([136, 132, 22, 50], 10, '#8B5DD0'),
  rect([196, 126, 22, 56], 10, '#8B5DD0'),
  rect([140, 152, 74, 30], 8, '#8B5DD0'),
  line('M148 182V196M206 182V196', 4, '#472A6A'),
  rect([46, 158, 50, 22], 9, '#E4C4FF'),
  line('M54 180V196M88 180V196', 4, '#472A6A'),
  // The woman
  path('M162 84Q158 58 178 56Q198 56 196 84Q202 102 190 106H168Q156 102 162 84z', '#472A6A'),
  ellipse(178, 80, 11, 14, '#FFB3C5'),
  path('M168 72Q178 62 190 74Q188 60 178 60Q168 60 168 72z', '#472A6A'),
  path('M160 106Q178 96 196 106L200 152H156z', '#F36B80'),
  line('M172 150L122 146L70 152', 15, '#5C407B'),
  line('M70 152L58 150', 11, '#FFB3C5'),
  line('M164 114L146 132L128 128', 8, '#E25A74'),
  line('M194 114L208 126L216 116', 8, '#E25A74'),
  rect([108, 104, 26, 34], 3, '#184655', { transform: 'rotate(-16 121 121)' }),
  rect([111, 107, 20, 28], 1, '#F2F2F2', { transform: 'rotate(-16 121 121)' }),
  rect([212, 102, 14, 13], 3, 'WHITE', { stroke: '#AFAFAF', strokeWidth: 1 }),
  line('M216 98Q213 94 216 91M222 98Q219 94 222 91', 1.5, '#AFAFAF'),
  // What floats above her
  glyph('thumbsUpFill', '#31DAE7', [34, 60, 26, 26]),
  glyph('cameraFill', '#F36B80', [70, 28, 26, 24]),
  cutOut(disc(122, 42, 13, '#FFA700'), path('M118 35L130 42L118 49z', '#FFA700')),
  glyph('faceWink', '#FFA700', [86, 74, 20, 20]),
  glyph('starBlunt', '#EA94AD', [146, 14, 20, 20]),
  line('M20 36q5 -6 10 0t10 0t10 0M200 24q5 -6 10 0t10 0t10 0', 2, '#EFEFEF'),
]);
