import { StyleSheet } from 'react-native';

import { STYLES } from '@/app/theme';

/** What the conversations and the service's entry above them have in common. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 84,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: STYLES.GREEN_050,
    backgroundColor: STYLES.WHITE,
  },
  lines: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  name: {
    flexShrink: 1,
    fontSize: 16,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: STYLES.NEUTRAL_BLUE_900,
  },
  time: {
    flexShrink: 0,
    marginLeft: 'auto',
    fontSize: 12,
    fontFamily: STYLES.FONT_WORKSANS_R,
    color: STYLES.NEUTRAL_BLUE_700,
  },
  preview: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  previewText: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 18,
    fontFamily: STYLES.FONT_WORKSANS_R,
    color: STYLES.NEUTRAL_BLUE_700,
  },
  golden: { backgroundColor: STYLES.GOLD_050 },
});
