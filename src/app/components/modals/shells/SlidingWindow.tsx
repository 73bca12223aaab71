import type { ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Backdrop } from '../Backdrop';
import { useEntrance, type Entrance } from '../use-entrance';
import { Window } from '../Window';
import { useHasModalFlag } from '../windows';

interface SlidingWindowProps {
  visible: boolean;
  onRequestClose: () => void;
  /** The app leads elsewhere; without it, as for the back key. */
  onClose?: () => void;
  onShow?: () => void;
  /** Called once it has left the screen, or left it with its owner. */
  onHide?: () => void;
  from?: Entrance;
  duration?: number;
  exitDuration?: number;
  /** A tap on it closes; without a colour there is none. */
  backdropColor?: string;
  statusBarTranslucent?: boolean;
  navigationBarTranslucent?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A window that moves in and out; the app-wide banners know of it. */
export function SlidingWindow({
  visible,
  onRequestClose,
  onClose,
  onShow,
  onHide,
  backdropColor,
  statusBarTranslucent,
  navigationBarTranslucent,
  style,
  testID,
  children,
  ...entrance
}: SlidingWindowProps) {
  const { isDrawn, fade, style: motion } = useEntrance(visible, entrance);
  useHasModalFlag(isDrawn);
  return (
    <Window
      isMovingOut={!visible}
      navigationBarTranslucent={navigationBarTranslucent}
      onBack={onRequestClose}
      onClose={onClose}
      onHide={onHide}
      onShow={onShow}
      statusBarTranslucent={statusBarTranslucent}
      visible={isDrawn}
    >
      {backdropColor && (
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, fade]}>
          <Backdrop onPress={onRequestClose} />
        </Animated.View>
      )}
      <Animated.View style={[styles.fill, style, motion]} testID={testID}>
        {children}
      </Animated.View>
    </Window>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, pointerEvents: 'box-none' } });
