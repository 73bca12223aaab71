import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { RestingProps } from './types';

export const Resting = ({ isResting, children }: RestingProps) => (
  <View style={[styles.fill, isResting && styles.resting]}>{children}</View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // With `display: none` the layout would be made anew, and the lists would measure all their rows.
  resting: { contentVisibility: 'hidden' } as ViewStyle,
});
