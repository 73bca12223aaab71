/*
 * Draws the shared bar that holds a screen's header content and keeps it clear of the status bar
 * and the side insets.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { STYLES } from '@/app/theme';

/** The bar under the status bar, with round lower corners. */
export function BaseHeader({ children, style }: Pick<ViewProps, 'children' | 'style'>) {
  const { top, left, right } = useSafeAreaInsets();
  // The top inset counts in both values: an inset of 44 gives a minimum height of 108, which
  // leaves 64 for the content.
  const insets = {
    paddingTop: top,
    paddingLeft: left + 26,
    paddingRight: right + 26,
    minHeight: 64 + top,
  };
  return (
    <View style={[styles.bar, insets, style]} testID="Header">
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 10,
    justifyContent: 'center',
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
    backgroundColor: STYLES.WHITE,
    boxShadow: '8px 8px 8px rgba(59, 105, 119, 0.05)',
  },
});
