import { StyleSheet, View } from 'react-native';

import type { FormErrors, FormFieldProps } from '@/app/forms/types';
import { normalize } from '@/app/helpers/text';
import { getDico } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../text';
import { InputBordered } from './InputBordered';

/** The validation of a form whose field `confirm` takes this word of the dictionary. */
export const expectWord =
  (key: string) =>
  ({ confirm = '' }: { confirm?: string }): FormErrors => {
    const word = getDico(key);
    if (!confirm.trim()) return { confirm: getDico('field_must_not_empty') };
    if (normalize(confirm).trim() === normalize(word).trim()) return {};
    return { confirm: getDico('did_not_write_delete', { delete: word }) };
  };

interface BorderInputProps extends FormFieldProps<string> {
  placeholder: string;
  testID?: string;
}

/** Takes the word with which a member confirms what can't be undone. */
export function BorderInput(field: BorderInputProps) {
  const error = field.meta.touched && field.meta.error;
  return (
    <View onBlur={field.input.onBlur}>
      <InputBordered
        {...field}
        accessibilityLabel={field.placeholder}
        containerStyle={[styles.box, Boolean(error) && styles.wrong]}
        textInputProps={{ autoCapitalize: 'none', autoCorrect: false }}
      />
      <View style={styles.below}>
        {error ? (
          <PrimaryText
            color={STYLES.CRIMSON_600}
            fontFamily={STYLES.FONT_WORKSANS_M}
            lineHeight={18}
            role="alert"
            size={14}
            testID="text-error-confirm"
            textAlign="center"
          >
            {error}
          </PrimaryText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: SPACING.SPACE_8, borderRadius: 1000 },
  wrong: { borderColor: STYLES.CRIMSON_100, backgroundColor: STYLES.CRIMSON_100 },
  // Kept free: leaving the field must not move the button that is being pressed.
  below: { minHeight: 36 },
});
