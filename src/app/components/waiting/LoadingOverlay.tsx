import { StyleSheet, View } from 'react-native';

import { PulsingDots } from './PulsingDots';

/** Dims what lies beneath and keeps touches from it. */
export const LoadingOverlay = ({ visible }: { visible?: boolean }) =>
  visible ? (
    <View accessibilityRole="progressbar" style={styles.overlay} testID="loading-overlay">
      <PulsingDots />
    </View>
  ) : null;

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 99999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
});
