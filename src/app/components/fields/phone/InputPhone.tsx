/*
 * Edits a phone number as a pair: the text lives in the form's value, the country in the caller's
 * props. Typed text is read as a number with its own prefix or as one of the current country, then
 * stored and reported through one function. When the country prop changes, the stored number is
 * kept, regrouped or emptied, depending on which country it was stored with. Leaving the field
 * reads the text once more, for what was kept as typed until then.
 */
import { useState, type ComponentPropsWithRef } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { Country } from '@dmrdev/valtry';
import type { FormFieldProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { IconBlockWhite } from '@/app/icons/chat';
import { ChooseCountryPage } from '../../modals/countries/ChooseCountryPage';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { mayRewrite } from '@/platform/tidy-typing';

import { PrimaryText } from '../../text';
import { CountryButton } from './CountryButton';
import { formatNationalNumber, readInternationalNumber } from './national-number';

/** The three names are also those in which a device remembers the last login. */
export interface PhoneInputValue {
  /** Such as "FR". */
  countryCode: string;
  /** Such as "+33". */
  areaCode: string;
  /** The number as it is written within the country. */
  valueInput: string;
}

interface InputPhoneProps extends FormFieldProps<PhoneInputValue> {
  /** Country, prefix without "+" and flag belong to the caller, who hears of another choice. */
  countryCode?: string;
  /**
   * Belongs to countryCode and should change together with it, as the stored value is rebuilt when
   * the country changes and takes its prefix from here.
   */
  areaCode?: string;
  flag_url?: string;
  /**
   * Called after every edit too, mostly with the country that is already set, and with an empty id
   * while none is known. The caller must put up with such repeats.
   */
  onSelectedCountry: (country: Pick<Country, 'id'>) => void;
  highlightCountry?: Country;
  /**
   * Also keeps a typed or pasted prefix from switching the country.
   */
  lockChooseCountry?: boolean;
  labelField?: string;
  description?: string;
  showError?: boolean;
  /** Keeps the error's place free, so that nothing jumps. */
  alwaysShowError?: boolean;
  /** Dark texts, for a light background. */
  blackTheme?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /**
   * Spread after the field's own props, so an onBlur, onChangeText or value in here replaces the
   * one that does the formatting. A style in here is itself replaced; inputStyle is the way in.
   */
  textInputProps?: ComponentPropsWithRef<typeof TextInput>;
}

export function InputPhone({
  input,
  meta,
  countryCode = '',
  areaCode = '',
  flag_url,
  onSelectedCountry,
  highlightCountry,
  lockChooseCountry,
  labelField,
  description,
  showError = true,
  alwaysShowError,
  blackTheme,
  containerStyle,
  inputContainerStyle,
  inputStyle,
  textInputProps,
}: InputPhoneProps) {
  // The country page gets the setter itself, so what it passes to onClickCountry decides whether
  // it stays open.
  const [isChoosing, setIsChoosing] = useState(false);
  const { getDico } = useDictionary();
  const [hasFocus, setHasFocus] = useState(false);
  const shown = input.value ? input.value.valueInput : '';
  // An error shows only once the field was touched. With showError off, alwaysShowError still
  // keeps the place, but empty.
  const isWrong = showError && meta.touched && Boolean(meta.error);
  const color = blackTheme ? STYLES.NEUTRAL_BLUE_900 : LIGHT_COLORS.WHITE;

  // Stores "33" as "+33", and no prefix as an empty text rather than a lone "+".
  const valueOf = (valueInput: string): PhoneInputValue => ({
    countryCode,
    areaCode: areaCode && `+${areaCode}`,
    valueInput,
  });

  // A number of one country means nothing in another. One typed before any was known stays.
  useOnChange(countryCode, (before) => {
    // After a typed prefix or a change made by take, the value already carries the new country and
    // must not be emptied.
    if (input.value && input.value.countryCode === countryCode) return;
    // Only a change between two known countries empties the field. From none to FR, "612345678"
    // becomes "06 12 34 56 78".
    const isOther = before && countryCode;
    input.onChange(valueOf(isOther ? '' : formatNationalNumber(shown, countryCode, areaCode)));
  });

  // A whole number with its prefix wins and brings its own country along; all else is read as a
  // number of the current one.
  const read = (text: string) =>
    (!lockChooseCountry && readInternationalNumber(text)) ||
    valueOf(formatNationalNumber(text, countryCode, areaCode));

  // The value goes first, with its new country in it, so that the change of the country prop that
  // follows finds them equal and leaves the number alone.
  function take(value: PhoneInputValue) {
    input.onChange(value);
    // Where the member is may become known later, and mustn't take the typed number away.
    onSelectedCountry({ id: value.countryCode });
  }

  // Typed in front of a number, a prefix is another country's until it is whole.
  const change = (text: string) => take(mayRewrite(shown, text) ? read(text) : valueOf(text));

  function leave() {
    setHasFocus(false);
    const value = read(shown);
    // Unchanged text isn't sent, so passing through an empty field doesn't create a value.
    if (value.valueInput !== shown) take(value);
  }

  // Later styles win in the row: the red of an error covers the green of the focus, and
  // inputContainerStyle covers both.
  return (
    <View style={containerStyle}>
      {labelField && (
        <PrimaryText color={color} style={styles.label}>
          {labelField}
        </PrimaryText>
      )}
      <View
        style={[
          styles.row,
          { borderColor: blackTheme ? STYLES.NEUTRAL_BLUE_200 : STYLES.NEUTRAL_BLUE_900 },
          hasFocus && styles.focusedRow,
          isWrong && styles.wrongRow,
          inputContainerStyle,
        ]}
      >
        <CountryButton
          areaCode={areaCode}
          color={color}
          disabled={lockChooseCountry}
          flag={flag_url}
          onPress={() => setIsChoosing(true)}
        />
        <View style={[styles.divider, isWrong && styles.wrongDivider]} />
        <TextInput
          accessibilityLabel={getDico('phone_number')}
          allowFontScaling={false}
          keyboardType="number-pad"
          onBlur={leave}
          onChangeText={change}
          onFocus={() => setHasFocus(true)}
          placeholderTextColor={STYLES.NEUTRAL_BLUE_600}
          selectionColor={STYLES.GREEN_300}
          testID="input-phone"
          value={shown}
          {...textInputProps}
          style={[styles.input, { color }, inputStyle]}
        />
      </View>
      {(isWrong || alwaysShowError) && (
        <PrimaryText
          accessibilityLiveRegion="polite"
          color={STYLES.CRIMSON_500}
          size={14}
          style={styles.error}
        >
          {isWrong && meta.error}
        </PrimaryText>
      )}
      {description && (
        <View style={styles.description}>
          <IconBlockWhite fillColor={color} />
          <PrimaryText color={color} size={12} style={styles.descriptionText}>
            {description}
          </PrimaryText>
        </View>
      )}
      <ChooseCountryPage
        highlightCountry={highlightCountry}
        onClickCountry={setIsChoosing}
        onSelectedCountry={onSelectedCountry}
        open={isChoosing}
      />
    </View>
  );
}

/**
 * The row's radius is half its height, which makes the ends round, so the two change together.
 */
const styles = StyleSheet.create({
  label: { marginBottom: SPACING.SPACE_8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    borderWidth: 1,
    borderRadius: 26,
  },
  focusedRow: { borderColor: STYLES.GREEN_500 },
  wrongRow: { borderColor: STYLES.CRIMSON_200, backgroundColor: STYLES.CRIMSON_100 },
  divider: { width: 1, height: 24, backgroundColor: STYLES.NEUTRAL_BLUE_200 },
  wrongDivider: { backgroundColor: STYLES.CRIMSON_500 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: SPACING.SPACE_12,
    fontSize: 16,
    fontFamily: STYLES.FONT_WORKSANS_R,
    // The row shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: { minHeight: 42, paddingTop: SPACING.SPACE_8, textAlign: 'center' },
  description: { flexDirection: 'row', gap: SPACING.SPACE_8, marginTop: SPACING.SPACE_8 },
  descriptionText: { flex: 1 },
});
