import { useEffect, useEffectEvent, type ComponentProps, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  StyleSheet,
  View,
  type KeyboardAvoidingViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { isIos } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';
import { onBackButton } from '@/platform/back-button';
import { DialogFrame } from '@/platform/dialog-frame';

import { Back } from '../Back';
import { Backdrop } from './Backdrop';
import { useWindow } from './windows';

export interface BaseModalProps {
  visible: boolean;
  onDismiss?: () => void;
  children?: ReactNode;
  /** Of the backdrop, which holds the content. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  isShowCloseIcon?: boolean;
  closeIconColor?: string;
  propCloseIcon?: Partial<ComponentProps<typeof Back>>;
  backdropColor?: string;
  /** A tap beside the content does nothing. */
  disabledOutsideModal?: boolean;
  avoidKeyboard?: boolean;
  behavior?: KeyboardAvoidingViewProps['behavior'];
  /** Counts with the behaviour "position". */
  contentContainerStyle?: StyleProp<ViewStyle>;
  onModalShow?: () => void;
  onModalHide?: () => void;
  statusBarTranslucent?: boolean;
  navigationBarTranslucent?: boolean;
  isNotWrapView?: boolean;
}

/** A window over the whole app; its owner decides whether it is open. */
export function BaseModal({
  visible,
  onDismiss,
  children,
  style,
  containerStyle,
  isShowCloseIcon,
  closeIconColor = STYLES.NEUTRAL_BLUE_400,
  propCloseIcon,
  backdropColor = 'rgba(0, 0, 0, 0.5)',
  disabledOutsideModal,
  avoidKeyboard = false,
  behavior = isIos ? 'padding' : 'height',
  contentContainerStyle,
  onModalShow,
  onModalHide,
  statusBarTranslucent = true,
  navigationBarTranslucent = true,
  isNotWrapView,
}: BaseModalProps) {
  useWindow(visible, onModalShow, onModalHide);
  // A browser's window takes Escape only once it has faded in; before, the screen under it would go.
  const dismiss = useEffectEvent(() => {
    onDismiss?.();
    return true;
  });
  useEffect(() => (visible ? onBackButton(() => dismiss()) : undefined), [visible]);

  const window = (
    <Modal
      animationType="fade"
      navigationBarTranslucent={navigationBarTranslucent}
      onRequestClose={onDismiss}
      statusBarTranslucent={statusBarTranslucent}
      transparent
      visible={visible}
    >
      <DialogFrame style={StyleSheet.absoluteFill}>
        <KeyboardAvoidingView
          behavior={behavior}
          contentContainerStyle={contentContainerStyle}
          enabled={avoidKeyboard}
          style={[styles.layer, { backgroundColor: backdropColor }, style]}
        >
          <Backdrop onPress={disabledOutsideModal ? undefined : onDismiss} />
          <View style={[styles.content, containerStyle]}>
            {isShowCloseIcon && (
              <View style={styles.header}>
                <Back
                  color={closeIconColor}
                  iconName="close"
                  onPress={onDismiss}
                  size={20}
                  {...propCloseIcon}
                />
              </View>
            )}
            {children}
          </View>
        </KeyboardAvoidingView>
      </DialogFrame>
    </Modal>
  );
  return isNotWrapView ? window : <View>{window}</View>;
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', maxHeight: '100%', borderRadius: 10, pointerEvents: 'box-none' },
  header: { alignItems: 'flex-end' },
});
