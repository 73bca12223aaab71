import { useState, type ComponentPropsWithRef, type ReactNode } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { FormFieldProps } from '@/app/forms/types';
import { checkPasword } from '@/app/helpers/password';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../text';
import { ClearButton } from './ClearButton';
import { EyeButton, useSecureEntry } from './EyeButton';

type NativeInputProps = ComponentPropsWithRef<typeof TextInput>;

export interface InputBorderedProps
  extends
    FormFieldProps<string>,
    Pick<
      NativeInputProps,
      | 'accessibilityLabel'
      | 'cursorColor'
      | 'keyboardType'
      | 'multiline'
      | 'placeholder'
      | 'selectionColor'
      | 'testID'
      | 'textContentType'
    > {
  onChange?: (text: string) => void;
  label?: string;
  type?: 'password' | 'email' | 'text';
  /** A password can be looked at. */
  secureEye?: boolean;
  eyeColor?: string;
  /** Called when the eye was pressed. */
  onCallBackSecureTextEntry?: (state: { eyeOff: boolean; secureTextEntry: boolean }) => void;
  /** Says how strong the password is. */
  isCheckPassWord?: boolean;
  /** A button that empties the field: always there, or only when there is something to empty. */
  isClearable?: boolean;
  isClearDataInput?: boolean;
  sizeIconClose?: number;
  bgActiveColorIconClose?: string;
  IconStart?: ReactNode;
  IconEnd?: ReactNode;
  textColor?: string;
  customPlaceholderColor?: string;
  customDefaultBorderColor?: string;
  focusBorderColor?: string;
  borderColorError?: string;
  containerStyle?: StyleProp<ViewStyle>;
  boxInputStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** For the native input; these go over all others. */
  textInputProps?: NativeInputProps;
}

/** Some spelling aids send what they read to a server. */
const AS_TYPED = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false } as const;

/** A text field in a frame. It turns red when it is wrong; its screen says why. */
export function InputBordered({
  input,
  meta,
  onChange,
  label,
  type,
  secureEye,
  eyeColor,
  onCallBackSecureTextEntry,
  isCheckPassWord,
  isClearable,
  isClearDataInput,
  sizeIconClose,
  bgActiveColorIconClose = STYLES.NEUTRAL_BLUE_900,
  IconStart,
  IconEnd,
  textColor = STYLES.BLACK,
  customPlaceholderColor = STYLES.NEUTRAL_BLUE_600,
  customDefaultBorderColor = STYLES.NEUTRAL_BLUE_200,
  focusBorderColor = STYLES.GREEN_500,
  borderColorError = STYLES.CRIMSON_500,
  containerStyle,
  boxInputStyle,
  inputStyle,
  textInputProps,
  selectionColor = STYLES.GREEN_300,
  ...native
}: InputBorderedProps) {
  const [hasFocus, setHasFocus] = useState(false);
  const secureEntry = useSecureEntry(type);
  const isWrong = meta.touched && Boolean(meta.error);
  const borderColor = hasFocus ? focusBorderColor : customDefaultBorderColor;

  function change(text: string) {
    onChange?.(text);
    input.onChange(text);
  }

  function toggleEye() {
    const { isHidden, toggle } = secureEntry;
    toggle();
    onCallBackSecureTextEntry?.({ eyeOff: isHidden, secureTextEntry: !isHidden });
  }

  return (
    <View
      style={[
        styles.frame,
        { borderColor: isWrong ? borderColorError : borderColor },
        containerStyle,
      ]}
    >
      {label && (
        <PrimaryText color={isWrong ? STYLES.CRIMSON_500 : STYLES.NEUTRAL_BLUE_600} size={14}>
          {label}
        </PrimaryText>
      )}
      <View style={[styles.row, native.multiline && styles.tall, boxInputStyle]}>
        {IconStart}
        <TextInput
          accessibilityLabel={label}
          {...(type === 'email' && { keyboardType: 'email-address' })}
          {...native}
          {...((type === 'password' || type === 'email') && AS_TYPED)}
          allowFontScaling={false}
          aria-invalid={isWrong}
          onBlur={() => setHasFocus(false)}
          onChangeText={change}
          onFocus={() => setHasFocus(true)}
          placeholderTextColor={customPlaceholderColor}
          secureTextEntry={secureEntry.isHidden}
          selectionColor={selectionColor}
          value={input.value}
          {...textInputProps}
          style={[
            styles.input,
            native.multiline && styles.lines,
            { color: textColor },
            inputStyle,
            textInputProps?.style,
          ]}
        />
        {IconEnd}
        {(isClearable || (isClearDataInput && input.value !== '')) && (
          <ClearButton
            color={input.value ? bgActiveColorIconClose : STYLES.NEUTRAL_BLUE_200}
            crossSize={sizeIconClose}
            onPress={() => change('')}
          />
        )}
        {secureEye && input.value !== '' && (
          <>
            {isCheckPassWord && <Strength password={input.value} />}
            <EyeButton color={eyeColor} isHidden={secureEntry.isHidden} toggle={toggleEye} />
          </>
        )}
      </View>
    </View>
  );
}

function Strength({ password }: { password: string }) {
  const { getDico } = useDictionary();
  const { color, progressbar } = checkPasword(getDico, password);
  return (
    <PrimaryText color={color} size={12}>
      {progressbar}
    </PrimaryText>
  );
}

const PADDING = 10;

const styles = StyleSheet.create({
  frame: {
    marginBottom: 10,
    paddingHorizontal: 15,
    paddingVertical: PADDING,
    borderWidth: 1,
    borderRadius: 8,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_8, minHeight: 32 },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    // A tap anywhere in the frame's height counts.
    marginVertical: -PADDING,
    paddingVertical: PADDING,
    paddingHorizontal: 0,
    // Smaller, and a phone's browser would zoom in.
    fontSize: 16,
    fontFamily: STYLES.FONT_WORKSANS_R,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: { textAlignVertical: 'top' },
  /** Several lines fill a frame that was given a height. */
  tall: { flexGrow: 1 },
});
