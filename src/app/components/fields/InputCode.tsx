import { parseDigits } from 'libphonenumber-js';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInput as NativeInput,
  type ViewStyle,
} from 'react-native';

import type { FormFieldProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { SPACING, STYLES } from '@/app/theme';
import { afterKey } from '@/platform/after-key';

import { TextInput } from './TextInput';

const BOXES = ['inputText1', 'inputText2', 'inputText3', 'inputText4'] as const;

/** The digits of a code that was sent to the member. */
export type CodeInputValue = Record<(typeof BOXES)[number], string>;

interface InputCodeProps extends FormFieldProps<CodeInputValue> {
  /** A code that was read out of an SMS. */
  otp?: string;
  customStyleWrap?: StyleProp<ViewStyle>;
}

export function InputCode({ input, meta, otp, customStyleWrap }: InputCodeProps) {
  const { getDico } = useDictionary();
  const boxes = useRef<(NativeInput | null)[]>([]);
  const digits = BOXES.map((box) => (input.value ? input.value[box] : ''));
  const code = digits.join('');
  const isWrong = meta.touched && Boolean(meta.error);

  const write = (next: string[]) =>
    input.onChange(
      Object.fromEntries(BOXES.map((box, i) => [box, next[i] ?? ''])) as CodeInputValue,
    );

  const fill = (whole: string) => write([...whole]);

  function type(text: string, at: number) {
    // A keyboard or a browser may hand over the whole code at once, behind a digit or with blanks.
    const typed = parseDigits(text);
    if (typed.length >= BOXES.length) return fill(typed.slice(-BOXES.length));
    if (typed.length < text.length) return;
    write(digits.map((digit, i) => (i === at ? typed.slice(-1) : digit)));
    if (text) boxes.current[at + 1]?.focus();
  }

  const fillFromSms = useEffectEvent(fill);
  useEffect(() => {
    if (otp?.length === BOXES.length) fillFromSms(otp);
  }, [otp]);

  // Its owner empties the boxes when a code was refused.
  useOnChange(code, (before) => {
    if (!code && before.length === BOXES.length) boxes.current[0]?.focus();
  });

  return (
    <View style={[styles.row, customStyleWrap]}>
      {BOXES.map((box, i) => (
        <TextInput
          key={box}
          ref={(element) => void (boxes.current[i] = element)}
          accessibilityLabel={`${getDico('verification_code')}, ${i + 1}/${BOXES.length}`}
          activeBorderlineColor={STYLES.GREEN_500}
          autoComplete={i ? 'off' : 'one-time-code'}
          autoFocus={i === 0}
          containerStyle={styles.box}
          error={isWrong && !digits[i]}
          errorStyle={styles.wrong}
          keyboardType="number-pad"
          borderlineColor={STYLES.NEUTRAL_BLUE_100}
          onChangeText={(text) => type(text, i)}
          onKeyPress={(event) => {
            if (event.nativeEvent.key === 'Backspace' && !digits[i]) boxes.current[i - 1]?.focus();
            // A digit typed over its equal is no change, so that `onChangeText` hears nothing of it.
            afterKey(event, (text) => {
              if (text && text === digits[i]) boxes.current[i + 1]?.focus();
            });
          }}
          placeholder="_"
          placeholderTextColor={STYLES.NEUTRAL_BLUE_400}
          selectTextOnFocus
          style={styles.digit}
          testID={`code-${i + 1}`}
          value={digits[i]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.SPACE_8 },
  box: {
    flexShrink: 1,
    width: 64,
    minWidth: 0,
    height: 64,
    paddingHorizontal: 0,
    backgroundColor: STYLES.NEUTRAL_GREEN_050,
  },
  digit: { fontSize: 22, fontFamily: STYLES.FONT_WORKSANS_SB, textAlign: 'center' },
  wrong: { borderColor: STYLES.CRIMSON_500 },
});
