/*
 * Draws the first step of a password reset, where the member enters an e-mail address or a phone
 * number. `typeForm` selects the field, and from it follow the texts, the error and the input
 * component. The inputs only mark themselves as wrong, while the message is drawn once below them
 * by the parent component. Return key and button both run the same `submit`, and the values stay
 * in the form passed in.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Country } from '@dmrdev/valtry';
import type { LOGIN_TYPES } from '@/app/constants/tables';
import { Field } from '@/app/forms/Field';
import type { FormProps } from '@/app/forms/types';
import { formatInputPhone } from '@/app/helpers/phone';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEmail } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';

import { Error } from '../../Error';
import { Link } from '../../Link';
import { Span } from '../../text';
import { InputBordered } from '../InputBordered';
import { InputPhone } from '../phone/InputPhone';
import type { TargetValues } from './validators';
import { VerificationButton, VerificationCard, VerificationStep } from './VerificationStep';

interface TemplateCheckPhoneProps {
  form: FormProps<TargetValues>;
  /**
   * Anything but `EMAIL` shows the phone field.
   */
  typeForm: keyof typeof LOGIN_TYPES;
  /** The country's record comes with the list, which may be out of reach. */
  place: { code: string; prefix?: string | number; country?: Country };
  /**
   * Asks for no more than the `id`, so a caller must not count on the rest of the record.
   */
  onSelectedCountry: (country: Pick<Country, 'id'>) => void;
  /**
   * Goes to the button and also disables the link to the other way, so that the field is not
   * swapped during a request.
   */
  isLoading: boolean;
  /** Gets the field on show alone. */
  onSubmitData: (values: TargetValues) => void;
  onTryAnotherWay: () => void;
  goBack: () => void;
}

/** Asks where the code shall go: to an e-mail address or to a phone. */
export function TemplateCheckPhone(props: TemplateCheckPhoneProps) {
  // `props` is kept whole because the chosen input gets all of it further down.
  const { form, typeForm, isLoading, onSubmitData, onTryAnotherWay, goBack } = props;
  const { getDico } = useDictionary();
  const isEmail = typeForm === 'EMAIL';
  const field = isEmail ? 'email' : 'phoneNumber';
  // An untouched field shows no error, so the page does not open with a complaint.
  const error = form.touched[field] ? form.errors[field] : undefined;
  const submit = form.handleSubmit((values) => onSubmitData({ [field]: values[field] }));
  // Both candidates are defined at module level, so a render keeps the mounted input and its
  // focus. Changing `typeForm` swaps the component, and `PhoneField` then mounts anew and clears
  // its number.
  const Input = isEmail ? EmailField : PhoneField;
  return (
    <VerificationStep
      goBack={goBack}
      subtitle={isEmail ? 'fogot_password_description' : 'phone_fogot_password_description'}
      title="forgot_password"
    >
      <VerificationCard>
        <Input {...props} isWrong={Boolean(error)} onReturn={submit} />
        {error && (
          <View testID="error-content-forgot-password">
            <Error containerStyle={styles.error} text={error} textStyle={styles.errorText} />
          </View>
        )}
        <VerificationButton
          isLoading={isLoading}
          label="send_code"
          onPress={submit}
          testID="btn-send-code"
        />
        <View style={styles.otherWay}>
          <Span textAlign="center">
            {getDico(isEmail ? 'dont_have_access_to_your_email' : 'dont_have_access_to_your_phone')}
          </Span>
          <Link
            disabled={isLoading}
            font={STYLES.FONT_WORKSANS_SB}
            onPress={onTryAnotherWay}
            testID="btn-try-another-way"
            text={getDico('try_another_way')}
          />
        </View>
      </VerificationCard>
    </VerificationStep>
  );
}

interface InputProps extends TemplateCheckPhoneProps {
  /**
   * True once the field is touched and has an error.
   */
  isWrong: boolean;
  onReturn: () => void;
}

/**
 * When wrong, the border, background, text and placeholder all turn red; the reason itself appears
 * below, outside this component.
 */
function EmailField({ isWrong, onReturn }: InputProps) {
  const { getDico } = useDictionary();
  return (
    <Field
      IconStart={<IconEmail />}
      accessibilityLabel={getDico('email')}
      borderColorError={STYLES.CRIMSON_200}
      component={InputBordered}
      containerStyle={[styles.email, isWrong && styles.wrong]}
      customPlaceholderColor={isWrong ? STYLES.CRIMSON_500 : STYLES.NEUTRAL_BLUE_600}
      name="email"
      placeholder="name@example.com"
      testID="input-email"
      textColor={isWrong ? STYLES.CRIMSON_500 : STYLES.NEUTRAL_BLUE_900}
      textInputProps={{ onSubmitEditing: onReturn }}
      type="email"
    />
  );
}

/**
 * `showError` is off because the parent component already draws the message. The prefix may be a
 * number or absent, and is turned into text either way: 33 becomes '33', none becomes ''.
 */
function PhoneField({ form, place, onSelectedCountry, isWrong, onReturn }: InputProps) {
  const { getDico } = useDictionary();
  // The form outlives the screen, and its number may be another country's.
  const clear = useEffectEvent(() => form.change('phoneNumber', undefined));
  // Runs on mount only. The effect event reads the current `form` without being a dependency; with
  // `form` in the list, the number could be wiped while it is being typed.
  useEffect(() => clear(), []);
  return (
    <Field
      areaCode={String(place.prefix ?? '')}
      blackTheme
      component={InputPhone}
      countryCode={place.code}
      flag_url={place.country?.flag_url_circle}
      inputContainerStyle={isWrong && styles.wrong}
      labelField={getDico('phone_number')}
      name="phoneNumber"
      onSelectedCountry={onSelectedCountry}
      showError={false}
      textInputProps={{
        accessibilityLabel: getDico('phone_number'),
        onSubmitEditing: onReturn,
        placeholder: formatInputPhone(place.code).placeHolder,
      }}
    />
  );
}

/**
 * `wrong` is shared by both inputs. `error` takes away the message's own background, so the text
 * stands directly on the card.
 */
const styles = StyleSheet.create({
  email: { marginBottom: 0 },
  wrong: { borderColor: STYLES.CRIMSON_200, backgroundColor: STYLES.CRIMSON_100 },
  error: { backgroundColor: STYLES.TRANSPARENT },
  errorText: { fontWeight: '700' },
  otherWay: { alignItems: 'center', gap: SPACING.SPACE_8, marginTop: 24 },
});
