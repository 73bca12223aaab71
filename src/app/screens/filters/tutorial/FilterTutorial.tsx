/*
 * Covers the screen with a veil and leads through the slides, by swiping or with the link at the
 * top right. `useCarousel` holds the position in two forms: `progress` moves the row of pages and
 * the dots, `index` says which page is current. All pages stay mounted side by side, but only the
 * current one plays its film and is open to screen readers. On the last page the link closes the
 * tutorial instead of moving on.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Row } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { PrimaryText, Span } from '@/app/components/text';
import { Dots } from '@/app/components/tour/Dots';
import { useCarousel } from '@/app/components/tour/use-carousel';
import { VEIL } from '@/app/components/tour/veil';
import {
  VIDEO_FILTER_TUTORIAL_1,
  VIDEO_FILTER_TUTORIAL_2,
  VIDEO_FILTER_TUTORIAL_3,
} from '@/app/constants/links';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { BackgroundVideo } from '@/platform/video';

import { shared } from '../styles';

/**
 * Count, dots and total width follow from this array, so a slide can be added here alone. The
 * title is also the React key and has to be unique. `aspectRatio` shapes both the frame and the
 * film inside it. `minHeight` affects the frame only: on a 375 wide screen the padding of 36 on
 * each side leaves 303, the third film is 303 / 3.75 = 80.8 high, and its frame is held at 84.
 */
const SLIDES = [
  {
    title: 'select_criteria_to_apply',
    text: 'select_criteria_to_apply_description',
    film: { uri: VIDEO_FILTER_TUTORIAL_1 },
    shape: { aspectRatio: 1, borderRadius: 20 },
  },
  {
    title: 'missing_criteria_question',
    text: 'missing_criteria_description',
    film: { uri: VIDEO_FILTER_TUTORIAL_2, speed: 2 },
    shape: { aspectRatio: 1.15, borderRadius: 12 },
  },
  {
    title: 'gauge_moving_question',
    text: 'gauge_moving_description',
    film: { uri: VIDEO_FILTER_TUTORIAL_3 },
    shape: { aspectRatio: 3.75, minHeight: 84, borderRadius: 12 },
  },
];

/** Three short films on choosing criteria, adding one, and the gauge. */
export function FilterTutorial({ onDismiss }: { onDismiss: () => void }) {
  const { getDico } = useDictionary();
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useScreenSize();
  // The carousel gets the same width as the pages below. If the two differed, a swipe would come
  // to rest between pages.
  const { index, progress, swipe, next } = useCarousel(SLIDES.length, width);
  // `progress` is measured in pages: at 1 on a 375 wide screen the row stands 375 to the left,
  // which shows the second page. Reading it inside the animated style lets the row follow the
  // finger without a render of the component.
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: -progress.get() * width }] }));
  const isLast = index === SLIDES.length - 1;

  // A device without a bottom inset reports 0, which `||` replaces by 16. The empty view at the
  // start of the bar takes as much room as the one that holds the link, so the dots stay in the
  // middle whether the link says next or close.
  return (
    <View
      style={[styles.layer, { paddingTop: top + SPACING.SPACE_32, paddingBottom: bottom || 16 }]}
      testID="filter-tutorial"
    >
      <Row style={styles.bar}>
        <View style={shared.grow} />
        <Dots count={SLIDES.length} progress={progress} />
        <View style={styles.end}>
          <Link
            accessibilityRole="button"
            color={LIGHT_COLORS.WHITE}
            font={STYLES.FONT_WORKSANS_B}
            onPress={isLast ? onDismiss : next}
            size={16}
            testID="filter-tutorial-next"
            text={capitalize(getDico(isLast ? 'close' : 'next'))}
          />
        </View>
      </Row>
      <GestureDetector gesture={swipe}>
        <Animated.View style={[styles.pages, { width: SLIDES.length * width }, shift]}>
          {SLIDES.map(({ title, text, film, shape }, page) => (
            <View key={title} aria-hidden={page !== index} style={[styles.page, { width }]}>
              <View style={[styles.film, shape]}>
                <BackgroundVideo
                  {...film}
                  isPlaying={page === index}
                  style={{ width: '100%', aspectRatio: shape.aspectRatio }}
                />
              </View>
              <PrimaryText accessibilityRole="header" style={[styles.words, styles.title]}>
                {getDico(title)}
              </PrimaryText>
              <Span lineHeight={20} style={styles.words}>
                {getDico(text)}
              </Span>
            </View>
          ))}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * `overflow` on `layer` cuts off the pages beside the current one, and on `film` it cuts the video
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: VEIL },
  bar: { paddingHorizontal: SPACING.SPACE_32 },
  end: { flex: 1, alignItems: 'flex-end' },
  pages: { flex: 1, flexDirection: 'row', paddingBottom: SPACING.SPACE_96 },
  page: { justifyContent: 'center', gap: SPACING.SPACE_12, paddingHorizontal: 36 },
  // A film that is lower than its frame stands in the middle, whole.
  film: {
    justifyContent: 'center',
    width: '100%',
    overflow: 'hidden',
    backgroundColor: LIGHT_COLORS.WHITE,
  },
  words: { paddingHorizontal: 4, textAlign: 'center', color: LIGHT_COLORS.WHITE },
  title: { marginTop: SPACING.SPACE_12, fontFamily: STYLES.FONT_WORKSANS_B },
});
