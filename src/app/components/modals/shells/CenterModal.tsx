import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Glyph } from '../../Glyph';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { BaseModal, type BaseModalProps } from '../BaseModal';
import { DismissKeyboard, KeyboardAvoidingFullScreen } from './keyboard';

interface CloseIconButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  color?: string;
  size?: number;
}

export function CloseIconButton({
  onPress,
  style,
  color = STYLES.BLACK,
  size = 24,
}: CloseIconButtonProps) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      accessibilityLabel={getDico('close')}
      hitSlop={20}
      onPress={onPress}
      style={[styles.close, style]}
      testID="close"
    >
      <Glyph color={color} name="close" size={size} />
    </Touchable>
  );
}

export interface CenterModalProps extends Pick<
  BaseModalProps,
  | 'backdropColor'
  | 'disabledOutsideModal'
  | 'navigationBarTranslucent'
  | 'statusBarTranslucent'
  | 'style'
  | 'visible'
> {
  onDismiss: () => void;
  /** A function receives the close button and places it; it needs `customPositonCloseIcon`. */
  children?: ReactNode | ((closeButton: ReactNode) => ReactNode);
  showCloseIcon?: boolean;
  customPositonCloseIcon?: boolean;
  styleIcon?: StyleProp<ViewStyle>;
  sizeIcon?: number;
  closeIconColor?: string;
  /** Under the system's bars too: the content keeps clear of them itself. */
  fullScreen?: boolean;
  /** The content keeps its own width. */
  fullWidth?: boolean;
  /** The content isn't stretched. */
  isSpecialFlexStyle?: boolean;
  childStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The content scrolls by itself. */
  listInModal?: boolean;
  /** The dialog rises with the keyboard. */
  isCustomKeyboard?: boolean;
  hideOnbackground?: boolean;
  testID?: string;
}

/** A dialog in the middle of a darkened screen. */
export function CenterModal({
  onDismiss,
  children,
  showCloseIcon,
  customPositonCloseIcon,
  styleIcon,
  sizeIcon,
  closeIconColor,
  fullScreen,
  fullWidth,
  isSpecialFlexStyle,
  childStyle,
  containerStyle,
  listInModal,
  isCustomKeyboard,
  hideOnbackground,
  backdropColor = 'rgba(0, 0, 0, 0.8)',
  testID,
  ...window
}: CenterModalProps) {
  useOnForegroundBackground(undefined, hideOnbackground ? onDismiss : undefined);

  const closeButton = (
    <CloseIconButton color={closeIconColor} onPress={onDismiss} size={sizeIcon} style={styleIcon} />
  );
  const box = (
    <View
      style={[
        styles.box,
        !isSpecialFlexStyle && styles.stretched,
        fullWidth && styles.ownWidth,
        fullScreen && styles.screenBox,
        childStyle,
      ]}
      testID={testID}
    >
      {typeof children === 'function' ? children(closeButton) : children}
      {showCloseIcon && !customPositonCloseIcon && closeButton}
    </View>
  );
  const content = listInModal ? box : <DismissKeyboard>{box}</DismissKeyboard>;
  return (
    <BaseModal
      {...window}
      backdropColor={backdropColor}
      containerStyle={[fullScreen ? styles.screen : styles.dialog, containerStyle]}
      onDismiss={onDismiss}
    >
      {isCustomKeyboard ? (
        <KeyboardAvoidingFullScreen activeRelativeStyle>{() => content}</KeyboardAvoidingFullScreen>
      ) : (
        content
      )}
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 10, right: 10 },
  dialog: { alignSelf: 'stretch', padding: SPACING.SPACE_24 },
  screen: { height: '100%', borderRadius: 0, backgroundColor: STYLES.WHITE },
  box: { flexShrink: 1, justifyContent: 'center' },
  stretched: { alignSelf: 'stretch' },
  ownWidth: { alignSelf: 'center', maxWidth: '100%' },
  screenBox: { width: '100%', justifyContent: 'flex-start', backgroundColor: STYLES.WHITE },
});
