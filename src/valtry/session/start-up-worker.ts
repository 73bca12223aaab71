/*
 * Requests the lists that need no session, then restores the member if the device holds one. The
 * stored summary goes into the shared info before the member's own data is requested, so it
 * doesn't wait for the server.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { readSession, readStored, type StoredSession } from '../core/stored-session';
import { getMyPictures, getMyProfile } from '../me/actions';
import {
  getCountries,
  getLanguagesList,
  getMeasurementSystem,
  getOriginsList,
} from '../places/actions';
import type { ApplicationState } from '../vindara/root-reducer';
import { saveSharedInfo } from './actions';
import { loadLists } from './sign-in-worker';

/**
 * The results keep the order of these names, and the destructuring in startUp relies on it.
 */
const readSummary = () =>
  Promise.all((['entity', 'premium', 'emailOk', 'pushOnlineMessage'] as const).map(readStored));

/** What was never stored is not known. */
const toNumber = (text: string | null) => (text === null ? null : Number(text));
/**
 * Storage holds text: 'true' and '1' give true, other text such as '0' gives false, and null stays
 * null.
 */
const toFlag = (text: string | null) => (text === null ? null : text === 'true' || text === '1');

/** Brings the lists that every screen reads, and the member whom the device still knows. */
export function* startUp(): SagaIterator {
  yield put(getOriginsList());
  yield put(getLanguagesList());
  yield put(getCountries());
  yield put(getMeasurementSystem());

  const session: StoredSession | null = yield call(readSession);
  if (!session) return;
  const { uuid } = session;

  const [entity, premium, emailOk, pushOnlineMessage]: (string | null)[] = yield call(readSummary);
  yield put(
    saveSharedInfo({
      uuid,
      entity: toNumber(entity),
      premium: toFlag(premium),
      emailOk: toFlag(emailOk),
      pushOnlineMessage: toFlag(pushOnlineMessage),
    }),
  );
  const { isFetching, monprofil }: ApplicationState['monprofil'] = yield select(
    (state: ApplicationState) => state.monprofil,
  );
  // A profile that is loading or already there isn't requested again.
  if (!isFetching && !monprofil.uuid) {
    yield put(getMyProfile(uuid));
    yield put(getMyPictures(uuid));
  }
  yield call(loadLists, Number(entity));
}
