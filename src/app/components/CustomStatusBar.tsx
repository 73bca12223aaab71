import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, type SafeAreaProviderProps } from 'react-native-safe-area-context';

import { isIos } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';

interface CustomStatusBarProps {
  /** "auto" is the theme's. */
  barStyle?: 'auto' | 'light' | 'dark';
  children?: ReactNode;
  propsSafeAreaProvider?: Partial<SafeAreaProviderProps>;
  disableOnIos?: boolean;
}

/** The signs of the system over a screen, for as long as it is on top. */
const OwnStatusBar = ({ style }: { style: 'light' | 'dark' }) =>
  useIsFocused() && <StatusBar style={style} />;

/** White signs over a screen that is dark in both themes. */
export const LightStatusBar = () => <OwnStatusBar style="light" />;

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
      {barStyle !== 'auto' && <OwnStatusBar style={barStyle} />}
      {children}
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: STYLES.WHITE } });
