import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { InputCode } from '@/app/components/fields/InputCode';
import { CountDownSendMessage } from '@/app/components/fields/verification/CountDownSendMessage';
import { useCodeCheck } from '@/app/components/fields/verification/use-code-check';
import type { CodeValues } from '@/app/components/fields/verification/validators';
import { androidGetOtp } from '@/app/components/hocs/android-get-otp';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { dataStorageCheckEditPhone } from '@/app/helpers/request-counters';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LoadingCheckCodeSms } from '@/app/icons/LoadingCheckCodeSms';
import { STYLES } from '@/app/theme';

import { PhonePage } from './PhonePage';

interface PhoneCodeFormProps {
  /** As it is shown. */
  phoneNumber: string;
  /** A dictionary key, or a sentence of the server. */
  errorMsg: string;
  onEditPhone: () => void;
  onSubmit: (code: string) => void;
  onResend: () => void;
}

type WithOtp = PhoneCodeFormProps & { otp: string };

function CodePage({
  phoneNumber,
  errorMsg,
  otp,
  onEditPhone,
  onSubmit,
  onResend,
  ...form
}: WithOtp & FormProps<CodeValues>) {
  const { getDico } = useDictionary();
  const check = useSelector((state: ApplicationState) => state.checkSmsCodeVerify);
  const { isCorrected } = useCodeCheck(form, {
    counters: dataStorageCheckEditPhone,
    check,
    send: onSubmit,
  });
  return (
    <PhonePage
      head={
        <>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>{phoneNumber}</PrimaryText>
          <Link
            color={STYLES.GREEN_500}
            font={STYLES.FONT_WORKSANS_SB}
            onPress={onEditPhone}
            testID="btn-edit-phone"
            text={getDico('modify')}
          />
        </>
      }
      text="sms_to_your_phone_number"
      title="my_code"
    >
      {errorMsg && !isCorrected ? (
        <PrimaryText color={STYLES.CRIMSON_500} role="alert" size={14} textAlign="center">
          {getDico(errorMsg)}
        </PrimaryText>
      ) : null}
      <View>
        <Field component={InputCode} name="checkCode" otp={otp} />
        <CountDownSendMessage onPressResend={onResend} />
      </View>
      {check.isFetching && (
        <View style={styles.waiting}>
          <LoadingCheckCodeSms duration={2000} />
        </View>
      )}
    </PhonePage>
  );
}

/** The code goes out by itself with its fourth digit, typed or read from the SMS. */
export const PhoneCodeForm = androidGetOtp()<PhoneCodeFormProps>(
  Form<CodeValues, WithOtp>({ form: 'editPhoneCodeVerification' })(CodePage),
);

const styles = StyleSheet.create({ waiting: { alignItems: 'center' } });
