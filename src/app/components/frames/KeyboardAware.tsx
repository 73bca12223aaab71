import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { KeyboardScroll, type KeyboardScrollProps } from '@/platform/keyboard-scroll';

interface KeyboardAwareProps {
  children?: ReactNode;
  isKeyboardAware?: boolean;
  /** Without scrolling; counts only when `isKeyboardAware` is off. */
  isNotScrollBody?: boolean;
  propsKeyboardAware?: KeyboardScrollProps;
  propsScrollView?: ScrollViewProps;
}

/** The area of a page that holds inputs. */
export function KeyboardAware({
  children,
  isKeyboardAware,
  isNotScrollBody,
  propsKeyboardAware,
  propsScrollView,
}: KeyboardAwareProps) {
  // A tap on a button counts at once, also while the keyboard is open.
  const scroll = { keyboardShouldPersistTaps: 'handled', ...propsScrollView } as const;
  if (isKeyboardAware)
    return (
      <KeyboardScroll
        bottomOffset={120}
        style={styles.fill}
        contentContainerStyle={styles.content}
        {...scroll}
        {...propsKeyboardAware}
      >
        {children}
      </KeyboardScroll>
    );
  if (isNotScrollBody) return <View style={styles.fill}>{children}</View>;
  return <ScrollView {...scroll}>{children}</ScrollView>;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
