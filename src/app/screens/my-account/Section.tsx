/*
 * Sets a centred heading, translated from its key, above the children it is given, with the same
 * gap between all of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

interface SectionProps {
  /** A dictionary key. */
  title: string;
  /**
   * Comes after the section's own style, so it can add to the gap or replace it.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Section({ title, style, children }: SectionProps) {
  const { getDico } = useDictionary();
  return (
    <View style={[styles.section, style]}>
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

const styles = StyleSheet.create({ section: { gap: SPACING.SPACE_16 } });
