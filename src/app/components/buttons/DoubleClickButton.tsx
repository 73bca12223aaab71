import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface DoubleClickButtonProps {
  children?: ReactNode;
  onPress?: () => void;
  testID?: string;
}

const PAIR_MS = 400;

/** An unseen area that answers two quick taps. */
export function DoubleClickButton({ children, onPress, testID }: DoubleClickButtonProps) {
  const firstTap = useRef(0);

  function countTap() {
    const now = Date.now();
    if (now - firstTap.current < PAIR_MS) onPress?.();
    else firstTap.current = now;
  }

  return (
    <View
      onMoveShouldSetResponder={() => true}
      onResponderRelease={countTap}
      onStartShouldSetResponder={() => true}
      style={styles.area}
      testID={testID}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 40, right: 10, width: 50, height: 50, zIndex: 10 },
});
