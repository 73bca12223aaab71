import type { ComponentProps, ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  View,
  type KeyboardAvoidingViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { isIos } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';

import { Back } from '../Back';
import { Backdrop } from './Backdrop';
import { Window } from './Window';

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
  const window = (
    <Window
      animationType="fade"
      navigationBarTranslucent={navigationBarTranslucent}
      onBack={onDismiss}
      onHide={onModalHide}
      onShow={onModalShow}
      statusBarTranslucent={statusBarTranslucent}
      visible={visible}
    >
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
    </Window>
  );
  return isNotWrapView ? window : <View>{window}</View>;
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', maxHeight: '100%', borderRadius: 10, pointerEvents: 'box-none' },
  header: { alignItems: 'flex-end' },
});
