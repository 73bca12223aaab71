/*
 * Takes each new device position from `setGeolocation` to the device's storage, then reports it
 * with `setGeolocationSuccess`.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { ClientConfiguration } from '../core/config';
import { latestAction } from '../core/listeners';
import { setGeolocation, setGeolocationSuccess } from './actions';

/** Keeps the position on the device, where later requests read it. */
function* storePosition({ position }: ReturnType<typeof setGeolocation>): SagaIterator {
  const { latitude, longitude } = position.coords;
  const storage = ClientConfiguration.getInstance().getStorage();
  // The numbers are stored as text. Success is put after both writes, so a failed one leaves the
  // position unreported.
  yield call(storage.setItem, 'latitude', String(latitude));
  yield call(storage.setItem, 'longitude', String(longitude));
  yield put(setGeolocationSuccess(position));
}

export function* positionSaga(): SagaIterator {
  yield latestAction(setGeolocation.type, storePosition);
}
