import { StyleSheet, View } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import { Failure } from './Failure';

interface MissingListProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** Stands in for choices that the server hasn't sent, and without which nobody can go on. */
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
