import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import type { StoredKey } from '@/platform/storage';

import { readStored } from '../core/stored-session';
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

const TOKEN_LENGTH = 40;
const PUK_LENGTH = 21;

const SUMMARY_KEYS = ['uuid', 'entity', 'premium', 'emailOk', 'pushOnlineMessage'] as const;
const readAll = (keys: readonly StoredKey[]) => Promise.all(keys.map(readStored));

/** What was never stored is not known. */
const toNumber = (text: string | null) => (text === null ? null : Number(text));
const toFlag = (text: string | null) => (text === null ? null : text === 'true' || text === '1');

/** Brings the lists that every screen reads, and the member whom the device still knows. */
export function* startUp(): SagaIterator {
  yield put(getOriginsList());
  yield put(getLanguagesList());
  yield put(getCountries());
  yield put(getMeasurementSystem());

  const [token, puk]: (string | null)[] = yield call(readAll, ['token', 'puk']);
  if ((token?.length ?? 0) < TOKEN_LENGTH || (puk?.length ?? 0) < PUK_LENGTH) return;

  const [uuid, entity, premium, emailOk, pushOnlineMessage]: (string | null)[] = yield call(
    readAll,
    SUMMARY_KEYS,
  );
  yield put(
    saveSharedInfo({
      uuid: toNumber(uuid),
      entity: toNumber(entity),
      premium: toFlag(premium),
      emailOk: toFlag(emailOk),
      pushOnlineMessage: toFlag(pushOnlineMessage),
    }),
  );
  const { isFetching, monprofil }: ApplicationState['monprofil'] = yield select(
    (state: ApplicationState) => state.monprofil,
  );
  if (uuid && !isFetching && !monprofil.uuid) {
    yield put(getMyProfile(Number(uuid)));
    yield put(getMyPictures(Number(uuid)));
  }
  yield call(loadLists, Number(entity));
}
