/*
 * Draws the password sign-in form and checks it before anything is submitted. Form holds the
 * values and runs validateLogin; Fields draws the e-mail or the phone field, then the password.
 * The button and the return key both go through handleSubmit, which leads to onSubmit with
 * complete values or to onError with a single error. The error text and the phone country come
 * from the parent, so a failed check and a server's answer appear in the same place.
 */
import { useRef, type ComponentPropsWithRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import type { Country } from '@dmrdev/valtry';
import { BtnGreen } from '@/app/components/button-shells';
import { InputBordered } from '@/app/components/fields/InputBordered';
import { InputPhone } from '@/app/components/fields/phone/InputPhone';
import { formatNationalNumber } from '@/app/components/fields/phone/national-number';
import { Link } from '@/app/components/Link';
import { BtnTextWhite, Heading, PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { formatInputPhone } from '@/app/helpers/phone';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { PhoneCountry } from '@/app/hooks/use-phone-country';
import { IconEmail, IconLock } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';
import { hideKeyboard } from '@/platform/keyboard';

import { validateLogin, type LoginType, type LoginValues } from './credentials';

interface ForgotPasswordParams {
  loginType: LoginType;
  /**
   * Sent along for an e-mail login too, and undefined while there is no country.
   */
  selectedCountryPhone?: Country;
}

interface PasswordFormProps {
  loginType: LoginType;
  /** What the device remembers of the last time. */
  initialValues?: LoginValues;
  /**
   * Kept outside the form's values; the prefix, flag and placeholder follow it, and
   * onForgotPassword hands its country on.
   */
  phoneCountry: PhoneCountry;
  isSigningIn: boolean;
  /** A dictionary key, or a sentence of the server. */
  error: string;
  /**
   * An empty string takes the message away.
   */
  onError: (error: string) => void;
  /**
   * The kind goes with the values because these have room for both an address and a number, and
   * the receiver must know which one is meant.
   */
  onSubmit: (loginType: LoginType, values: LoginValues) => void;
  onForgotPassword: (params: ForgotPasswordParams) => void;
  onRegister: () => void;
}

function Fields({
  loginType,
  phoneCountry,
  isSigningIn,
  error,
  onError,
  onSubmit,
  onForgotPassword,
  onRegister,
  values,
  errors,
  touched,
  handleSubmit,
}: PasswordFormProps & FormProps<LoginValues>) {
  const { getDico } = useDictionary();
  // Lets the return key move the focus into the password field.
  const password = useRef<TextInput>(null);

  // The keyboard is hidden only once the values have passed, so that after an error the member can
  // type on. Of several errors just the first in the object is shown, which is why the order of
  // the keys in validateLogin matters. If there is none, the message is emptied.
  const submit = handleSubmit(
    (complete) => {
      hideKeyboard();
      onSubmit(loginType, complete);
    },
    (errors) => onError(Object.values(errors)[0] ?? ''),
  );
  // The return key leads on to what is still missing.
  const handleReturn = () => (values.password ? submit() : password.current?.focus());
  // Shared by the login and the password input. The value 'submit' sends the event without
  // blurring the input, so the keyboard need not close and open again when the focus moves on to
  // the password.
  const returnKey = { onSubmitEditing: handleReturn, submitBehavior: 'submit' } as const;

  return (
    // In a browser this is a real form, which its password manager knows how to fill.
    <View role="form" style={styles.form}>
      <Heading accessibilityRole="header" textAlign="center">
        {capitalize(getDico('i_log_in'))}
      </Heading>
      {loginType === 'EMAIL' ? (
        <Field
          IconStart={<IconEmail />}
          accessibilityLabel={getDico('email')}
          component={InputBordered}
          containerStyle={styles.field}
          keyboardType="email-address"
          name="username"
          placeholder={getDico('email')}
          testID="input-username"
          textInputProps={{
            ...returnKey,
            autoCapitalize: 'none',
            autoComplete: 'username',
            autoCorrect: false,
            returnKeyType: 'next',
          }}
        />
      ) : (
        <PhoneField
          choice={phoneCountry}
          isWrong={Boolean(touched.phone_number && errors.phone_number)}
          label={getDico('phone_number')}
          textInputProps={returnKey}
        />
      )}
      <Field
        IconStart={<IconLock />}
        accessibilityLabel={getDico('password_title')}
        component={InputBordered}
        containerStyle={styles.field}
        name="password"
        placeholder={getDico('password_title')}
        secureEye
        testID="input-password"
        textInputProps={{
          ...returnKey,
          autoComplete: 'current-password',
          ref: password,
          returnKeyType: 'go',
        }}
        type="password"
      />
      {error !== '' && (
        <PrimaryText
          accessibilityLiveRegion="polite"
          color={STYLES.CRIMSON_600}
          size={14}
          testID="text-login-error"
          textAlign="center"
        >
          {getDico(error)}
        </PrimaryText>
      )}
      <BtnGreen
        accessibilityLabel={capitalize(getDico('i_log_in'))}
        aria-busy={isSigningIn}
        aria-disabled={isSigningIn}
        disabled={isSigningIn}
        onPress={submit}
        testID="login"
      >
        {isSigningIn ? (
          <LoadingMaterialIndicator />
        ) : (
          <BtnTextWhite size={16}>{capitalize(getDico('i_log_in'))}</BtnTextWhite>
        )}
      </BtnGreen>
      <Link
        color={STYLES.GREEN_600}
        onPress={() => onForgotPassword({ loginType, selectedCountryPhone: phoneCountry.country })}
        style={styles.forgotten}
        testID="link-forgot-password"
        text={getDico('forgot_password')}
        textDecorationLine="underline"
      />
      <View style={styles.register}>
        <PrimaryText size={14}>{getDico('you_dont_have_an_account')}</PrimaryText>
        <Link
          color={STYLES.GREEN_600}
          font={STYLES.FONT_WORKSANS_SB}
          onPress={onRegister}
          testID="link-register"
          text={getDico('register_for_free')}
        />
      </View>
    </View>
  );
}

interface PhoneFieldProps {
  choice: PhoneCountry;
  /**
   * Reddens the border only; the message itself stands below the password. The caller sets it once
   * the field has been touched and has an error, so an untouched form shows no red.
   */
  isWrong: boolean;
  label: string;
  textInputProps: ComponentPropsWithRef<typeof TextInput>;
}

/**
 * Picking a country calls choose with its id, and the new prefix, code and flag come back through
 * choice. showError is off because the form has one place for its message. The keys after the
 * spread win over what the caller passes in, so label, test id and return key are settled here.
 */
const PhoneField = ({ choice, isWrong, label, textInputProps }: PhoneFieldProps) => (
  <Field
    areaCode={choice.prefix}
    blackTheme
    component={InputPhone}
    countryCode={choice.code}
    flag_url={choice.country?.flag_url_circle}
    highlightCountry={choice.countryHere}
    inputContainerStyle={isWrong && styles.wrong}
    name="phone_number"
    onSelectedCountry={({ id }) => choice.choose(id)}
    showError={false}
    textInputProps={{
      ...textInputProps,
      accessibilityLabel: label,
      autoComplete: 'tel-national',
      placeholder: formatNationalNumber(formatInputPhone(choice.code).placeHolder, choice.code),
      returnKeyType: 'next',
      testID: 'input-phone-number',
    }}
  />
);

/**
 * The wrapper adds values, errors, touched and handleSubmit to the props that the parent gives.
 */
export const PasswordForm = Form<LoginValues, PasswordFormProps>({
  form: 'LoginForm',
  initialValues: { username: '', password: '' },
  validate: validateLogin,
  // An edit clears the message, which would otherwise still stand there while the member mends the
  // field. The text lives in the parent, hence the call through the props.
  onChange: (_values, _dispatch, { onError }) => onError(''),
})(Fields);

const styles = StyleSheet.create({
  form: { gap: SPACING.SPACE_16 },
  field: { marginBottom: 0, borderRadius: 26 },
  wrong: { borderColor: STYLES.CRIMSON_500 },
  forgotten: { alignSelf: 'center' },
  register: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: SPACING.SPACE_4,
  },
});
