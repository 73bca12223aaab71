/*
 * Styles that the filter screens have in common, for pages, cards, frames and text. SavedFilterRow
 * also reads `card.borderRadius` as a number for its swipe container and its clipping, so changing
 * the 24 here reshapes those corners too.
 */
import { StyleSheet } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

export const shared = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.NEUTRAL_BLUE_050 },
  /** Of a scrolling column of cards. */
  column: { gap: SPACING.SPACE_12, padding: SPACING.SPACE_16 },
  card: { padding: SPACING.SPACE_16, borderRadius: 24, backgroundColor: STYLES.WHITE },
  frame: {
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_200,
    backgroundColor: STYLES.WHITE,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.SPACE_8 },
  stack: { gap: SPACING.SPACE_12 },
  grow: { flex: 1 },
  bare: { padding: 0 },
  title: { fontFamily: STYLES.FONT_WORKSANS_SB },
  display: { fontSize: 24, lineHeight: 30, fontFamily: STYLES.FONT_RECIFEDISPLAY_SB },
  hint: { fontSize: 12, color: STYLES.NEUTRAL_BLUE_600 },
});
