import type { TextStyle, ViewStyle } from 'react-native';

import { STYLES } from '@/app/theme';

/** A family's file holds its weight, so bold needs a face of its own. */
const bold = { fontWeight: '600', fontFamily: STYLES.FONT_WORKSANS_SB } as const;
/** Black, which is the default, would vanish in the dark theme. */
const borderColor = STYLES.BLACK;
const td = { flexGrow: 1, flexBasis: 0, minWidth: 0, padding: 4 };

/** Every item has 18 below it; a negative margin takes some of that back. */
export const LegalTextStyles = {
  titleTop: { ...bold, fontSize: 18, marginTop: 30 },
  textUnderlineBold: { ...bold, textDecorationLine: 'underline' },
  bold,
  dotStyle: { marginLeft: 15, marginTop: -15 },
  dotOutLineStyle: { marginLeft: 35, marginTop: -15 },
  pulledUp: { marginTop: -15 },
  centredHeading: { ...bold, fontSize: 18, textAlign: 'center', marginBottom: -20 },
  centred: { textAlign: 'center', marginBottom: -20 },
  table: { borderWidth: 1, borderColor },
  thead: {
    flexDirection: 'row',
    backgroundColor: STYLES.NEUTRAL_GREEN_050,
    borderBottomWidth: 1,
    borderColor,
  },
  tbody: { flexDirection: 'row', borderBottomWidth: 1, borderColor },
  td,
  tdCenter: { ...td, borderLeftWidth: 1, borderRightWidth: 1, borderColor },
  flex2: { flexGrow: 2 },
  textHead: { ...bold, textAlign: 'center', fontSize: 12 },
  textBody: { textAlign: 'center', fontSize: 12 },
  textBodyLeft: { textAlign: 'left', fontSize: 12 },
} satisfies Record<string, TextStyle | ViewStyle>;
