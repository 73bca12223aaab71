import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { SPACING, STYLES } from '@/app/theme';

interface PageProps extends ViewProps {
  /** No header keeps the status bar clear. */
  isBare?: boolean;
}

/** A white screen that stays clear of the device's lower edge. */
export function Page({ isBare, style, ...view }: PageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const insets = {
    paddingTop: isBare ? top || SPACING.SPACE_16 : 0,
    paddingBottom: bottom || SPACING.SPACE_16,
  };
  return <View {...view} style={[styles.page, insets, style]} />;
}

export const Spinner = ({ size = 36, color = STYLES.NEUTRAL_BLUE_500 }) => (
  <View style={styles.waiting}>
    <LoadingMaterialIndicator color={color} size={size} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  waiting: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
});
