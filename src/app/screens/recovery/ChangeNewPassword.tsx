/*
 * Sets the new password with the reset token that the code step passed on, then clears what the
 * recovery has left in the store and moves to the success screen. Without a token there is nothing
 * to submit, and `StartOver` takes the place of the form. The address or number from the route
 * goes along with the request; the number wins when both are there.
 */
import { useDispatch } from 'react-redux';

import { clearSubmitResetPassword, submitResetPassword } from '@dmrdev/valtry';
import { destroyForm } from '@dmrdev/valtry/core/state/form';
import { TemplateChangePassWord } from '@/app/components/fields/verification/TemplateChangePassWord';
import {
  type PasswordValues,
  validateChangePass,
} from '@/app/components/fields/verification/validators';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import type { ScreenProps } from '@/app/navigation/routes';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { checkRemoveRememberDeviceWhenResetPassword } from '@/app/service/remember-device';

import { FORMS } from './forms';
import { StartOver } from './StartOver';

type Props = ScreenProps<'ChangeNewPassword'>;

function NewPassword({ navigation, route, ...form }: Props & FormProps<PasswordValues>) {
  const dispatch = useDispatch();
  const { send, isBusy } = useOwnRequest('resetPassword');
  const { resetToken, phone, email } = route.params ?? {};

  async function change({ password = '', confirmPassword = '' }: PasswordValues) {
    // The assertion holds because the form, and with it this function, is rendered only when there
    // is a token.
    const request = submitResetPassword(resetToken!, password, confirmPassword, phone || email);
    const { data, error } = await send(request);
    // On a failure nothing is cleared, so the visitor can correct the password and submit again
    // with the same token.
    if (error || !data) return;
    void LogService.sendLogAnalyticEvent(
      phone
        ? ANALYTIC_EVENTS.RESET_PASSWORD_PHONE_SUCCESS
        : ANALYTIC_EVENTS.RESET_PASSWORD_EMAIL_SUCCESS,
    );
    dispatch(clearSubmitResetPassword());
    for (const name of Object.values(FORMS)) dispatch(destroyForm(name));
    // The visitor may have left while the request ran; the clearing above still has to happen, but
    // the navigation is then left alone.
    if (navigation.isFocused()) {
      // What led here is used up: back leads to the welcome screen.
      navigation.popTo('Home');
      navigation.navigate('ChangeNewPasswordSuccess');
    }
    if (data.SUCCESS?.uuid) void checkRemoveRememberDeviceWhenResetPassword(data.SUCCESS.uuid);
  }

  if (!resetToken) return <StartOver />;
  return (
    <TemplateChangePassWord
      form={form}
      goBack={navigation.goBack}
      isDisplayErrorField
      isLoading={isBusy}
      onEventClick={() => LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_RESET_PASSWORD_EYE)}
      onSubmitData={change}
    />
  );
}

/**
 * The form outlives its screen, so it is `change` that drops it, along with the others in `FORMS`,
 * after a success.
 */
export const ChangeNewPassword = Form<PasswordValues, Props>({
  form: FORMS.password,
  validate: validateChangePass,
  destroyOnUnmount: false,
})(NewPassword);
