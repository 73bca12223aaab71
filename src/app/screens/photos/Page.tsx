/*
 * Lays out the scrolling part of a screen: a centred title and advice, then whatever the caller
 * passes as children. It holds no state. Buttons that must stay in view belong beside it, not
 * inside, as `ConditionBlur` does with its submit buttons.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

interface PageProps {
  title: string;
  advice: string;
  children: ReactNode;
}

/** What scrolls between the header and the buttons. */
export const Page = ({ title, advice, children }: PageProps) => (
  <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
    <View style={styles.head}>
      <PrimaryText accessibilityRole="header" style={styles.title}>
        {title}
      </PrimaryText>
      <PrimaryText color={STYLES.NEUTRAL_BLUE_600} lineHeight={20} size={14} textAlign="center">
        {advice}
      </PrimaryText>
    </View>
    {children}
  </ScrollView>
);

/**
 * The padding is on the content, not on the scroll view, so it scrolls along with the text.
 */
const styles = StyleSheet.create({
  content: { paddingTop: SPACING.SPACE_24, paddingHorizontal: SPACING.SPACE_24 },
  head: { gap: SPACING.SPACE_8, marginBottom: SPACING.SPACE_24 },
  title: { fontSize: 22, textAlign: 'center', fontFamily: STYLES.FONT_RECIFEDISPLAY_B },
});
