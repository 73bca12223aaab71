import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { IconCheckMyProfile } from '@/app/icons/navigation';
import { STYLES } from '@/app/theme';

import { Error } from '../Error';
import { InputBordered, type InputBorderedProps } from './InputBordered';

interface InputTextUnderlineProps extends InputBorderedProps {
  /** A frame in place of the line under the text. */
  newDesign?: boolean;
  disabled?: boolean;
  placeHolderColor?: string;
  /** Of the typed text. */
  style?: StyleProp<TextStyle>;
  /** At the start of the field; a function learns whether the field is wrong. */
  leftComponent?: ReactNode | ((state: { isError: boolean }) => ReactNode);
  /** Marks the field as right for as long as it has no error. */
  isDislayCheckIcon?: boolean;
  /** Says what is unusual about a value that is accepted all the same; `func` finds it usual. */
  warning?: { func: (value: string) => boolean; message: string };
  /** Leaves the error to the screen. */
  noValidate?: boolean;
}

/** A text field that says itself what is wrong with it. */
export function InputTextUnderline({
  newDesign,
  disabled,
  placeHolderColor,
  style,
  leftComponent,
  isDislayCheckIcon,
  warning,
  noValidate,
  containerStyle,
  textInputProps,
  ...field
}: InputTextUnderlineProps) {
  const { input, meta } = field;
  const isError = meta.touched && Boolean(meta.error);
  const isRight = Boolean(isDislayCheckIcon) && !meta.error;
  const isUnusual = Boolean(warning && input.value && !warning.func(input.value));
  return (
    <View>
      <InputBordered
        borderColorError={newDesign ? STYLES.CRIMSON_200 : undefined}
        customPlaceholderColor={isError ? STYLES.CRIMSON_500 : placeHolderColor}
        eyeColor={isError ? STYLES.CRIMSON_500 : undefined}
        inputStyle={style}
        {...field}
        IconEnd={
          isRight && input.value !== '' ? <IconCheckMyProfile color={STYLES.GREEN_400} /> : null
        }
        IconStart={typeof leftComponent === 'function' ? leftComponent({ isError }) : leftComponent}
        containerStyle={[
          styles.box,
          !newDesign && styles.line,
          isError && styles.wrong,
          isRight && styles.right,
          containerStyle,
        ]}
        secureEye={field.secureEye && !isRight}
        textInputProps={{ editable: !disabled, ...textInputProps }}
      />
      {isUnusual && <Error isWarning text={warning?.message} />}
      {isError && !noValidate && !isUnusual && <Error text={meta.error} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 0 },
  line: { borderTopWidth: 0, borderLeftWidth: 0, borderRightWidth: 0, borderRadius: 0 },
  wrong: { backgroundColor: STYLES.CRIMSON_100 },
  right: { borderColor: STYLES.SAPPHIRE_500, backgroundColor: STYLES.GREEN_050 },
});
