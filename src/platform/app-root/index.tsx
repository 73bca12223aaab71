import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';

/** Around the whole app: what gestures and the keyboard need on a phone. */
export const AppRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.root}>
    <KeyboardProvider>{children}</KeyboardProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
