/*
 * Lays facts side by side in a horizontal scroller and covers its right edge with a fading arrow
 * while more of them lie out of sight. The scroller reports its own width, the width of its
 * content and its offset into three states, and each render works out from these whether the arrow
 * is due.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { PrimaryText } from '@/app/components/text';
import { hex2rgba } from '@/app/helpers/colours';
import { IconDoubleArrow } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';

import type { Line } from './facts';
import { TOPIC_ICONS } from './topic-icons';

/**
 * The colours are spread evenly, so the doubled white makes the right half solid: over a width of
 * 56 the fade ends at 28.
 */
const FADE = [hex2rgba(STYLES.WHITE, 0), STYLES.WHITE, STYLES.WHITE] as const;

/** Short facts in one row that scrolls; at its start an arrow tells that there are more. */
export function FactStrip({ facts }: { facts: Line[] }) {
  // Infinite until the layout is measured, so the difference of the widths can't pass the
  // threshold and the arrow doesn't flash up early.
  const [width, setWidth] = useState(Infinity);
  const [contentWidth, setContentWidth] = useState(0);
  // Offsets up to 10 still count as the start, and scrolling back brings the arrow again. It also
  // needs more than 30 of hidden content: 400 in a view of 360 leaves 40 and shows it, 385 leaves
  // 25 and doesn't.
  const [isAtStart, setIsAtStart] = useState(true);
  return (
    <View>
      <ScrollView
        contentContainerStyle={styles.strip}
        horizontal
        onContentSizeChange={setContentWidth}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => setIsAtStart(nativeEvent.contentOffset.x <= 10)}
        scrollEventThrottle={50}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
      >
        {facts.map(({ topic, text }, i) => (
          <Row key={topic} style={[styles.fact, i > 0 && styles.divided]}>
            {TOPIC_ICONS[topic]}
            <PrimaryText numberOfLines={1}>{text}</PrimaryText>
          </Row>
        ))}
      </ScrollView>
      {isAtStart && contentWidth - width > 30 && (
        <LinearGradient
          colors={FADE}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={styles.hint}
        >
          <IconDoubleArrow />
        </LinearGradient>
      )}
    </View>
  );
}

/**
 * The hint lies over the row and takes no room in it; without `pointerEvents: 'none'` it would
 * catch drags that start on the arrow.
 */
const styles = StyleSheet.create({
  strip: { paddingVertical: SPACING.SPACE_16 },
  fact: { gap: SPACING.SPACE_8, paddingHorizontal: SPACING.SPACE_16 },
  divided: { borderLeftWidth: 1, borderColor: STYLES.NEUTRAL_BLUE_100 },
  hint: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 56,
    paddingRight: SPACING.SPACE_8,
    alignItems: 'flex-end',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
