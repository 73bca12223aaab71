import { useState, type ComponentPropsWithRef, type ReactNode } from 'react';
import {
  TextInput as NativeInput,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

import { ClearButton } from './ClearButton';

export interface TextInputProps extends ComponentPropsWithRef<typeof NativeInput> {
  mode?: 'outline' | 'underline';
  error?: boolean;
  /** Of the frame, while there is an error. */
  errorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  left?: ReactNode;
  right?: ReactNode;
  /** Of the outline or the underline, without and with the focus. */
  lineColor?: string;
  activeLineColor?: string;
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
  lineColor = STYLES.NEUTRAL_BLUE_200,
  activeLineColor = mode === 'outline' ? STYLES.NEUTRAL_BLUE_900 : STYLES.GREEN_400,
  clearable,
  clearAlwaysShow,
  bgActiveColorIconClose = STYLES.GREEN_500,
  style,
  ...native
}: TextInputProps) {
  const [focused, setFocused] = useState(false);
  const clearColor = native.value ? bgActiveColorIconClose : STYLES.NEUTRAL_BLUE_200;
  return (
    <View
      style={[
        styles.frame,
        styles[mode],
        { borderColor: focused ? activeLineColor : lineColor },
        focused && mode === 'underline' && styles.activeUnderline,
        containerStyle,
        error && errorStyle,
      ]}
    >
      {left}
      <NativeInput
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
  outline: { paddingHorizontal: 14, borderWidth: 1, borderRadius: 1000 },
  underline: { paddingHorizontal: SPACING.SPACE_4, paddingBottom: 1, borderBottomWidth: 1 },
  activeUnderline: { paddingBottom: 0, borderBottomWidth: 2 },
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
