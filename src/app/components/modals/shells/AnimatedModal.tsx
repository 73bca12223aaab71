// No screen uses this at the moment.

import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { widthPercentageToDP } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';
import { onBackButton } from '@/platform/back-button';
import { DialogFrame } from '@/platform/dialog-frame';
import { useScreenSize } from '@/platform/screen';

import { Backdrop } from '../Backdrop';
import { useEntrance } from '../use-entrance';

interface AnimatedModalProps {
  visible: boolean;
  children?: ReactNode;
  onCloseModal: () => void;
  onRunFunctionAfterClose?: () => void;
  styleOverLay?: StyleProp<ViewStyle>;
  customStyleWrapContent?: StyleProp<ViewStyle>;
  customStyleWrapChildren?: StyleProp<ViewStyle>;
}

/** A sheet of half the screen's height, drawn inside the screen itself. */
export function AnimatedModal({ visible, ...props }: AnimatedModalProps) {
  const entrance = useEntrance(visible, { duration: 100, onGone: props.onRunFunctionAfterClose });
  return entrance.isDrawn && <Sheet {...props} visible={visible} entrance={entrance} />;
}

interface SheetProps extends AnimatedModalProps {
  entrance: ReturnType<typeof useEntrance>;
}

function Sheet({
  visible,
  children,
  onCloseModal,
  styleOverLay,
  customStyleWrapContent,
  customStyleWrapChildren,
  entrance,
}: SheetProps) {
  const { width, height } = useScreenSize();
  const handleBack = useEffectEvent(() => {
    onCloseModal();
    return true;
  });
  useEffect(() => (visible ? onBackButton(() => handleBack()) : undefined), [visible]);
  return (
    <Animated.View
      accessibilityViewIsModal
      aria-modal
      role="dialog"
      style={[styles.overlay, { width, height }, styleOverLay, entrance.style, entrance.fade]}
    >
      <DialogFrame style={StyleSheet.absoluteFill}>
        <Backdrop onPress={onCloseModal} />
        <View style={[styles.place, customStyleWrapContent]}>
          <View style={[styles.sheet, { height: height / 2 }, customStyleWrapChildren]}>
            {children}
          </View>
        </View>
      </DialogFrame>
    </Animated.View>
  );
}

const ROUND = widthPercentageToDP(2);

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1000,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    width: '100%',
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
    backgroundColor: STYLES.WHITE,
  },
});
