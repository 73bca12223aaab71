import { put } from 'redux-saga/effects';

import type { ApiResponse } from '../core/http';
import { requestServer } from '../core/request-server';
import { getData, resetReduxData, setReduxData } from '../core/request-actions';
import type { WorkerStep } from '../core/state/worker-step';
import { reloadMyProfile } from '../me/reload';
import { displayError } from '../ui/toast-actions';

export const updateProfileAsPerField = ({ email, password }: { email: string; password: string }) =>
  getData('updatedEmail', {
    payload: { new_data: email, passwd: password },
    uriQueries: { v: 2, requirepwd: true },
    *onSuccessHook(reply): WorkerStep {
      yield* reloadMyProfile();
      yield put(setReduxData('updatedEmail', { data: reply }));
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

export const suspendMyAccount = () =>
  getData('suspendAccount', {
    *onSuccessHook(reply): WorkerStep {
      const success = Boolean(reply.success);
      yield put(setReduxData('suspendAccount', { data: reply, success }));
    },
  });

export const deleteMyAccount = (device_os?: string) =>
  getData('deletedAccount', {
    payload: { device_os },
    dontShowSucess: true,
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
