/*
 * A checkbox with a label for use in a form. The form owns the value and the error: the box reads
 * them from input and meta, and a press reports the opposite of the value shown. An error counts
 * only once the field has been touched, and two separate flags decide whether it appears as a
 * text, as a red border, or as both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { FormFieldProps } from '@/app/forms/types';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Error } from '../../Error';
import { Glyph } from '../../Glyph';
import { PrimaryText } from '../../text';

interface CheckboxFieldProps extends FormFieldProps<boolean> {
  label?: string;
  /** In place of the label, such as a sentence with links. */
  labelAsElement?: ReactNode;
  /** Dark, for a light background. */
  isDark?: boolean;
  /**
   * Puts the error text below the row. It doesn't colour the box, which is up to the next flag.
   */
  showValidation?: boolean;
  isDisplayCheckBoxError?: boolean;
  disabled?: boolean;
  checkedIconColor?: string;
  /**
   * Replaces the default green as a whole instead of adding to it. A style without a border colour
   * leaves the border in the colour of the label.
   */
  checkedStyle?: StyleProp<ViewStyle>;
  uncheckedStyle?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  /**
   * Falls back to the label. Where only labelAsElement is given, this is what names the box for a
   * screen reader.
   */
  accessibilityLabel?: string;
  testID?: string;
}

export function CheckboxField({
  input,
  meta,
  label,
  labelAsElement,
  isDark,
  showValidation,
  isDisplayCheckBoxError,
  disabled,
  checkedIconColor = LIGHT_COLORS.WHITE,
  checkedStyle = styles.checked,
  uncheckedStyle,
  checkboxStyle,
  accessibilityLabel = label,
  testID,
}: CheckboxFieldProps) {
  // A form may hold nothing yet. An undefined or null value counts as unchecked, so the first
  // press reports true.
  const isChecked = Boolean(input.value);
  const isWrong = meta.touched && Boolean(meta.error);
  const color = isDark ? STYLES.NEUTRAL_BLUE_900 : LIGHT_COLORS.WHITE;
  return (
    <View>
      <View style={[styles.row, checkboxStyle]}>
        <Touchable
          accessibilityLabel={accessibilityLabel}
          accessibilityRole="checkbox"
          aria-checked={isChecked}
          aria-disabled={disabled}
          disabled={disabled}
          hitSlop={12}
          onPress={() => input.onChange(!isChecked)}
          style={[
            styles.box,
            { borderColor: color },
            isChecked ? checkedStyle : uncheckedStyle,
            isWrong && isDisplayCheckBoxError && styles.wrong,
          ]}
          testID={testID}
        >
          {isChecked && <Glyph color={checkedIconColor} name="done" size={16} />}
        </Touchable>
        <View style={styles.label}>
          {labelAsElement ?? (
            <PrimaryText color={color} size={14}>
              {label}
            </PrimaryText>
          )}
        </View>
      </View>
      {isWrong && showValidation && <Error text={meta.error} />}
    </View>
  );
}

/**
 * The box lists "wrong" last, so its red border also wins over the border of a checked box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_12 },
  label: { flex: 1 },
  box: {
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: LIGHT_COLORS.GREEN_500, backgroundColor: LIGHT_COLORS.GREEN_500 },
  wrong: { borderColor: STYLES.CRIMSON_500 },
});
