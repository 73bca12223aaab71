/*
 * Builds the requests that check phone, e-mail, name, place and outside accounts during sign-up.
 * `getData` carries a key, the payload and optional hooks; the hooks are generators that put the
 * reply into the slice of that key, and `resetReduxData` with the same key empties it. The SMS
 * code check is a plain action instead, though its slice is cleared in the same way.
 * `readSignupDetails` serves both the outside sign-in here and the worker of the SMS check.
 */
import { put, select } from 'redux-saga/effects';

import { ClientConfiguration } from '../core/config';
import { errReduxData, getData, resetReduxData, setReduxData } from '../core/request-actions';
import { action, nameTable } from '../core/state/action';
import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import { getDeeplinkSignin } from '../session/actions';
import { displayError } from '../ui/toast-actions';
import type { ApplicationState } from '../vindara/root-reducer';

/** Sends a code by SMS. */
export const checkPhoneNumber = (phone: string) =>
  getData('checkPhoneNumberVerify', { payload: { phone } });
export const clearDataCheckPhoneNumber = () => resetReduxData('checkPhoneNumberVerify');

export const resendSmsCodeVerify = (request_id: string) =>
  getData('resendSmsCodeVerify', {
    payload: { request_id },
    // A reply without `success` counts as a failure even though the request itself went through:
    // the same words go to the toast and into the slice.
    *onSuccessHook(reply): WorkerStep {
      if (reply.success) {
        yield put(setReduxData('resendSmsCodeVerify', { data: reply }));
      } else {
        yield put(displayError('please_enter_valid_code'));
        yield put(errReduxData('resendSmsCodeVerify', 'please_enter_valid_code'));
      }
    },
  });
export const clearDataResendSms = () => resetReduxData('resendSmsCodeVerify');

/** A worker of its own serves this check: its answer may sign the member in. */
export const checkSmsCodeVerify = action(
  'checkSmsCodeVerify',
  (
    code: string,
    request_id: string,
    phone: string,
    showError?: boolean,
    isUpdate: boolean = false,
  ) => ({ code, request_id, phone, showError, isUpdate }),
);
export const clearDataCheckSms = () => resetReduxData('checkSmsCodeVerify');

/** The slice empties itself at once: screens hear the answer as an event. */
export const checkUsername = (username: string) =>
  getData('checkUsername', { payload: { username }, resetAfter: true, resetAfterDelay: 50 });

export const checkEmail = (email: string) =>
  getData('checkEmail', {
    uriQueries: { email },
    // Keeps only the `data` field of the reply, where the other hooks here keep the whole reply.
    *onSuccessHook(reply): WorkerStep {
      yield put(setReduxData('checkEmail', { data: reply.data }));
    },
  });

export const checkLocationSignUp = (geoid: number | string) =>
  getData('checkLocationSignup', { payload: { geoid } });
export const clearCheckLocationSignUp = () => resetReduxData('checkLocationSignup');

export const ESocialType = nameTable('google', 'apple', 'facebook');
export type SocialType = keyof typeof ESocialType;

export interface SocialAccount {
  /** What the outside service signed the member in with. */
  token: string;
  type?: SocialType;
  [flag: string]: unknown;
}

/** What the sign-up form knows so far, for an account that doesn't exist yet. */
export function* readSignupDetails(phone_number = ''): WorkerStep<object> {
  const form: ApplicationState['form'] = yield select((state: ApplicationState) => state.form);
  const configuration = ClientConfiguration.getInstance();
  const adwords: string | null = yield readStored('SEO_VRA');
  // Stays an empty object without a stored value, so that it can be spread or returned as it is.
  const campaign = adwords ? { from_google_adwords: adwords } : {};
  const values = form.signup?.values;
  // Without a name in the form nothing else of it is sent. The result is then `{}`, or just the
  // campaign, and the SMS worker takes `{}` as no details at all.
  if (!values?.signUpLogin) return campaign;
  const { deviceOS = 'webapp', appversion } = configuration.getConfigs();
  return {
    firstname: values.signUpLogin,
    email: values.signUpEmail,
    phone_number,
    birthday: values.birthday,
    gender: Number(values.entity),
    origin: values.origin,
    platform: deviceOS,
    appversion,
    geoname_id: Number(values.geoname_id || values.city),
    ...campaign,
  };
}

/** Signs in or up with an outside account. */
export const checkGoogleApple = (payload: SocialAccount, isVerify = false) =>
  getData('checkGoogleApple', {
    uriVariables: { type: payload.type || ESocialType.google },
    uriQueries: { isVerify },
    payload,
    // Reading the form and the store takes effects, which the plain creator can't run, so the
    // details are joined on here. They come last and replace a `details` field that the account
    // already carries.
    *onPreparePayload(body: SocialAccount): WorkerStep<object> {
      const details: object = yield* readSignupDetails();
      return { ...body, details };
    },
    *onSuccessHook(reply): WorkerStep {
      yield put(setReduxData('checkGoogleApple', { data: reply }));
      // The reply is stored before this sign-in starts. Only an account to be reactivated leads to
      // one, with its `id` as `uuid` and its `puk` as the secret; any other reply just stays in
      // the slice.
      const account = reply.reactivate_user;
      if (account) yield put(getDeeplinkSignin({ uuid: account.id, secret: account.puk }, true));
    },
  });
export const clearCheckGoogleApple = () => resetReduxData('checkGoogleApple');
