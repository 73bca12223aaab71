import { put } from 'redux-saga/effects';

import { ENDPOINTS } from '../core/endpoints';
import { send } from '../core/factory';
import { getData, resetReduxData } from '../core/request-actions';
import type { Id } from '../core/state/ids';
import type { WorkerStep } from '../core/state/worker-step';
import { tellFailure } from '../core/tell-failure';
import { displayError } from '../core/toast-actions';

/** Asks for a new password by e-mail. */
export const getForgotPassword = (email: string) =>
  getData('renewPassword', { payload: { email } });

/** Asks for a code by e-mail or SMS; either way one slice holds the answer. */
export const requestForgotPasswordPhoneEmail = (isEmail: boolean, value: string) =>
  getData(isEmail ? 'requestForgotPasswordEmail' : 'requestForgotPasswordPhone', {
    payload: isEmail ? { email: value } : { phone: value },
    replaceReduxKey: 'requestForgotPasswordPhoneEmail',
  });
export const clearRequestForgotPassword = () => resetReduxData('requestForgotPasswordPhoneEmail');

export interface RecoveryCode {
  code: string;
  request_id: string;
  email?: string;
  phone?: string;
}

/** Nothing is said of a refused code that was corrected meanwhile. */
export const checkForgotPasswordPhoneEmail = (
  isEmail: boolean,
  payload: RecoveryCode,
  isCorrected: () => boolean,
) =>
  getData(isEmail ? 'checkForgotPasswordEmail' : 'checkForgotPasswordPhone', {
    payload,
    replaceReduxKey: 'checkForgotPasswordPhoneEmail',
    dontShowError: true,
    *onErrorHook(reply): WorkerStep {
      const message = reply && reply.errors?.[0]?.message;
      if (message && !isCorrected()) yield* tellFailure(message);
    },
  });
export const clearCheckForgotPassword = () => resetReduxData('checkForgotPasswordPhoneEmail');

export const resendSmsForgotPasswordPhoneEmail = (email: string | undefined, request_id: string) =>
  getData(email ? 'resendSmsForgotPasswordEmail' : 'resendSmsForgotPasswordPhone', {
    payload: email ? { email, request_id } : { request_id },
    replaceReduxKey: 'resendSmsForgotPassword',
  });
export const clearResendSmsForgotPassword = () => resetReduxData('resendSmsForgotPassword');

/** Tries the password, in a session that nobody uses and that soon ends. */
async function findReset(login: string, password: string) {
  const form = { login, password, validitySeconds: 60 };
  const { CONTENT } = await send(ENDPOINTS.AUTH.SIGN_IN, { form, withToken: false });
  const uuid: Id | undefined = CONTENT.USER?.uuid;
  return uuid ? { SUCCESS: { uuid } } : undefined;
}

/** With the member's `login` a new password whose answer got lost is found to count. */
export const submitResetPassword = (
  token: string,
  password: string,
  confirm_password: string,
  login?: string,
) =>
  getData('resetPassword', {
    payload: { token, password, confirm_password },
    findDone: login ? () => findReset(login, password) : undefined,
    // The toasts pass this refusal over, as a session that is renewed meanwhile causes it as well.
    *onErrorHook(reply): WorkerStep {
      if (reply && reply.errors?.[0]?.message === 'invalid_token')
        yield put(displayError('reset_code_expired'));
    },
  });
export const clearSubmitResetPassword = () => resetReduxData('resetPassword');
