import { useRef, type ReactNode } from 'react';
import { Animated, StyleSheet, type GestureResponderEvent } from 'react-native';

import { useEntrance } from './use-entrance';

interface TopBandProps {
  isOpen: boolean;
  duration: number;
  exitDuration?: number;
  /** The member pushed it back up. */
  onFling: () => void;
  onGone?: () => void;
  children?: ReactNode;
}

/** So far up a finger has to go. */
const FLING = 16;

/** Slides down from the top edge of the screen. */
export function TopBand({ isOpen, onFling, children, ...times }: TopBandProps) {
  const { isDrawn, style } = useEntrance(isOpen, { from: 'top', ...times });
  const touchedAt = useRef(0);

  function noteTouch({ nativeEvent }: GestureResponderEvent) {
    touchedAt.current = nativeEvent.pageY;
    return false;
  }
  const isFling = ({ nativeEvent }: GestureResponderEvent) =>
    touchedAt.current - nativeEvent.pageY > FLING;

  return (
    isDrawn && (
      <Animated.View
        onMoveShouldSetResponderCapture={isFling}
        onResponderGrant={() => void onFling()}
        onStartShouldSetResponderCapture={noteTouch}
        style={[styles.band, style]}
      >
        {children}
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 },
});
