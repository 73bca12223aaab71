/*
 * Assembles flat pictures from lists of shapes that run from back to front, so a later shape
 * covers an earlier one. Most of them reuse the two-part heart, which cuts its box at half the
 * width and takes a tone for either side. Coordinates are units of the canvas given first, and
 * every drawing gets the same size option.
 */
import { drawing, makeIcon, makeVariants } from '../engine';
import { square } from '../options';
import { glyph } from '../all-outlines';
import { disc, line, path, rect, type Box } from '../shapes';

// Small two-tone pictures beside the benefits of a subscription.

const BY_SIZE = { root: square };

/** Both halves of a heart, each in its own tone. */
const heart = ([x, y, width, height]: Box, left = '#FFC499', right = 'CIDER_500') => [
  glyph('heartLeft', left, [x, y, width / 2, height]),
  glyph('heartRight', right, [x + width / 2, y, width / 2, height]),
];

/**
 * The two figures meet at x = 16 (3 + 13), so their halves have to move together. Only the left
 * tone varies between the variants.
 */
const lovers = (leftHalf: string) => [
  glyph('userLeft', leftHalf, [3, 9, 13, 28]),
  glyph('userRight', 'GREEN_600', [16, 9, 13, 28]),
  ...heart([24, 4, 14, 12.5]),
  ...heart([32.5, 17.5, 6, 5.4]),
];
export const IconPeopleInLove = makeVariants({
  isMale: drawing(41, 40, lovers('GREEN_500'), BY_SIZE),
  otherwise: drawing(41, 40, lovers('#9ABF80'), BY_SIZE),
});

/**
 * The handle comes first because it starts about 13.4 from the lens centre, inside the radius of
 * 14, where the rim hides its end. The 10.8 disc then leaves a rim 3.2 wide.
 */
export const IconSearchLove = makeIcon(
  41,
  40,
  [
    line('M27 26.5L36 35.5', 5, 'NEUTRAL_BLUE_900'),
    disc(17.5, 17, 14, 'GREEN_600'),
    path('M17.5 3a14 14 0 0 0 0 28z', 'GREEN_500'),
    disc(17.5, 17, 10.8, 'SEA_200'),
    ...heart([10.5, 11.2, 14, 12.5]),
  ],
  BY_SIZE,
);

export const IconLoveChat = makeIcon(
  41,
  40,
  [
    rect([14, 3, 25, 19], 5, 'SEA_200'),
    path('M30 21H37L36.5 27z', 'SEA_200'),
    rect([2, 10, 26, 20], 5, '#448D75'),
    path('M5 29H13L5.5 36z', '#448D75'),
    line('M7.5 16H22', 2, 'GREEN_600'),
    line('M7.5 21H16', 2, '#3F5006'),
    ...heart([19, 19, 19, 17]),
  ],
  BY_SIZE,
);

/**
 * The plus is two paths that meet at x = 30.5, toned like the default heart. Its arms are 5 thick
 * around y = 28.
 */
export const IconLovePlus = makeIcon(
  40,
  40,
  [
    ...heart([2, 4, 31, 28], 'GREEN_300', 'GREEN_600'),
    path(
      'M28 20.5a2.5 2.5 0 0 1 2.5 -2.5V38a2.5 2.5 0 0 1 -2.5 -2.5V30.5H23a2.5 2.5 0 0 1 0 -5H28z',
      '#FFC499',
    ),
    path(
      'M30.5 18a2.5 2.5 0 0 1 2.5 2.5V25.5H38a2.5 2.5 0 0 1 0 5H33V35.5a2.5 2.5 0 0 1 -2.5 2.5z',
      'CIDER_500',
    ),
  ],
  BY_SIZE,
);

export const IconLoveMobile = makeIcon(
  41,
  40,
  [
    rect([3, 3, 26, 34], 4, 'NEUTRAL_GREEN_800'),
    rect([5.5, 6, 21, 28], 2, '#B0D4B4'),
    rect([8, 9.5, 15, 9], 3, 'GREEN_600'),
    path('M9.5 17.5H14L9.5 21.5z', 'GREEN_600'),
    line('M11 12.8H20', 1.2, 'GREEN_300'),
    line('M11 15.5H17', 1.2, '#768769'),
    rect([19.5, 12, 18.5, 26], 3.5, 'NEUTRAL_BLUE_900'),
    rect([21.3, 15, 15, 20], 1.5, 'GREEN_500'),
    ...heart([23.8, 20, 10, 9], '#FFC499', '#FF9040'),
    disc(28.8, 36.5, 0.7, 'CIDER_500'),
  ],
  BY_SIZE,
);

/**
 * The bridge runs from 18.3 (13.5 + 4.8) to 22.7 (27.5 - 4.8), so it follows any change to the
 * lenses.
 */
export const IconIncognitoPayment = makeIcon(
  41,
  40,
  [
    disc(20.5, 20, 20, 'GREEN_600', { opacity: 0.1 }),
    path('M12 18L14.3 7.5Q14.8 5.5 17 5.5H24Q26.2 5.5 26.7 7.5L29 18z', '#448D75'),
    line('M6.5 19.5Q20.5 16 34.5 19.5', 3, '#448D75'),
    disc(13.5, 28.5, 4.8, 'none', { stroke: '#FF9040', strokeWidth: 2.6 }),
    disc(27.5, 28.5, 4.8, 'none', { stroke: '#FF9040', strokeWidth: 2.6 }),
    line('M18.3 27.5Q20.5 25.8 22.7 27.5', 2.2, '#FF9040'),
  ],
  BY_SIZE,
);
