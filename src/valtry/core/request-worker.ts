import type { SagaIterator } from 'redux-saga';
import { call, delay, put } from 'redux-saga/effects';

import type { StoredKey } from '@/platform/storage';

import { isReport, sendCatchError } from './error-actions';
import { catchError, globalFireEvent } from './events';
import type { ApiResponse } from './http';
import { orderedAction } from './listeners';
import { sendOrFind } from './lost-answers';
import { tellOutcome, TRY_AGAIN } from './outcome';
import {
  errReduxData,
  GLOBAL_TYPE_PREFIX,
  resetReduxData,
  resultType,
  setReduxData,
  type RequestApiAction,
} from './request-actions';
import { ApiRequestConfigs } from './request-configs';
import { requestServer } from './request-server';
import { readStored } from './stored-session';
import { tellFailure } from './tell-failure';
import { displaySuccess } from './toast-actions';
import type { UrlValues } from './urls';

/** Fills names with what the device has stored for them; a missing value leaves what is there. */
async function fillFromStorage(values: UrlValues, storageKeys: Record<string, StoredKey> = {}) {
  const filled = { ...values };
  for (const [name, key] of Object.entries(storageKeys))
    filled[name] = (await readStored(key)) ?? filled[name];
  return filled;
}

/** The slice that receives the answer. */
const keyOf = ({ replaceReduxKey, ptype }: RequestApiAction) => replaceReduxKey ?? ptype;

/** Three requests fill the one list of cities. */
const lineOf = (action: RequestApiAction) =>
  `${keyOf(action).replace(/^(geo|region)Cities$/, 'cities')} ${action.about ?? ''}`;

/** A fresh load makes the older ones worthless. Saves and further pages wait for their turn. */
const supersedes = ({ ptype, adds, uriQueries }: RequestApiAction) =>
  ApiRequestConfigs[ptype]?.method === 'get' && !adds && !Number(uriQueries.start);

function* requestWorker(action: RequestApiAction): SagaIterator {
  const { ptype, payload, onPreparePayload, onBeforeRequest, isForm, about, findDone } = action;
  const storeKey = keyOf(action);
  const attempt = { type: resultType(storeKey, 'ATTEMPT') };
  if (!action.dontAtempt) yield put(attempt);
  try {
    if (onBeforeRequest) yield call(onBeforeRequest);
    const request = {
      type: ptype,
      uriVariables: yield call(fillFromStorage, action.uriVariables, action.storeDataToUriVariants),
      uriQueries: yield call(fillFromStorage, action.uriQueries, action.storeDataToUriQueries),
      payload: onPreparePayload ? yield call(onPreparePayload, payload as never) : payload,
      isForm,
      about,
    };
    const send = () => requestServer(request);
    const reply: ApiResponse | undefined = yield findDone
      ? call(sendOrFind, lineOf(action), send, { ...action, findDone })
      : call(send);
    // The verdict about somebody else may have ended this attempt: each ends one of its own.
    if (about && !action.dontAtempt) yield put(attempt);
    if (reply && !reply.errors) yield call(succeed, action, storeKey, reply);
    else yield call(fail, action, storeKey, reply);
  } catch (exception) {
    if (!action.dontAtempt) yield put(errReduxData(storeKey, 'Has error while request to server!'));
    tellOutcome(action, TRY_AGAIN);
    yield put(catchError());
    if (!isReport(action)) yield put(sendCatchError(exception, `globalWorker type ${ptype}`));
    if (action.onErrorHook) yield call(action.onErrorHook, '', exception);
    yield call(globalFireEvent, exception, ptype, true);
  }
}

function* succeed(action: RequestApiAction, storeKey: string, reply: ApiResponse): SagaIterator {
  const { ptype, onSuccessHook, dontShowSucess, timeDelayShowMsg = 0 } = action;
  if (onSuccessHook) yield call(onSuccessHook, reply);
  else yield put(setReduxData(storeKey, { data: reply }));
  tellOutcome(action, '');
  yield call(globalFireEvent, reply, ptype, false);

  const message = reply.success?.message;
  if (message && !dontShowSucess && ApiRequestConfigs[ptype].method !== 'get') {
    yield delay(timeDelayShowMsg);
    yield put(displaySuccess(message));
  }
  yield call(resetLater, action, storeKey);
}

function* fail(
  action: RequestApiAction,
  storeKey: string,
  reply: ApiResponse | undefined,
): SagaIterator {
  const { ptype, dontAtempt, dontShowError, onErrorHook, timeDelayShowMsg = 0 } = action;
  const message = reply?.errors?.[0]?.message;
  if (!dontAtempt) yield put(errReduxData(storeKey, message || 'Has error from server response!'));
  tellOutcome(action, message || TRY_AGAIN);
  if (message && !dontShowError) {
    yield delay(timeDelayShowMsg);
    yield call(tellFailure, message);
    yield call(resetLater, action, storeKey);
  }
  if (onErrorHook) yield call(onErrorHook, reply);
  yield call(globalFireEvent, reply, ptype, true);
}

function* resetLater(action: RequestApiAction, storeKey: string): SagaIterator {
  const { resetAfter, resetAfterDelay = 100, timeDelayShowMsg } = action;
  if (!resetAfter) return;
  yield delay(timeDelayShowMsg ? 2 * timeDelayShowMsg : resetAfterDelay);
  yield put(resetReduxData(storeKey));
}

/** Serves every action of `getData`: the request, the slice, the message and the event. */
export function* allGlobalSaga(): SagaIterator {
  yield orderedAction(GLOBAL_TYPE_PREFIX, requestWorker, { lineOf, supersedes, sliceOf: keyOf });
}
