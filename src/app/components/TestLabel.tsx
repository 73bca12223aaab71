import { StyleSheet, View } from 'react-native';

/**
 * The fixed name by which tests find the button around it. The button's own label is what a screen
 * reader says.
 */
export const TestLabel = ({ name }: { name: string }) => (
  <View accessibilityLabel={name} style={StyleSheet.absoluteFill} />
);
