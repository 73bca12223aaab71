import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { hideKeyboard, onKeyboardHeight } from '@/platform/keyboard';

import { moveTo, useMovingValue } from '../../motion';

export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => onKeyboardHeight(setHeight), []);
  return height;
}

/** A tap that no child takes closes the keyboard. */
export function DismissKeyboard({ children }: { children?: ReactNode }) {
  const isOpen = useKeyboardHeight() > 0;
  return (
    <View
      onResponderRelease={hideKeyboard}
      onStartShouldSetResponder={() => isOpen}
      style={styles.shrinking}
    >
      {children}
    </View>
  );
}

interface KeyboardState {
  isKeyboardShow: boolean;
}

interface KeyboardAvoidingProps {
  children: (state: KeyboardState) => ReactNode;
  /** In the flow of the page; otherwise it fills its parent. */
  activeRelativeStyle?: boolean;
}

/** Rises by a good third of the keyboard's height, which keeps a centred dialog in sight. */
export function KeyboardAvoidingFullScreen({
  children,
  activeRelativeStyle,
}: KeyboardAvoidingProps) {
  const height = useKeyboardHeight();
  const translateY = useMovingValue(0);
  useEffect(() => moveTo(translateY, -height / 2.85, 200).start(), [height, translateY]);
  return (
    <Animated.View
      style={[!activeRelativeStyle && styles.filling, { transform: [{ translateY }] }]}
    >
      {children({ isKeyboardShow: height > 0 })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  filling: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'box-none' },
});

// No screen uses this at the moment.

export const KeyboardAvoidingCoverInput = ({ children }: KeyboardAvoidingProps) => (
  <KeyboardAvoidingFullScreen>{children}</KeyboardAvoidingFullScreen>
);
