/*
 * Shows the number of unread messages in a small disc, cut off at a limit so that the text stays
 * short.
 */
import { StyleSheet, View } from 'react-native';

import { BaseText } from '@/app/components/text';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

/**
 * The highest number written out: 5 shows as 5, while 6 and 60 both show as 5+.
 */
const MOST = 5;

export const UnreadCounter = ({ count }: { count: number }) => (
  <View style={styles.disc} testID="unread-message-counter">
    <BaseText style={styles.count}>{count > MOST ? `${MOST}+` : count}</BaseText>
  </View>
);

const styles = StyleSheet.create({
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.GRENADE_500,
  },
  count: { fontSize: 12, fontFamily: STYLES.FONT_WORKSANS_SB, color: LIGHT_COLORS.WHITE },
});
