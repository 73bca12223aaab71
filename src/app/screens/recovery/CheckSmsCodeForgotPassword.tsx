/*
 * Checks the code that was sent to a phone or an address and, once it is accepted, carries the
 * reset token on to the password screen. Submitting only dispatches; the answer comes back through
 * the store, where a change handler tells success from a wrong code. `useCodeCheck` joins the
 * form, the stored counters and `send`, and gives back the function that empties the boxes.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector, useStore } from 'react-redux';

import {
  checkForgotPasswordPhoneEmail,
  clearCheckForgotPassword,
  resendSmsForgotPasswordPhoneEmail,
  type ApplicationState,
} from '@dmrdev/valtry';
import { TemplateCheckCodeSMSPage } from '@/app/components/fields/verification/TemplateCheckCodeSMSPage';
import { useCodeCheck } from '@/app/components/fields/verification/use-code-check';
import {
  type CodeValues,
  validateInputCode,
} from '@/app/components/fields/verification/validators';
import { androidGetOtp } from '@/app/components/hocs/android-get-otp';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { dataStorageCheckForgotPassword } from '@/app/helpers/request-counters';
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
  ...form
}: Props & { otp: string } & FormProps<CodeValues>) {
  const dispatch = useDispatch();
  const check = useSelector((state: ApplicationState) => state.checkForgotPasswordPhoneEmail);
  const { email = '', phone = '', request_id = '' } = route.params?.data ?? {};
  const store = useStore<ApplicationState>();
  function send(code: string) {
    // Reads the form from the store when it is called, not the values of the render that sent the
    // code. With "1234" sent, boxes that now hold "1235" count as corrected; "1234" or empty boxes
    // don't.
    const isCorrected = () => {
      const { checkCode }: CodeValues = store.getState().form[FORMS.code]?.values ?? {};
      return ![code, ''].includes(Object.values(checkCode ?? {}).join(''));
    };
    dispatch(
      checkForgotPasswordPhoneEmail(!phone, { code, request_id, email, phone }, isCorrected),
    );
  }
  const { empty } = useCodeCheck(form, { counters: dataStorageCheckForgotPassword, check, send });

  // An accepted code is used up. Empty boxes take the focus, so they wait until they are back.
  const isFocused = useIsFocused();
  useOnChange(isFocused, () => {
    if (isFocused) empty();
  });

  // Acts only on the step from fetching to done, so an answer already in the store when the screen
  // opens sets nothing off. A wrong code is counted for the way in use, phone or email. A good one
  // is cleared from the store and resets all counts before the next screen opens.
  useOnChange(check, (before) => {
    if (!before.isFetching || check.isFetching) return;
    if (check.error) return void noteWrongCode(phone ? 'PHONE_NUMBER' : 'EMAIL', check.error);
    const resetToken: string | undefined = check.data?.resetToken;
    if (!resetToken) return;
    dispatch(clearCheckForgotPassword());
    forgetAllCounts();
    navigation.navigate('ChangeNewPassword', { resetToken, email, phone });
  });

  // The request's id ties the code to what was sent; without it no check is possible.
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

/**
 * `androidGetOtp` has to be the outer wrapper, since the form inside it expects `otp` as a prop.
 */
export const CheckSmsCodeForgotPasswordPage = androidGetOtp()<Props>(
  Form<CodeValues, Props & { otp: string }>({ form: FORMS.code, validate: validateInputCode })(
    CheckCode,
  ),
);
