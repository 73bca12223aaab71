import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { AutoPlayCarousel } from '@/app/components/lists/AutoPlayCarousel';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSliderChaperon } from '@/app/icons/illustrations/chaperone';
import { SPACING, STYLES } from '@/app/theme';

const SLIDES = [
  { title: 'description_1_chaperone', text: 'description_2_chaperone' },
  { title: 'description_3_chaperone', text: 'description_4_chaperone' },
  { title: 'description_5_chaperone', text: 'description_6_chaperone' },
];

/** Explains the chaperone; as high as its tallest slide. */
export function TutorCarousel() {
  const { getDico } = useDictionary();
  const [width, setWidth] = useState(0);
  const [tallest, setTallest] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <AutoPlayCarousel
          activeDotStyle={styles.currentDot}
          data={SLIDES}
          dot="inside"
          dotContainerStyle={styles.dots}
          dotStyle={styles.dot}
          height={tallest || 246}
          renderItem={({ item, index, dots }) => (
            <View
              onLayout={({ nativeEvent: { layout } }) =>
                setTallest((before) => Math.max(before, layout.height))
              }
              style={styles.slide}
            >
              <IconSliderChaperon isSlide2={index === 1} isSlide3={index === 2} />
              {dots}
              <PanelTitle>{getDico(item.title)}</PanelTitle>
              <PanelText>{getDico(item.text)}</PanelText>
            </View>
          )}
          width={width}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { alignItems: 'center', gap: SPACING.SPACE_12 },
  dots: { gap: SPACING.SPACE_12 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: STYLES.NEUTRAL_BLUE_300 },
  currentDot: { backgroundColor: STYLES.GREEN_500 },
});
