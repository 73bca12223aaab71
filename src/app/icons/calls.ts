/*
 * Draws the signs of audio calls, a larger set for their guide, and the hands that teach gestures.
 * `glyph` fits an outline evenly into the box given with it, so the same handset can serve a
 * canvas of 24 and one of 50. A colour wrapped in `tint` gives way to the caller's, while a plain
 * name can't be changed from outside. The hands share one path, which `hand` strokes and a
 * transform turns into place where needed.
 */
import { LIGHT_STYLES } from '@/app/theme';

import { drawing, makeIcon, makeVariants } from './engine';
import { FIXED } from './options';
import { glyph } from './all-outlines';
import { line, tint, type Paint } from './shapes';

// One handset; what stands at its upper right tells the state of the call.

const GREY = tint('NEUTRAL_BLUE_400', 'absent');
/**
 * Null counts as a given colour here and paints `none`, so only leaving the colour out brings the
 * green.
 */
const GREEN = tint('#34C759', 'absent');

export const IconCall = makeIcon(24, 24, [glyph('handset', tint('WHITE'), [2.5, 2.5, 19, 19])], {
  viewBox: 'none',
});
export const IconCallWaiting = makeIcon(24, 24, [glyph('handsetBars', GREY, [2, 2, 20, 20])]);
export const IconCallBlock = makeIcon(24, 24, [
  glyph('handsetCross', 'NEUTRAL_BLUE_400', [2, 2, 20, 20]),
]);
export const IconCallDisconnect = makeIcon(
  24,
  24,
  [glyph('handsetDown', tint('WHITE'), [1.5, 5, 21, 14])],
  { viewBox: 'none' },
);
export const IconEndedCall = makeIcon(24, 24, [
  glyph('handsetDown', 'NEUTRAL_GREEN_800', [1.5, 5, 21, 14]),
]);
export const IconMissedCall = makeIcon(24, 24, [
  glyph('handsetOutlineCross', 'CRIMSON_500', [2, 2, 20, 20]),
]);
export const IconAcceptedCall = makeIcon(24, 24, [
  glyph('handsetOutlinePlus', 'NEUTRAL_BLUE_900', [2, 2, 20, 20]),
]);
/**
 * Takes the light palette's value itself, so it doesn't depend on what `STYLES` holds for the
 * name. The box starts at 2.5 because the canvas is 25 wide: 2.5 + 20 + 2.5.
 */
export const IconRecallAudio = makeIcon(25, 24, [
  glyph('handsetArcs', tint(LIGHT_STYLES.WHITE, 'absent'), [2.5, 2, 20, 20]),
]);
export const IconActiveDeactiveAudioCall = makeIcon(24, 24, [
  glyph('handsetArcs', 'NEUTRAL_BLUE_900', [2, 2, 20, 20]),
]);
/**
 * `endCall` wins when `received` is set too, because the flags are tried in the order written.
 */
export const IconEndCall = makeVariants({
  endCall: drawing(16, 16, [glyph('handsetCross', 'NEUTRAL_GREEN_900', [1, 1, 14, 14])], FIXED),
  received: drawing(16, 16, [glyph('handsetIn', 'NEUTRAL_GREEN_900', [1, 1, 14, 14])], FIXED),
  otherwise: drawing(16, 16, [glyph('handsetOut', 'NEUTRAL_GREEN_900', [1, 1, 14, 14])], FIXED),
});
export const IconSpeaker = makeIcon(
  24,
  24,
  [glyph('speaker', tint('NEUTRAL_BLUE_900'), [2, 3, 20, 18])],
  {
    viewBox: 'none',
  },
);

export const IconMicFill = makeIcon(
  24,
  24,
  [glyph('microphoneFill', tint('NEUTRAL_BLUE_900'), [4, 2, 16, 20])],
  {
    viewBox: 'none',
  },
);

// The guide to audio calls

export const IconCallGuide = makeIcon(50, 50, [glyph('handset', GREEN, [5, 5, 40, 40])]);
export const IconCallPendingGuide = makeIcon(50, 50, [glyph('handsetBars', GREY, [5, 5, 40, 40])]);
export const IconRecallOneGuide = makeIcon(50, 50, [glyph('handsetArc', GREEN, [5, 5, 40, 40])]);
export const IconRecallSecondGuide = makeIcon(50, 50, [
  glyph('handsetArcs', GREEN, [5, 5, 40, 40]),
]);

// Hands of the gesture tutorials; a caller's fill floods the outline.

const HAND_UP =
  'M11.5 31V7.2a4 4 0 0 1 8 0V21.5l8.3 2.2a6 6 0 0 1 4.4 6.5l-1.4 9.6a7 7 0 0 1-6.9 6H17.2a8 8 0 0 1-6.3-3.1L2.9 32.3a3.4 3.4 0 0 1 4.9-4.7z';
/** Hollow only as long as the caller gives the drawing no fill. */
const hand = (width: number, colour: Paint, transform?: string) =>
  line(HAND_UP, width, colour, { fill: undefined, transform });

/**
 * The path has no fill of its own and so inherits the root's, which is `none` until a caller sets
 * `fill`.
 */
export const IconHandOneFinger = makeIcon(35, 49, [hand(4, tint('GRENADE_500'))], {
  viewBox: '0 0 34.361 48.3238',
});
/**
 * The rightmost step applies first: the hand turns about 0 0, then moves. The fingertip at about
 * 15.5 3.2 turns to 13.2 -8.7 and lands at 3.2 5, in the upper left.
 */
export const OneFinger = makeIcon(43, 40, [
  hand(4, tint('NEUTRAL_BLUE_900', 'absent'), 'translate(-10 13.7) rotate(-45)'),
]);
/**
 * Hand and arrow read the same `stroke` prop, so they change colour together; an empty one leaves
 * both white.
 */
export const SwipeDownGesture = makeIcon(59, 130, [
  hand(4, tint('WHITE', 'empty', 'stroke'), 'translate(6.4 93.6) scale(.96) rotate(-60)'),
  line('M6 96v14M3 107l3 3l3-3', 2, tint('WHITE', 'empty', 'stroke')),
]);
/**
 * The scale also thickens the line: 3.14 × 1.27 is about 4, the width of the hand in the other
 * drawing.
 */
export const SwipeUpGesture = makeVariants({
  onlyFinger: drawing(
    54,
    49,
    [hand(3.14, 'SUCCESS_500', 'translate(-13.3 16.4) scale(1.27) rotate(-45)')],
    FIXED,
  ),
  otherwise: drawing(
    64,
    64,
    [
      hand(4, 'SUCCESS_500', 'translate(9.7 35.5) rotate(-45)'),
      line('M9.93 17.656V4.537M7.119 7.348L9.93 4.537L12.741 7.348', 2, 'SUCCESS_500'),
    ],
    FIXED,
  ),
});
