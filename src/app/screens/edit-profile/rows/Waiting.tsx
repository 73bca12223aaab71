import { StyleSheet, View } from 'react-native';

import { LoadingMaterialIndicator } from '@/app/components';
import { SPACING, STYLES } from '@/app/theme';

/** Stands where a list will be. */
export const Waiting = () => (
  <View style={styles.box}>
    <LoadingMaterialIndicator color={STYLES.GREEN_500} />
  </View>
);

const styles = StyleSheet.create({ box: { padding: SPACING.SPACE_48 } });
