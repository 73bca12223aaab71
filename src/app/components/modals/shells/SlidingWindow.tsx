import type { ReactNode } from 'react';
import { Animated, Modal, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DialogFrame } from '@/platform/dialog-frame';

import { Backdrop } from '../Backdrop';
import { useEntrance, type Entrance } from '../use-entrance';
import { useHasModalFlag, useWindow } from '../windows';

interface SlidingWindowProps {
  visible: boolean;
  onRequestClose: () => void;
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
  onShow,
  onHide,
  backdropColor,
  statusBarTranslucent = true,
  navigationBarTranslucent = true,
  style,
  testID,
  children,
  ...entrance
}: SlidingWindowProps) {
  const { isDrawn, fade, style: motion } = useEntrance(visible, entrance);
  useWindow(isDrawn, onShow, onHide);
  useHasModalFlag(isDrawn);
  return (
    <Modal
      animationType="none"
      navigationBarTranslucent={navigationBarTranslucent}
      onRequestClose={onRequestClose}
      statusBarTranslucent={statusBarTranslucent}
      transparent
      visible={isDrawn}
    >
      <DialogFrame style={StyleSheet.absoluteFill}>
        {backdropColor && (
          <Animated.View
            style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, fade]}
          >
            <Backdrop onPress={onRequestClose} />
          </Animated.View>
        )}
        <Animated.View style={[styles.fill, style, motion]} testID={testID}>
          {children}
        </Animated.View>
      </DialogFrame>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, pointerEvents: 'box-none' } });
