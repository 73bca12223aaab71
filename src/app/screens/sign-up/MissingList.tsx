import { StyleSheet, View } from 'react-native';

import { LoadingMaterialIndicator } from '@/app/components';
import { Failure } from '@/app/components/failure/Failure';
import { SPACING, STYLES } from '@/app/theme';

interface MissingListProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** Stands in for answers that the server hasn't sent: without them the sign-up can't go on. */
export const MissingList = ({ isLoading, onRetry }: MissingListProps) =>
  isLoading ? (
    <View style={styles.waiting}>
      <LoadingMaterialIndicator color={STYLES.GREEN_500} />
    </View>
  ) : (
    <Failure onRetry={onRetry} style={styles.failure} />
  );

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', marginTop: SPACING.SPACE_48 },
  failure: {
    flexGrow: 0,
    paddingVertical: SPACING.SPACE_16,
    paddingHorizontal: 0,
    backgroundColor: STYLES.TRANSPARENT,
  },
});
