/*
 * Checks an SMS code and puts the outcome into the `checkSmsCodeVerify` slice. It marks the
 * attempt, reads the stored number and the form's details, sends the code, and then follows the
 * first branch that fits the reply. Only a changed number is afterwards written to the session
 * store and shown in the app.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { sendCatchError } from '../core/error-actions';
import { catchError } from '../core/events';
import type { ApiResponse } from '../core/http';
import { sendOrFind } from '../core/lost-answers';
import { errReduxData, resultType, setReduxData } from '../core/request-actions';
import { openSessionStore, readStored } from '../core/stored-session';
import { tellFailure } from '../core/tell-failure';
import { updatePhoneNumber } from '../me/actions';
import { getMyProfile } from '../me/requests';
import { getDeeplinkSignin, renewToken, updateSharedInfo } from '../session/actions';
import { readSignupDetails, type checkSmsCodeVerify as checkAction } from './check-actions';
import { checkSmsCodeVerify } from './requests';

const KEY = 'checkSmsCodeVerify';
/**
 * Stored when the reply tells of an account rather than of the code: `success` is false, so `data`
 * doesn't read as a passed check, and the account stands beside it.
 */
const NO_CODE = { success: false, request_id: '' };

/** Its date lets screens see a second failure of the same words. */
const failed = (message: string) =>
  errReduxData(KEY, message, { dateError: new Date().toString() });

/**
 * Answers as the server would if the profile already has the number: `{}` is truthy, so the worker
 * takes its success branch. With another number it gives `undefined`.
 */
async function findNumber(phone: string): Promise<ApiResponse | undefined> {
  const { phoneNumber } = await getMyProfile((await readStored('uuid')) ?? '');
  return phoneNumber === phone ? { success: {} } : undefined;
}

/** Checks the code that came by SMS, for a new account or for a changed number. */
export function* checkSmsCode(action: ReturnType<typeof checkAction>): SagaIterator {
  const { code, request_id, phone, showError = true, isUpdate } = action;
  try {
    yield put({ type: resultType(KEY, 'ATTEMPT') });
    const storeNumber = openSessionStore();
    // Decides whether a lost answer may be looked up in the profile. Were the stored number
    // already equal to `phone`, the profile would match even after a wrong code, so the check is
    // then sent plainly, as it is for a new account.
    const earlier: string | null = yield call(readStored, 'phoneNumber');
    const known: object = yield call(readSignupDetails, phone);
    // An empty object becomes `undefined`, so the request carries no details when there are none.
    const details = Object.keys(known).length ? known : undefined;
    const check = () => checkSmsCodeVerify(code, request_id, phone, isUpdate, details);
    // The code counts once: sent again after a lost answer it is refused.
    const reply: ApiResponse = yield isUpdate && earlier !== phone
      ? call(sendOrFind, phone, check, { refusesDone: true, findDone: () => findNumber(phone) })
      : call(check);
    if (reply.reactivate_user) {
      const { id, puk } = reply.reactivate_user;
      // The form's details are laid over the account, so they win where both have a field.
      const reactivateUser = { ...reply.reactivate_user, ...details };
      yield put(setReduxData(KEY, { data: NO_CODE, reactivateUser }));
      yield put(getDeeplinkSignin({ uuid: id, secret: puk }, true));
    } else if (reply.duplicate_user) {
      yield put(setReduxData(KEY, { data: NO_CODE, duplicateUser: reply.duplicate_user }));
    } else if (isUpdate && reply.CONTENT?.USER_EXIST) {
      yield put(setReduxData(KEY, { data: NO_CODE, phoneExist: reply.CONTENT.USER_EXIST }));
    } else if (reply.success) {
      yield put(setReduxData(KEY, { data: reply }));
      if (!isUpdate) return;
      // Written before the state changes: if this throws, `showNumber` is skipped and the slice
      // ends with the error.
      yield call(storeNumber, { phoneNumber: phone });
      yield* showNumber(phone);
    } else {
      const message = reply.errors?.[0]?.message ?? 'please_enter_valid_code';
      yield put(failed(message));
      // With `showError` false the failure is still in the slice, where the screen can read it.
      if (showError) yield call(tellFailure, message);
    }
  } catch (exception) {
    yield put(sendCatchError(exception, 'saga checkSmsCodeVerify'));
    yield put(failed('ERROR CHECK SMS CODE'));
    yield put(catchError());
  }
}

function* showNumber(phoneNumber: string): SagaIterator {
  yield put(updatePhoneNumber(phoneNumber));
  yield put(updateSharedInfo({ phoneNumber }));
  yield put(renewToken());
}
