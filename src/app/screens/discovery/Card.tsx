/*
 * Draws a rounded white panel with an optional title line above its children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

interface CardProps {
  /**
   * Without a title, or with an empty one, the whole head is left out, aside included.
   */
  title?: string;
  /** At the end of the title's line. */
  aside?: ReactNode;
  children?: ReactNode;
  /**
   * Applied after the card's own style, so a caller can override it, as HighlightedInvitation does
   * with a gap of 0.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One of the white panels that the page consists of. */
export const Card = ({ title, aside, children, style, testID }: CardProps) => (
  <View style={[styles.card, style]} testID={testID}>
    {title ? (
      <View style={styles.head}>
        <PrimaryText
          accessibilityRole="header"
          fontFamily={STYLES.FONT_RECIFEDISPLAY_SB}
          lineHeight={26}
          size={20}
          style={styles.title}
        >
          {title}
        </PrimaryText>
        {aside}
      </View>
    ) : null}
    {children}
  </View>
);

/**
 * The title takes the free width, which pushes the aside to the end of the line.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: SPACING.SPACE_12 },
  title: { flex: 1 },
  card: {
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_24,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.WHITE,
  },
});
