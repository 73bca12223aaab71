import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Failure } from '@/app/components/failure/Failure';
import { STYLES } from '@/app/theme';
import { hideSplash } from '@/platform/splash';

/** In place of the whole app, when it couldn't start. */
export function StartFailure({ onRetry }: { onRetry: () => void }) {
  useEffect(hideSplash, []);
  return (
    <View style={styles.screen}>
      <Failure onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: STYLES.WHITE } });
