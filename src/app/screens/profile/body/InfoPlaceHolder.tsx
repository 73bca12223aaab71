import { StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { Skeleton } from '@/app/components/waiting/Skeleton';
import { SPACING } from '@/app/theme';

/**
 * Shares of the row's width. The rows add up to 85, 80 and 90 percent, which leaves room for the
 * two gaps of 4 and gives an uneven right edge.
 */
const ROWS = [
  ['35%', '25%', '25%'],
  ['20%', '35%', '25%'],
  ['20%', '35%', '35%'],
] as const;

export const InfoPlaceHolder = () => (
  <View style={styles.block} testID="profile-placeholder">
    <Skeleton style={styles.title} />
    {ROWS.map((widths, row) => (
      <Row key={row} style={styles.row}>
        {widths.map((width, i) => (
          <Skeleton key={i} style={[styles.pill, { width }]} />
        ))}
      </Row>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: SPACING.SPACE_16, margin: SPACING.SPACE_16, marginTop: SPACING.SPACE_24 },
  title: { width: '30%', height: 24, borderRadius: SPACING.SPACE_16 },
  row: { gap: 4 },
  pill: { height: 32, borderRadius: SPACING.SPACE_16 },
});
