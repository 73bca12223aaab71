/*
 * Asks for the phone number or address that the recovery code should go to. `useCodeRequest` does
 * the asking, and its answer is passed on to the code screen as route data. The visitor can switch
 * between the two ways, which swaps the stored tries first and the form after that.
 */
import { useEffect, useState } from 'react';

import { TemplateCheckPhone } from '@/app/components/fields/verification/TemplateCheckPhone';
import { type TargetValues, validatePhone } from '@/app/components/fields/verification/validators';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { usePhoneCountry } from '@/app/hooks/use-phone-country';
import type { ScreenProps } from '@/app/navigation/routes';
import type { LoginType } from '@/app/screens/login/credentials';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import { FORMS } from './forms';
import { forgetAllCounts, switchTries } from './limits';
import { useCodeRequest } from './use-code-request';

/**
 * Keyed by the way being left: from `EMAIL` the visitor goes to `PHONE_NUMBER`, and the event
 * names the screen that was left.
 */
const LEAVING = {
  EMAIL: { to: 'PHONE_NUMBER', event: ANALYTIC_EVENTS.CLICK_CHANGE_FORM_FROM_EMAIL_SCREEN },
  PHONE_NUMBER: { to: 'EMAIL', event: ANALYTIC_EVENTS.CLICK_CHANGE_FORM_FROM_PHONE_SCREEN },
} as const;

type Props = ScreenProps<'ForgotPassword'>;

function AskForCode({ navigation, route: { params }, ...form }: Props & FormProps<TargetValues>) {
  // Anything but `EMAIL` in the route, a missing value included, starts with the phone number.
  const [loginType, setLoginType] = useState<LoginType>(
    params?.loginType === 'EMAIL' ? 'EMAIL' : 'PHONE_NUMBER',
  );
  const place = usePhoneCountry({ last: params?.selectedCountryPhone?.id });
  const { isLoading, requestCode } = useCodeRequest((data) =>
    navigation.navigate('CheckSmsCodeForgotPassword', { data }),
  );

  // Once per mount: switching between phone and email must not wipe the tries that `switchTries`
  // keeps.
  useEffect(() => forgetAllCounts(), []);

  async function tryAnotherWay() {
    const { to, event } = LEAVING[loginType];
    // Awaited, so that the other way's tries are back in place before its form shows.
    await switchTries(loginType, to);
    setLoginType(to);
    void LogService.sendLogAnalyticEvent(event);
  }

  return (
    <TemplateCheckPhone
      form={form}
      goBack={navigation.goBack}
      isLoading={isLoading}
      onSelectedCountry={({ id }) => place.choose(id)}
      onSubmitData={requestCode}
      onTryAnotherWay={tryAnotherWay}
      place={place}
      typeForm={loginType}
    />
  );
}

export const ForgotPassword = Form<TargetValues, Props>({
  form: FORMS.target,
  validate: validatePhone,
  destroyOnUnmount: false,
})(AskForCode);
