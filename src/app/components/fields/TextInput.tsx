import { useState, type ComponentPropsWithRef, type ReactNode } from 'react';
import {
  TextInput as NativeInput,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { GrowingInput } from '@/platform/growing-input';

import { ClearButton } from './ClearButton';

export interface TextInputProps extends ComponentPropsWithRef<typeof NativeInput> {
  mode?: 'outline' | 'underline';
  error?: boolean;
  /** Of the frame, while there is an error. */
  errorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  left?: ReactNode;
  right?: ReactNode;
  /** The outline, without and with the focus. */
  borderlineColor?: string;
  activeBorderlineColor?: string;
  borderlineWidth?: number;
  activeBorderlineWidth?: number;
  /** The underline, without and with the focus. */
  underlineColor?: string;
  activeUnderlineColor?: string;
  underlineHeight?: number;
  activeUnderlineHeight?: number;
  clearable?: boolean;
  /** The clear button stays while there is nothing to clear. */
  clearAlwaysShow?: boolean;
  bgActiveColorIconClose?: string;
}

/** A text field that belongs to no form: a pill, or a line under the text. */
export function TextInput({
  mode = 'outline',
  error,
  errorStyle,
  containerStyle,
  left,
  right,
  borderlineColor = STYLES.NEUTRAL_BLUE_200,
  activeBorderlineColor = STYLES.NEUTRAL_BLUE_900,
  borderlineWidth = 1,
  activeBorderlineWidth = 1,
  underlineColor = STYLES.NEUTRAL_BLUE_200,
  activeUnderlineColor = STYLES.GREEN_400,
  underlineHeight = 1,
  activeUnderlineHeight = 2,
  clearable,
  clearAlwaysShow,
  bgActiveColorIconClose = STYLES.GREEN_500,
  style,
  ...native
}: TextInputProps) {
  const [focused, setFocused] = useState(false);
  const clearColor = native.value ? bgActiveColorIconClose : STYLES.NEUTRAL_BLUE_200;
  const lines = {
    outline: {
      borderColor: focused ? activeBorderlineColor : borderlineColor,
      borderWidth: focused ? activeBorderlineWidth : borderlineWidth,
    },
    underline: {
      borderColor: focused ? activeUnderlineColor : underlineColor,
      borderBottomWidth: focused ? activeUnderlineHeight : underlineHeight,
      // The text stays where it is.
      marginBottom: focused ? underlineHeight - activeUnderlineHeight : 0,
    },
  };
  const Input = native.multiline ? GrowingInput : NativeInput;
  return (
    <View style={[styles.frame, styles[mode], lines[mode], containerStyle, error && errorStyle]}>
      {left}
      <Input
        accessibilityLabel={native.placeholder}
        allowFontScaling={false}
        placeholderTextColor={STYLES.NEUTRAL_BLUE_600}
        {...native}
        onBlur={(event) => {
          native.onBlur?.(event);
          setFocused(false);
        }}
        onFocus={(event) => {
          native.onFocus?.(event);
          setFocused(true);
        }}
        style={[styles.text, style]}
      />
      {clearable && (native.value || clearAlwaysShow) ? (
        <ClearButton
          color={error ? STYLES.NEUTRAL_GREEN_800 : clearColor}
          onPress={() => native.onChangeText?.('')}
        />
      ) : null}
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    backgroundColor: STYLES.WHITE,
  },
  outline: { paddingHorizontal: 14, borderRadius: 1000 },
  underline: { paddingHorizontal: SPACING.SPACE_4 },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingVertical: 14,
    paddingHorizontal: 0,
    fontSize: 16,
    fontFamily: STYLES.FONT_WORKSANS_M,
    color: STYLES.NEUTRAL_BLUE_900,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
