import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';

import {
  checkForgotPasswordPhoneEmail,
  clearCheckForgotPassword,
  displayError,
  resendSmsForgotPasswordPhoneEmail,
  type ApplicationState,
} from '@dmrdev/valtry';
import { TemplateCheckCodeSMSPage } from '@/app/components/fields/verification/TemplateCheckCodeSMSPage';
import {
  type CodeValues,
  readCode,
  validateInputCode,
} from '@/app/components/fields/verification/validators';
import { androidGetOtp } from '@/app/components/hocs/android-get-otp';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { dataStorageCheckForgotPassword, mayTryCode } from '@/app/helpers/request-counters';
import { useOnChange } from '@/app/hooks/use-on-change';
import type { ScreenProps } from '@/app/navigation/routes';

import { FORMS } from './forms';
import { forgetAllCounts, noteWrongCode } from './limits';
import { StartOver } from './StartOver';

type Props = ScreenProps<'CheckSmsCodeForgotPassword'>;

function CheckCode({
  navigation,
  route,
  otp,
  values,
  reset,
}: Props & { otp: string } & FormProps<CodeValues>) {
  const dispatch = useDispatch();
  const check = useSelector((state: ApplicationState) => state.checkForgotPasswordPhoneEmail);
  const { email = '', phone = '', request_id = '' } = route.params?.data ?? {};
  const code = readCode(values.checkCode);

  async function handleSubmitCheckCode() {
    if (!(await mayTryCode(dataStorageCheckForgotPassword))) {
      reset();
      return void dispatch(displayError('send_code_max_time'));
    }
    dispatch(checkForgotPasswordPhoneEmail(!phone, { code, request_id, email, phone }));
  }

  // Each answer to a wrong code costs a try, also to one that is only half corrected.
  useOnChange(code, () => {
    if (code && !check.isFetching) void handleSubmitCheckCode();
  });

  // An accepted code is used up. Empty boxes take the focus, so they wait until they are back.
  const isFocused = useIsFocused();
  useOnChange(isFocused, () => {
    if (isFocused) reset();
  });

  useOnChange(check, (before) => {
    if (!before.isFetching || check.isFetching) return;
    if (check.error) {
      reset();
      return void noteWrongCode(phone ? 'PHONE_NUMBER' : 'EMAIL', check.error);
    }
    const resetToken: string | undefined = check.data?.resetToken;
    if (!resetToken) return;
    dispatch(clearCheckForgotPassword());
    forgetAllCounts();
    navigation.navigate('ChangeNewPassword', { resetToken, email, phone });
  });

  if (!request_id) return <StartOver />;
  return (
    <TemplateCheckCodeSMSPage
      data={{ phone, email, otp }}
      goBack={navigation.goBack}
      loading={check.isFetching}
      onPressResend={() => dispatch(resendSmsForgotPasswordPhoneEmail(email, request_id))}
    />
  );
}

export const CheckSmsCodeForgotPasswordPage = androidGetOtp()<Props>(
  Form<CodeValues, Props & { otp: string }>({ form: FORMS.code, validate: validateInputCode })(
    CheckCode,
  ),
);
