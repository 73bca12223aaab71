/*
 * Draws the signs around messages, from writing and sending them to reporting, blocking and
 * inviting. Each icon is a fixed list of shapes, and where there are several drawings
 * `makeVariants` takes the first whose flag is set, else `otherwise`. With `viewBox: 'none'` the
 * shapes keep their size even if the canvas is made larger. Options written after a spread
 * `OWN_SIZE` replace the entries of the same name in it.
 */
import { drawing, makeIcon, makeVariants } from './engine';
import { OWN_SIZE } from './options';
import { glyph } from './all-outlines';
import { disc, rect, tint } from './shapes';

// Writing a message

export const IconSend = makeIcon(20, 20, [glyph('paperPlane', tint('WHITE'), [1, 1, 18, 18])]);
export const IconSendEmail = makeIcon(24, 24, [glyph('paperPlaneFill', 'WHITE', [2, 2, 20, 20])], {
  viewBox: 'none',
});
export const IconMic = makeIcon(16, 20, [glyph('microphone')], { viewBox: 'none' });
export const IconGif = makeIcon(20, 16, [glyph('gifFrame')], { viewBox: 'none' });
/**
 * Paints nothing until the caller gives a colour.
 */
export const IconGifBox = makeIcon(20, 17, [glyph('gifBox', tint('none'))], { viewBox: 'none' });
export const IconPaste = makeIcon(24, 24, [glyph('sheets', 'GREEN_400', [2, 2, 20, 20])], {
  viewBox: 'none',
});
export const IconSave = makeIcon(20, 20, [glyph('floppy', tint('GREEN_400'), [1, 1, 18, 18])], {
  viewBox: 'none',
});

// Messages that can't be shown

export const IconGifDeleted = makeIcon(48, 48, [
  rect([0, 0, 48, 48], 4, 'GREEN_100'),
  glyph('gifBoxNotched', tint('NEUTRAL_BLUE_900', 'absent'), [5, 9, 36, 30]),
  glyph('alertTriangleFill', 'white', [29.5, 26.5, 14, 13]),
]);
export const IconLightning = makeIcon(
  16,
  16,
  [glyph('lightning', 'NEUTRAL_BLUE_900', [1.5, 0.5, 13, 15])],
  { viewBox: 'none' },
);
/**
 * The colour is read from `fillColor`, so a `color` has no effect; an empty `fillColor` leaves the
 * lock white.
 */
export const IconBlockWhite = makeIcon(
  16,
  20,
  [glyph('lockDotOutline', tint('WHITE', 'empty', 'fillColor'))],
  { viewBox: 'none' },
);

// Options of a conversation, a profile or an invitation

export const IconDiscuss = makeVariants({
  isNotification: drawing(13, 13, [glyph('bubbleTextFill', 'NEUTRAL_BLUE_900')], {
    ...OWN_SIZE,
    takes: ['width', 'height', 'style'],
  }),
  otherwise: drawing(14, 14, [glyph('bubbleText')], {
    ...OWN_SIZE,
    takes: ['width', 'height', 'style'],
  }),
});
export const IconMessageFill = makeIcon(14, 14, [glyph('bubbleTextFill', 'WHITE')], {
  viewBox: 'none',
});
/**
 * `right` wins over `fullContent` when both are set. The boxes of the other two drawings leave
 * equal margins, as in 1.25 + 13.5 + 1.25 = 16, while `right` keeps its spare unit of height below
 * the sign.
 */
export const IconBan = makeVariants({
  right: drawing(16, 17, [glyph('prohibitUp', 'NEUTRAL_BLUE_900', [0, 0, 16, 16])], OWN_SIZE),
  fullContent: drawing(
    16,
    16,
    [glyph('prohibitSolid', undefined, [1.25, 1.25, 13.5, 13.5])],
    OWN_SIZE,
  ),
  otherwise: drawing(
    14,
    14,
    [glyph('prohibitDown', undefined, [0.335, 0.335, 13.33, 13.33])],
    OWN_SIZE,
  ),
});
/**
 * The sign stays a square of 36 in the middle: margins of 3 at the sides and 3.5 above and below.
 */
export const IconProhibit = makeIcon(
  42,
  43,
  [glyph('prohibitSolid', 'NEUTRAL_BLUE_900', [3, 3.5, 36, 36])],
  { viewBox: 'none' },
);
export const IconReport = makeIcon(24, 24, [glyph('flagPole', tint('SEA_200'))], {
  viewBox: 'none',
});
/**
 * The two drawings differ in outline, colour and canvas, so a caller that switches the flag also
 * changes the space the icon takes up.
 */
export const IconMapFlag = makeVariants({
  iconOutline: drawing(32, 33, [glyph('flag', 'NEUTRAL_BLUE_900', [8, 8.5, 16, 16])], {
    ...OWN_SIZE,
    takes: ['width', 'height', 'style'],
  }),
  otherwise: drawing(24, 25, [glyph('pennant', '#FBAC75', [3, 2.5, 18, 20])], {
    ...OWN_SIZE,
    viewBox: 'none',
  }),
});
export const IconTrashFill2 = makeIcon(18, 20, [glyph('trashFill2', tint('WHITE'))], {
  viewBox: 'none',
});
/**
 * The opacity belongs to the bubble alone, so the lock over its upper right corner stays at full
 * strength. The lock's box ends at 12 + 8 = 20, the edge of the canvas.
 */
export const IconCommentLock = makeIcon(
  20,
  20,
  [
    glyph('bubbleOpen', tint('SUCCESS_300', 'absent'), undefined, { opacity: 0.5 }),
    glyph('lockKeyhole', tint('SUCCESS_300', 'absent'), [12, 0, 8, 9]),
  ],
  { takes: ['width', 'height'] },
);

// Invitations

export const IconHeartReact = makeIcon(117, 116, [
  disc(58.5, 58, 58, 'GREEN_400'),
  glyph('heart', 'WHITE', [30.5, 32, 56, 54]),
]);
/**
 * Both drawings have the same outline and size; only the flag changes the colour, since neither
 * name is wrapped in `tint`.
 */
export const IconHumanInvitation = makeVariants({
  hasInvite: drawing(16.18, 16.154, [glyph('userHeart', 'SUCCESS_300')], { viewBox: 'none' }),
  otherwise: drawing(16.18, 16.154, [glyph('userHeart', 'CRIMSON_300')], { viewBox: 'none' }),
});
export const IconInvitationBold = makeIcon(24, 24, [glyph('weddingRingsBold', tint('GOLD_300'))], {
  viewBox: 'none',
});
