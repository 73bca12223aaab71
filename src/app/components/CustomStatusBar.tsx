import { StatusBar, type StatusBarStyle } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, type SafeAreaProviderProps } from 'react-native-safe-area-context';

import { isIos } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';

interface CustomStatusBarProps {
  /** "light" is for dark screens. */
  barStyle?: StatusBarStyle;
  children?: ReactNode;
  propsSafeAreaProvider?: Partial<SafeAreaProviderProps>;
  disableOnIos?: boolean;
}

/** A screen with its own colour of the system's status bar. */
export function CustomStatusBar({
  barStyle = 'auto',
  children,
  propsSafeAreaProvider,
  disableOnIos,
}: CustomStatusBarProps) {
  if (disableOnIos && isIos) return children;
  return (
    <SafeAreaProvider
      {...propsSafeAreaProvider}
      style={[styles.page, propsSafeAreaProvider?.style]}
    >
      <StatusBar style={barStyle} />
      {children}
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: STYLES.WHITE } });
