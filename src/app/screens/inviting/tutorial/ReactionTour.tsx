/*
 * Lays the slides side by side in one long row and moves that row under the screen. The carousel
 * hook supplies the index, the progress, the swipe gesture and the step to the next slide; the
 * index decides which demo is current and what a screen reader may reach, while the progress moves
 * the row and feeds the header. Sizes come from the room for the picture, which depends on how the
 * phone is held.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PrimaryText } from '@/app/components/text';
import { useCarousel } from '@/app/components/tour/use-carousel';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useIsFlat } from '@/app/hooks/use-is-flat';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import { MessageDemo } from './MessageDemo';
import { scaleFor } from './scale';
import { SendInvitationDemo } from './SendInvitationDemo';
import { TapReactionOnPhoto } from './TapReactionOnPhoto';
import { TourHeader } from './TourHeader';

/**
 * The order here is the order on screen, and the count follows from the length. A title is also
 * the React key, so no two slides may share one. Each Demo is given screenWidth and isCurrent.
 */
const SLIDES = [
  {
    title: 'tutor_like_super_like_title_1',
    subTitle: 'tutor_like_super_like_desc_1',
    Demo: TapReactionOnPhoto,
  },
  {
    title: 'tutor_like_super_like_title_2',
    subTitle: 'tutor_like_super_like_desc_2',
    Demo: MessageDemo,
  },
  {
    title: 'tutor_like_super_like_title_3',
    subTitle: 'tutor_like_super_like_desc_3',
    Demo: SendInvitationDemo,
  },
];

/** Teaches in three slides how to like, write and send. */
export function ReactionTour({ onDismiss }: ModalComponentProps<'reactionTour'>) {
  const { getDico } = useDictionary();
  const { top } = useSafeAreaInsets();
  const { width, height } = useScreenSize();
  // On a phone held flat the words stand beside the picture, which shrinks to the height.
  const isFlat = useIsFlat();
  // Held flat at a height of 400, the picture is scaled as if for a screen 300 wide; upright, the
  // full width counts.
  const pictureRoom = isFlat ? 0.75 * height : width;
  const scaled = scaleFor(pictureRoom);
  const { index, progress, swipe, next } = useCarousel(SLIDES.length, width);
  // Progress counts in slides: at 1 and a width of 390 the row stands at -390, at 0.5 halfway
  // there. Being an animated style, it follows the finger without a new render.
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: -progress.get() * width }] }));

  // All slides stay mounted, so those off screen are hidden from screen readers, and so are the
  // pictures, as the words tell the same step. Each page is a full screen wide whatever the
  // picture's size, or the shift would miss its place.
  return (
    <View style={[styles.layer, { paddingTop: SPACING.SPACE_32 + top }]}>
      <TourHeader
        count={SLIDES.length}
        isLast={index === SLIDES.length - 1}
        onClose={() => onDismiss()}
        onNext={next}
        progress={progress}
      />
      <GestureDetector gesture={swipe}>
        <Animated.View style={[styles.pages, { width: SLIDES.length * width }, shift]}>
          {SLIDES.map(({ title, subTitle, Demo }, page) => (
            <View
              key={title}
              aria-hidden={page !== index}
              style={[
                styles.page,
                isFlat && styles.flat,
                { width, paddingTop: Math.round(0.12 * height) },
              ]}
            >
              <View aria-hidden style={[styles.picture, { height: scaled(190) + 16 + scaled(79) }]}>
                <Demo isCurrent={page === index} screenWidth={pictureRoom} />
              </View>
              <View style={[styles.words, { width: scaled(295) }]}>
                <PrimaryText accessibilityRole="header" style={styles.title}>
                  {getDico(title)}
                </PrimaryText>
                <PrimaryText style={styles.text}>{getDico(subTitle)}</PrimaryText>
              </View>
            </View>
          ))}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * Shared by title and text, which stand on a dark ground.
 */
const onDark = { textAlign: 'center', color: LIGHT_COLORS.WHITE } as const;

/**
 * The flat style comes after the page style in the list, so its row direction wins. There the
 * words may shrink, so that they fit beside the picture.
 */
const styles = StyleSheet.create({
  layer: { flex: 1 },
  pages: { flex: 1, flexDirection: 'row' },
  page: { alignItems: 'center', gap: SPACING.SPACE_32 },
  flat: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: SPACING.SPACE_24 },
  // A mouse would drag the photo instead of the page.
  picture: { pointerEvents: 'none' },
  words: { flexShrink: 1, gap: SPACING.SPACE_12 },
  title: { ...onDark, fontFamily: STYLES.FONT_WORKSANS_B },
  text: { ...onDark, fontSize: 14, lineHeight: 18, fontFamily: STYLES.FONT_WORKSANS_M },
});
