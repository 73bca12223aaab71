/*
 * Pages through the texts with one index that two sources move: the timeout, which also scrolls
 * the pager, and a swipe that has come to rest. The index is handed to useTimeout too, so each
 * text gets its own reading time.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { PrimaryText } from '@/app/components/text';
import { useTimeout } from '@/app/hooks/use-timeout';
import { STYLES } from '@/app/theme';
import { useScrollRest } from '@/platform/scroll';

import { FADE_IN, play } from '../motion';

const READING_TIME = 2000;
const COME_AND_GO = { from: { opacity: 0 }, '50%': { opacity: 1 }, to: { opacity: 0 } };

interface PassingTextsProps {
  texts: string[];
  width: number;
  /** The last one has been read. */
  onEnd: () => void;
}

/** Shows one text after the other; a swipe gets there sooner. */
export function PassingTexts({ texts, width, onEnd }: PassingTextsProps) {
  const pager = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  // Turns the offset into a page: at a width of 300, an offset of 590 gives 1.97 and so index 2.
  const swiping = useScrollRest(({ contentOffset }) =>
    setIndex(Math.round(contentOffset.x / width)),
  );

  function moveOn() {
    // Of three texts, index 2 is the last and ends the show. An empty list ends it after one
    // reading time.
    if (index >= texts.length - 1) return onEnd();
    pager.current?.scrollTo({ x: (index + 1) * width });
    setIndex(index + 1);
  }
  useTimeout(moveOn, READING_TIME, index);

  function passing(i: number) {
    if (i !== index) return styles.unseen;
    // The last text stays visible, since nothing replaces it. Its fade takes 1000 ms, as long as
    // the others need to reach their peak at 50%.
    const isLast = i === texts.length - 1;
    return isLast ? play(FADE_IN, READING_TIME / 2) : play(COME_AND_GO, READING_TIME);
  }

  return (
    <ScrollView
      {...swiping}
      ref={pager}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={[styles.pager, { width }]}
      tabIndex={0}
    >
      {texts.map((text, i) => (
        <Animated.View key={text} style={[{ width }, passing(i)]}>
          <PrimaryText
            color={STYLES.GREEN_500}
            fontFamily={STYLES.FONT_WORKSANS_B}
            size={24}
            textAlign="center"
          >
            {text}
          </PrimaryText>
        </Animated.View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ pager: { flexGrow: 0 }, unseen: { opacity: 0 } });
