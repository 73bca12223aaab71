import { put, select } from 'redux-saga/effects';

import type { ApplicationState } from '../vindara/root-reducer';
import { INVALID_RESPONSE } from './http';
import type { WorkerStep } from './state/worker-step';
import { displayError } from './toast-actions';

/** Says why a request failed, also in other `words`, unless the maintenance screen says it already. */
export function* tellFailure(message: string, words = message): WorkerStep {
  const { apiError }: ApplicationState = yield select();
  const isDown = apiError.error === 503 && message === INVALID_RESPONSE;
  if (!isDown) yield put(displayError(words));
}
