import { Modal, Platform, Pressable, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { TopLayerProps } from './types';

/** Lies over all that the app draws, its windows included. */
export function TopLayer({ isOverWindow, onDismiss, children }: TopLayerProps) {
  const layer = <View style={styles.layer}>{children}</View>;
  if (!isOverWindow) return layer;
  if (Platform.OS === 'ios')
    return (
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
        {layer}
      </FullWindowOverlay>
    );
  // On Android only another window gets above one, and it takes every touch.
  return (
    <Modal
      animationType="none"
      navigationBarTranslucent
      onRequestClose={onDismiss}
      statusBarTranslucent
      transparent
    >
      <Pressable accessible={false} onPress={onDismiss} style={styles.window} />
      {layer}
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, elevation: 999, zIndex: 1500, pointerEvents: 'box-none' },
  window: { flex: 1 },
});
