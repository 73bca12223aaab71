import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

/** `title` is a dictionary key. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.section}>
      <PrimaryText
        accessibilityRole="header"
        fontFamily={STYLES.FONT_RECIFEDISPLAY_B}
        size={18}
        textAlign="center"
      >
        {getDico(title)}
      </PrimaryText>
      {children}
    </View>
  );
}

/** From the edge of the screen to that of a section's card. */
export const CARD_INSET = 34;

const styles = StyleSheet.create({ section: { gap: SPACING.SPACE_16 } });
