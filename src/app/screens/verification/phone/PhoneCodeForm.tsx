import { StyleSheet, View } from 'react-native';

import { InputCode } from '@/app/components/fields/InputCode';
import { CountDownSendMessage } from '@/app/components/fields/verification/CountDownSendMessage';
import { type CodeValues, readCode } from '@/app/components/fields/verification/validators';
import { androidGetOtp } from '@/app/components/hocs/android-get-otp';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LoadingCheckCodeSms } from '@/app/icons/LoadingCheckCodeSms';
import { STYLES } from '@/app/theme';

import { PhonePage } from './PhonePage';
import { CODE_FORM } from './use-phone-verification';

interface PhoneCodeFormProps {
  /** As it is shown. */
  phoneNumber: string;
  /** A dictionary key, or a sentence of the server. */
  errorMsg: string;
  loading: boolean;
  onEditPhone: () => void;
  onSubmit: (code: string) => void;
  onResend: () => void;
}

type WithOtp = PhoneCodeFormProps & { otp: string };

function CodePage({
  phoneNumber,
  errorMsg,
  loading,
  otp,
  handleSubmit,
  onEditPhone,
  onSubmit,
  onResend,
}: WithOtp & FormProps<CodeValues>) {
  const { getDico } = useDictionary();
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
      {errorMsg ? (
        <PrimaryText color={STYLES.CRIMSON_500} role="alert" size={14} textAlign="center">
          {getDico(errorMsg)}
        </PrimaryText>
      ) : null}
      <View>
        <Field
          autoSubmit
          component={InputCode}
          handleSubmit={handleSubmit(({ checkCode }) => onSubmit(readCode(checkCode)))}
          name="checkCode"
          otp={otp}
        />
        <CountDownSendMessage onPressResend={onResend} />
      </View>
      {loading && (
        <View style={styles.waiting}>
          <LoadingCheckCodeSms duration={2000} />
        </View>
      )}
    </PhonePage>
  );
}

/** The code goes out by itself with its fourth digit, typed or read from the SMS. */
export const PhoneCodeForm = androidGetOtp()<PhoneCodeFormProps>(
  Form<CodeValues, WithOtp>({ form: CODE_FORM })(CodePage),
);

const styles = StyleSheet.create({ waiting: { alignItems: 'center' } });
