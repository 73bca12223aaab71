import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

import { useUnlessPaused } from '../use-paywall';

interface ComparisonProps {
  /** Above the intro. */
  title?: ReactNode;
  intro: string;
  /** The table. */
  children: ReactNode;
  /** Under the button. */
  note?: string;
  onContinue: () => void;
}

/** A table of two plans that scrolls, above the button that stays. */
export function Comparison({ title, intro, children, note, onContinue }: ComparisonProps) {
  const unlessPaused = useUnlessPaused();
  return (
    <>
      <ScrollView contentContainerStyle={styles.content} tabIndex={0}>
        {title}
        <TextRenderer boldTextProps={{ fontFamily: STYLES.FONT_WORKSANS_SB }} style={styles.intro}>
          {intro}
        </TextRenderer>
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <CardButton
          onPress={() => unlessPaused(onContinue)}
          testID="btn-choose-plan"
          text="description_payment_1_module"
        />
        {note && (
          <PrimaryText size={14} textAlign="center">
            {note}
          </PrimaryText>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: SPACING.SPACE_16 },
  intro: { margin: SPACING.SPACE_8, marginBottom: 20, lineHeight: 22, textAlign: 'center' },
  footer: { gap: SPACING.SPACE_8, paddingTop: SPACING.SPACE_12, paddingHorizontal: 24 },
});
