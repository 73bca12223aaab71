import { StyleSheet, View } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import { Failure } from './Failure';

/** Stands where something will be, and offers another try when it didn't come. */
export const Pending = ({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => void }) =>
  hasFailed ? (
    <Failure onRetry={onRetry} />
  ) : (
    <View style={styles.box}>
      <LoadingMaterialIndicator color={STYLES.GREEN_500} size={32} />
    </View>
  );

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.SPACE_48 },
});
