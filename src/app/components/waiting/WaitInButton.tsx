import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingMaterialIndicator } from './LoadingMaterialIndicator';

/** Over a button's unseen label, which keeps its room, so that nothing below the button moves. */
export const WaitInButton = (indicator: ComponentProps<typeof LoadingMaterialIndicator>) => (
  <View style={styles.layer}>
    <LoadingMaterialIndicator {...indicator} />
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
