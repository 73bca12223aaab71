import { call, put } from 'redux-saga/effects';

import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import { getMyProfile } from './actions';

/** The counters and answers of the member's own profile have changed at the server. */
export function* reloadMyProfile(): WorkerStep {
  const uuid: string | null = yield call(readStored, 'uuid');
  if (uuid) yield put(getMyProfile(Number(uuid)));
}
