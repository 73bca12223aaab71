import { put } from 'redux-saga/effects';

import type { ApiResponse } from '../core/http';
import { getData, resetReduxData, setReduxData } from '../core/request-actions';
import type { WorkerStep } from '../core/state/worker-step';
import { Subscription } from '../offers/records';
import { displayError } from '../ui/toast-actions';

/** A quiet load that fails says nothing, and leaves what is known; so it can't replace another. */
export const getMySubscription = (isQuiet = false) =>
  getData('subscription', {
    adds: isQuiet,
    dontAtempt: isQuiet,
    dontShowError: isQuiet,
    *onSuccessHook({ META }): WorkerStep {
      const entry = META?.params?.result?.abonnement;
      yield put(setReduxData('subscription', { data: entry ? new Subscription(entry) : null }));
    },
  });

export const unsubscribe = (
  passwd: string,
  feedback_id?: number | string,
  timeDelayShowMsg?: number,
) =>
  getData('cancelledSub', {
    payload: { passwd, nonpwd: !passwd, feedback_id, confirm: true },
    timeDelayShowMsg,
  });
export const clearUnsubscribeData = () => resetReduxData('cancelledSub');

/** Takes the cancellation back. */
export const cancelUnsubscribe = (passwd: string) =>
  getData('cancelledUnsub', {
    payload: { passwd },
    dontShowSucess: true,
    *onSuccessHook(reply): WorkerStep {
      const { success, message } = readCancelUnsubscribe(reply);
      if (success === false && !message) yield put(displayError('error_invalid_result_object'));
      yield put(setReduxData('cancelledUnsub', { data: reply }));
    },
  });
/** Whether the subscription goes on, and what the server says of it. */
export const readCancelUnsubscribe = (reply?: ApiResponse | null) =>
  (reply?.CONTENT ?? {}) as { success?: unknown; message?: string };
export const clearCancelUnsubscribe = () => resetReduxData('cancelledUnsub');

/** Accepts the offer that keeps a member from leaving. */
export const postUnsubPromotion = () => getData('unsubPromotion');

/** The link of an e-mail that ends a subscription. */
export const confirmUnsubscribe = (
  userid: number | string,
  puk: string,
  aboid: number | string,
  cs: string,
) => getData('confirmUnsubscribe', { uriVariables: { userid, puk, aboid, cs } });
