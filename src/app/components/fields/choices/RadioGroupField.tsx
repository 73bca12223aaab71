/*
 * Shows all options of a form field as bordered rows, with the field's error below them. A press
 * turns the id into a text, stores it in the form and then tells the optional listener.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { FormFieldProps } from '@/app/forms/types';

import { Error } from '../../Error';
import { SPACING } from '@/app/theme';
import { ChoiceGroup } from './ChoiceGroup';
import { ItemSelectBorder, type SelectOption } from './ItemSelectBorder';

interface RadioGroupFieldProps extends FormFieldProps<string> {
  data: SelectOption[];
  /**
   * Gets the same text as the form, after the form.
   */
  customOnChange?: (id: string) => void;
  /**
   * Hides only the error text; the form's own checks go on as before.
   */
  noValidate?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A few choices, all in sight. Their ids are stored as texts. */
export const RadioGroupField = ({
  input,
  meta,
  data,
  customOnChange,
  noValidate,
  containerStyle,
  testID,
}: RadioGroupFieldProps) => (
  <ChoiceGroup style={[styles.group, containerStyle]}>
    {data.map((option) => (
      <ItemSelectBorder
        key={option.id}
        callBack={({ id }) => {
          // Id 3 is stored as "3". A press on the checked row reports its id again, as nothing is
          // compared first.
          input.onChange(String(id));
          customOnChange?.(String(id));
        }}
        checked={String(option.id) === String(input.value)}
        data={option}
        hasBorder
        testID={testID && `${testID}-${option.id}`}
      />
    ))}
    {meta.touched && meta.error && !noValidate && <Error text={meta.error} />}
  </ChoiceGroup>
);

const styles = StyleSheet.create({ group: { gap: SPACING.SPACE_12 } });
