/*
 * Draws a time, already formatted by the caller, behind a rocket in a coloured pill.
 */
import { StyleSheet } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

/** How long the boost still runs. */
export const BoostTimer = ({ time }: { time: string }) => (
  <PrimaryText accessibilityRole="timer" style={styles.pill}>
    🚀 {time}
  </PrimaryText>
);

/**
 * Tabular figures are equally wide, so the pill doesn't jitter as the digits change.
 */
const styles = StyleSheet.create({
  pill: {
    paddingVertical: 4,
    paddingHorizontal: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_16,
    overflow: 'hidden',
    fontVariant: ['tabular-nums'],
    backgroundColor: STYLES.SAPPHIRE_400,
  },
});
