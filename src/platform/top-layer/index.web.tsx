import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

import type { TopLayerProps } from './types';

/** Lies over all that the app draws, its windows included. */
export const TopLayer = ({ children }: TopLayerProps) =>
  createPortal(<View style={styles.layer}>{children}</View>, document.body);

const styles = StyleSheet.create({
  // Above the windows, which lie at 9999.
  layer: { ...StyleSheet.absoluteFill, zIndex: 10_000, pointerEvents: 'box-none' },
});
