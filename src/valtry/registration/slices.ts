import type { ApiResponse } from '../core/http';
import { genericSlice } from '../core/state/generic-slice';
import { requestSlice } from '../core/state/shapes';
import type { Utilisateur } from '../members/records';
import * as actions from './actions';

/** Where a code was sent. */
interface SentCode {
  success: ApiResponse['success'] | false;
  request_id: string;
  request_date?: string;
}

interface FoundAccount {
  id: number | string;
  puk: string;
}

interface CodeExtras {
  /** A suspended or deleted account that the code belongs to. */
  reactivateUser: (FoundAccount & Record<string, unknown>) | null;
  /** The other account that has the number. */
  phoneExist: { email?: string } | null;
  duplicateUser: unknown;
}

const noCode: SentCode = { success: false, request_id: '' };

export const registrationSlices = {
  registration: requestSlice<Utilisateur>({
    attempt: actions.getRegistrationAttempt,
    success: actions.getRegistrationSuccess,
    failure: actions.getRegistrationError,
    clear: actions.clearRegistrationState,
  }).on([actions.getRegistrationCheckSuccess, actions.getRegistrationDuplicateUser], {
    isFetching: false,
  }),
  // A failure drops the last answer: with it the camera step would pass as verified.
  postLiveless: requestSlice<{ success?: unknown }>({
    attempt: actions.postLivelessAttempt,
    success: actions.postLivelessSuccess,
    failure: actions.postLivelessError,
    clear: actions.resetLiveless,
  }).on(actions.postLivelessError, ({ error }) => ({ error, isFetching: false, data: null })),

  checkEmail: genericSlice<ApiResponse>('checkEmail'),
  checkUsername: genericSlice<ApiResponse>('checkUsername'),
  checkLocationSignup: genericSlice('checkLocationSignup', {
    data: { success: false, validby: '', can_change: false },
  }),
  checkGoogleApple: genericSlice<ApiResponse>('checkGoogleApple'),
  checkPhoneNumberVerify: genericSlice<SentCode>('checkPhoneNumberVerify', {
    data: { ...noCode, request_date: '' },
  }),
  resendSmsCodeVerify: genericSlice<SentCode>('resendSmsCodeVerify', { data: noCode }),
  checkSmsCodeVerify: genericSlice<SentCode, CodeExtras>('checkSmsCodeVerify', {
    data: noCode,
    dateError: '',
    reactivateUser: null,
    phoneExist: null,
    duplicateUser: null,
  }),

  renewPassword: genericSlice<ApiResponse>('renewPassword'),
  resetPassword: genericSlice<ApiResponse>('resetPassword'),
  requestForgotPasswordPhoneEmail: genericSlice<SentCode>('requestForgotPasswordPhoneEmail'),
  checkForgotPasswordPhoneEmail: genericSlice<ApiResponse>('checkForgotPasswordPhoneEmail'),
  resendSmsForgotPassword: genericSlice<ApiResponse>('resendSmsForgotPassword'),
};
