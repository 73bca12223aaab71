/*
 * Draws the step in which a new password is typed and then repeated. The values, the touched flags
 * and the errors live in the form that the parent passes in, while this component adds only the
 * focus handling and the choice of the one error to show. The return key and the button share one
 * `submit`, which hands the values to `onSubmitData` through the form.
 */
import { useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Field } from '@/app/forms/Field';
import type { FormProps } from '@/app/forms/types';
import { withColon } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLock } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../../text';
import { InputBordered, type InputBorderedProps } from '../InputBordered';
import { ShowErrorVerify } from './ShowErrorVerify';
import type { PasswordValues } from './validators';
import { VerificationButton, VerificationCard, VerificationStep } from './VerificationStep';

/**
 * The names must be keys of the form's values, as touched flags and errors are looked up by them.
 * The order sets both the layout and which error comes first.
 */
const FIELDS = [
  { name: 'password', label: 'new_password', placeholder: 'password_here' },
  { name: 'confirmPassword', label: 're_enter_new_password', placeholder: 'confirm_password_here' },
];

interface TemplateChangePassWordProps {
  form: FormProps<PasswordValues>;
  isLoading: boolean;
  /**
   * Without this flag no error panel is drawn, even if a touched field has an error.
   */
  isDisplayErrorField?: boolean;
  onSubmitData: (values: PasswordValues) => void;
  /** The eye of a field was pressed. */
  onEventClick?: InputBorderedProps['onCallBackSecureTextEntry'];
  goBack: () => void;
}

/** Takes the new password twice. */
export function TemplateChangePassWord({
  form,
  isLoading,
  isDisplayErrorField,
  onSubmitData,
  onEventClick,
  goBack,
}: TemplateChangePassWordProps) {
  const { getDico } = useDictionary();
  // Lets the return key move the focus to the second field.
  const confirmation = useRef<TextInput>(null);
  const submit = form.handleSubmit(onSubmitData);
  // Serves both fields. With the confirmation still empty, return moves there; once it is filled,
  // return submits from either field, unless a request is running. `submitBehavior: 'submit'`
  // keeps the field from losing focus by itself, so the keyboard need not close on the way.
  function handleReturn() {
    if (!form.values.confirmPassword) confirmation.current?.focus();
    else if (!isLoading) submit();
  }
  // Gives the first error among the touched fields. If both have one, the password's is shown and
  // the confirmation's waits until that is solved; an empty string counts as no error.
  const error = FIELDS.map(({ name }) => form.touched[name] && form.errors[name]).find(Boolean);
  return (
    <VerificationStep
      goBack={goBack}
      isLoading={isLoading}
      styleTitle={styles.title}
      title="new_password"
    >
      <VerificationCard>
        {isDisplayErrorField && error ? (
          <ShowErrorVerify
            customContaintStyle={styles.error}
            customTextStyle={styles.errorText}
            error={error}
          />
        ) : null}
        {/* In a browser this is a real form, whose password its manager offers to keep. */}
        <View role="form" style={styles.fields}>
          {FIELDS.map(({ name, label, placeholder }) => (
            <View key={name} style={styles.fields}>
              <PrimaryText>
                {name === 'password' ? withColon(getDico(label)) : getDico(label)}
              </PrimaryText>
              <Field
                IconStart={<IconLock />}
                accessibilityLabel={getDico(label)}
                component={InputBordered}
                eyeColor={STYLES.NEUTRAL_BLUE_900}
                name={name}
                onCallBackSecureTextEntry={onEventClick}
                placeholder={getDico(placeholder)}
                secureEye
                testID={name === 'password' ? 'input-password' : 'input-confirm-password'}
                textInputProps={{
                  autoComplete: 'new-password',
                  onSubmitEditing: handleReturn,
                  ref: name === 'confirmPassword' ? confirmation : undefined,
                  submitBehavior: 'submit',
                }}
                type="password"
              />
            </View>
          ))}
        </View>
        <VerificationButton
          isLoading={isLoading}
          label="reset_my_password"
          onPress={submit}
          testID="btn-reset-password"
        />
      </VerificationCard>
    </VerificationStep>
  );
}

/**
 * `error` and `errorText` override the top margin and the 65% text width that `ShowErrorVerify`
 * sets. `fields` spaces the two blocks as well as the label and input within each.
 */
const styles = StyleSheet.create({
  title: { fontSize: 18, lineHeight: 24 },
  error: { marginTop: 0 },
  errorText: { width: '90%' },
  fields: { gap: SPACING.SPACE_8 },
});
