/*
 * Loops a picture in which a hand taps a heart over a photo, the photo slides away to show a
 * written answer, and the hand taps again. Heart, hand and cards run on one cycle of 8300 ms, so a
 * change to one list of times must be matched in the others. The cards move inside a clipping
 * frame, while the heart and the hand lie outside it and stay in place.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Centered } from '@/app/components/containers';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconHandOneFinger } from '@/app/icons/calls';
import IconHeart from '@/app/icons/IconHeart';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { cycleOf, moveX, rotate, scale } from './cycle';
import { cardStyle, ProfilePhotoCard } from './ProfilePhotoCard';
import { scaleFor } from './scale';

/**
 * Used both as the space between the cards and in the slide's distance; the two must agree for the
 * answer to land flush in the frame.
 */
const GAP = 4;
/**
 * Rest angle and the target of each return, so the end of the cycle meets its start without a
 * jump.
 */
const HAND_REST_DEG = -30;

const loop = cycleOf({ length: 8300, delay: 2900 });

/** One tap on the photo, one on the answer. */
// prettier-ignore
const onTaps = (size: number) =>
  loop(scale, 1, [[400, 550, size], [1350, 1500, 1], [4300, 4450, size], [5250, 5400, 1]]);

const heartScale = onTaps(1.25);
const handScale = onTaps(0.85);
/**
 * The first turn comes after the tap is over, at 1500; the second goes the other way and runs
 * together with the tap at 4300.
 */
const handRotate = loop(rotate, HAND_REST_DEG, [
  [1500, 1850, 35],
  [2250, 2600, HAND_REST_DEG],
  [4300, 4450, -35],
  [5250, 5400, HAND_REST_DEG],
]);

/** A hand gives its heart to a photo, then to the answer behind it. */
export function TapReactionOnPhoto({ screenWidth }: { screenWidth: number }) {
  const { getDico } = useDictionary();
  const scaled = scaleFor(screenWidth);
  const card = { width: scaled(260), height: scaled(240) };
  const heart = { left: scaled(184), top: scaled(164), width: scaled(52), height: scaled(52) };
  // At full size the slide is -(260 + 4) = -264, and it ends at 3900, before the second tap. The
  // way back takes one millisecond, so the photo reappears at once instead of sliding in.
  const slideX = loop(moveX, 0, [
    [3400, 3900, -(card.width + GAP), 'ease-in-out'],
    [6800, 6801, 0],
  ]);
  return (
    <View style={{ width: card.width, height: scaled(256) }}>
      <View style={[styles.viewport, card]}>
        <Animated.View style={[styles.cards, slideX]}>
          <ProfilePhotoCard {...card} />
          <View style={[cardStyle, styles.answer, card]}>
            <PrimaryText color={STYLES.NEUTRAL_BLUE_800} lineHeight={16} size={12}>
              {getDico('tutor_like_super_like_icebreaker_question')}
            </PrimaryText>
            <PrimaryText fontFamily={STYLES.FONT_RECIFEDISPLAY_SB} lineHeight={21}>
              {getDico('tutor_like_super_like_icebreaker_answer')}
            </PrimaryText>
          </View>
        </Animated.View>
      </View>
      <Centered style={[styles.like, heart]}>
        <Animated.View style={heartScale} testID="tour-heart">
          {/* The full one stays white in the dark theme, like those on the profiles. */}
          <IconHeart color={LIGHT_COLORS.WHITE} height={scaled(28)} isFull width={scaled(27)} />
        </Animated.View>
      </Centered>
      <Animated.View style={[styles.hand, handRotate]}>
        <Animated.View style={handScale}>
          <IconHandOneFinger color={STYLES.SUCCESS_700} />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * The heart's radius of 26 is half its full size of 52, which makes it a circle.
 */
const styles = StyleSheet.create({
  viewport: { overflow: 'hidden', borderRadius: SPACING.SPACE_16 },
  cards: { flexDirection: 'row', gap: GAP },
  answer: {
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    padding: SPACING.SPACE_24,
    backgroundColor: STYLES.WHITE,
  },
  like: { position: 'absolute', borderRadius: 26, backgroundColor: STYLES.SUCCESS_500 },
  hand: { position: 'absolute', right: 7, bottom: 16 },
});
