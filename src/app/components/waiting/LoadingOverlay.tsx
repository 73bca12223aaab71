/*
 * Lays a dimmed, labelled layer with pulsing dots over its parent while `visible` is true.
 * Otherwise it draws nothing, so the dots' endless animation runs only while they are seen.
 */
import { StyleSheet, View } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';

import { PulsingDots } from './PulsingDots';

/** Dims what lies beneath and keeps touches from it. */
export function LoadingOverlay({ visible }: { visible?: boolean }) {
  const { getDico } = useDictionary();
  return visible ? (
    <View
      accessibilityLabel={getDico('loading')}
      accessibilityRole="progressbar"
      style={styles.overlay}
      testID="loading-overlay"
    >
      <PulsingDots />
    </View>
  ) : null;
}

/**
 * The high `zIndex` lifts the layer above siblings drawn later.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 99999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
});
