import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A quick second tap comes sooner. */
export const SETTLING_TIME = 400;

/** A step takes no touch in its first moments: the tap was still meant for the one before. */
export function Settling({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setIsSettled(true), SETTLING_TIME);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isFocused]);
  return <View style={[styles.step, !isSettled && styles.settling]}>{children}</View>;
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  settling: { pointerEvents: 'none' },
});
