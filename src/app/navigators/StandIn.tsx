import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { DefaultHeader } from '@/app/components/headers';
import { STYLES } from '@/app/theme';

/** Holds the place of a screen until it is built. */
export function StandIn() {
  const { name } = useRoute();
  const state = useNavigation().getState();
  // The first screen of a tab has nothing behind it.
  const canGoBack = state?.type === 'stack' && state.index > 0;
  return (
    <View style={styles.page} testID={`screen-${name}`}>
      <DefaultHeader title={name} left={canGoBack ? undefined : null} right={null} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
});
