import { put } from 'redux-saga/effects';

import { briefly } from '../core/briefly';
import { exchange } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { ApiRequestConfigs } from '../core/request-configs';
import { requestServer } from '../core/request-server';
import { getData, resetReduxData, setReduxData } from '../core/request-actions';
import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import { tellFailure } from '../core/tell-failure';
import { reloadMyProfile } from '../me/reload';
import { getMyProfile } from '../me/requests';
import { displayError } from '../ui/toast-actions';

/** The reply to a change of address that nobody answered, if the address is the member's by now. */
async function findNewAddress(email: string): Promise<ApiResponse | undefined> {
  const me = await getMyProfile((await readStored('uuid')) ?? '');
  return me.email === email ? { success: {} } : undefined;
}

export const updateProfileAsPerField = ({ email, password }: { email: string; password: string }) =>
  getData('updatedEmail', {
    payload: { new_data: email, passwd: password },
    uriQueries: { v: 2, requirepwd: true },
    findDone: () => findNewAddress(email),
    *onSuccessHook(reply): WorkerStep {
      yield* reloadMyProfile();
      // Who sends it again after a lost answer may have taken it from themselves.
      const own: ApiResponse | undefined = isEmailTaken(reply)
        ? yield briefly(() => findNewAddress(email)).catch(() => undefined)
        : undefined;
      yield put(setReduxData('updatedEmail', { data: own ?? reply }));
    },
  });
/** The new address belongs to another account. */
export const isEmailTaken = (reply?: ApiResponse | null) => reply?.CONTENT?.reason === 'existed';
export const clearUpdateProfileAsPerField = () => resetReduxData('updatedEmail');

/** `passwd` is the current password, `new_data` the new one. */
export const submitChangePassword = (payload: { passwd: string; new_data: string }) =>
  getData('updatedPasswd', {
    payload,
    // Only where the new password counts already can it be changed to itself.
    findDone: () =>
      requestServer({ type: 'updatedPasswd', payload: { ...payload, passwd: payload.new_data } }),
  });

/**
 * Asks once more to leave, after a request that nobody answered. `left` is the reply where that one
 * was done: by then the session, or the whole account, may be gone.
 */
const leaveAgain = (
  key: 'suspendAccount' | 'deletedAccount',
  signal: AbortSignal,
  left: ApiResponse,
) =>
  exchange(ApiRequestConfigs[key], { signal }).catch((failure) => {
    if ([401, 404, 410].includes(failure.response?.status)) return left;
    throw failure;
  });

/** Without an answer the account may be gone: what the server has heard can't be called back. */
const withOpenEnd = {
  dontShowError: true,
  *onErrorHook(reply?: ApiResponse | ''): WorkerStep {
    const message = reply && reply.errors?.[0]?.message;
    if (message) yield* tellFailure(message, reply.canRetry ? 'leaving_not_confirmed' : message);
  },
};

export const suspendMyAccount = () =>
  getData('suspendAccount', {
    ...withOpenEnd,
    findDone: async (signal) =>
      (await leaveAgain('suspendAccount', signal, { data: { success: {} } })).data,
    *onSuccessHook(reply): WorkerStep {
      const success = Boolean(reply.success);
      yield put(setReduxData('suspendAccount', { data: reply, success }));
    },
  });

export const deleteMyAccount = (device_os?: string) =>
  getData('deletedAccount', {
    payload: { device_os },
    dontShowSucess: true,
    ...withOpenEnd,
    findDone: (signal) =>
      leaveAgain('deletedAccount', signal, {
        data: { success: { message: 'delete_account_success' } },
      }),
    *onSuccessHook({ data }): WorkerStep {
      const refusal = data?.META?.params?.error;
      if (typeof refusal === 'string' && refusal && !data.success) yield put(displayError(refusal));
      const success = Boolean(data?.success?.message);
      yield put(setReduxData('deletedAccount', { data, success }));
    },
  });

/** The link of an e-mail that ends the newsletters. */
export const getUnregister = (userid: number | string, puk: string) =>
  getData('unregistered', { uriVariables: { userid, puk } });
