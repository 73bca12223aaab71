/*
 * Loops a picture of a hand that presses the send button, slides left, presses the star and goes
 * back. Its motions come from one cycle of 6200 ms, so the times in the separate move lists can be
 * read against each other. Motions that need no screen size are built once, outside the component;
 * the sideways one depends on the width and is built inside it.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { IconHandOneFinger } from '@/app/icons/calls';
import { SPACING, STYLES } from '@/app/theme';

import { buttons, SendFace, SuperLikeFace } from '../send/button-faces';
import { cycleOf, fade, moveX, moveY, scale, type Move } from './cycle';
import { ProfilePhotoCard } from './ProfilePhotoCard';
import { scaleFor } from './scale';

const loop = cycleOf({ length: 6200, delay: 800 });

/** When the hand presses "send", and when the star. */
const [ON_SEND, ON_STAR] = [700, 3100];

/**
 * Gives two moves that share their middle time. From 700 with a time of 300 they run 700–1000 and
 * 1000–1300.
 */
const thereAndBack = (start: number, time: number, there: number, back: number): Move[] => [
  [start, start + time, there],
  [start + time, start + 2 * time, back],
];
const presses = (pressed: number, released: number) =>
  [ON_SEND, ON_STAR].flatMap((start) => thereAndBack(start, 300, pressed, released));
/**
 * The 600 is both halves of a press, 2 × 300, so a button swells just as the hand lets go:
 * 1300–1650 for send, then back by 2000.
 */
const popAfter = (press: number) => loop(scale, 1, thereAndBack(press + 600, 350, 1.08, 1));

const sendScale = popAfter(ON_SEND);
const starScale = popAfter(ON_STAR);
const handScale = loop(scale, 1, presses(0.85, 1));
/**
 * Moves must stand in order of time, since each starts from the target of the one before it.
 */
const handY = loop(moveY, 20, [
  [0, 400, 0, 'ease-out'],
  ...presses(-6, 0),
  [4900, 5400, 20, 'ease-in-out'],
]);
const handPressed = loop(fade, 0, [
  [700, 1000, 1],
  [4900, 5400, 0],
]);

/** A hand sends a like, then a super like. */
export function SendInvitationDemo({ screenWidth }: { screenWidth: number }) {
  const scaled = scaleFor(screenWidth);
  // The slide ends at 2800, before the star is pressed at 3100. On a screen of 320 points it is
  // -150 instead of -176.
  const handX = loop(moveX, 0, [
    [2300, 2800, scaled(-176), 'ease-in-out'],
    [4900, 5400, 0, 'ease-in-out'],
  ]);
  // Sideways move, lift and press each set the transform, and on one view the last would replace
  // the others, so each has its own nested view.
  return (
    <View style={styles.column}>
      <ProfilePhotoCard focusOffsetY={20} height={scaled(167)} width={scaled(295)} zoom={1.3} />
      <View style={[buttons.row, { height: scaled(66) }]}>
        <Animated.View style={[buttons.superLike, { width: scaled(66) }, starScale]}>
          <SuperLikeFace size={scaled(80)} />
        </Animated.View>
        <Animated.View style={[buttons.send, sendScale]}>
          <SendFace />
        </Animated.View>
      </View>
      <Animated.View style={[styles.hand, { left: scaled(214) }, handX]} testID="tour-hand">
        <Animated.View style={handY}>
          <Animated.View style={handScale}>
            <View style={styles.tilted}>
              <IconHandOneFinger />
              <Animated.View style={[StyleSheet.absoluteFill, handPressed]}>
                <IconHandOneFinger color={STYLES.SUCCESS_700} />
              </Animated.View>
            </View>
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SPACING.SPACE_16 },
  hand: { position: 'absolute', bottom: -19 },
  tilted: { transform: [{ rotate: '-60deg' }] },
});
