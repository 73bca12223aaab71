/*
 * Runs the app's workers side by side under one root saga. `rootSaga` starts each area through
 * `keepApart`, which catches what the area throws, logs it and dispatches an error action. The
 * error therefore never reaches `all`, which would otherwise cancel the remaining areas. An area
 * that has failed is not started again.
 */
import type { SagaIterator } from 'redux-saga';
import { all, call, put } from 'redux-saga/effects';

import { sendCatchError } from '../core/error-actions';
import { allGlobalSaga } from '../core/request-worker';
import { discoverySaga } from '../discovery/worker';
import { incomingSaga } from '../incoming/worker';
import { invitingSaga } from '../invitations/send-worker';
import { contactRequestSaga } from '../invitations/worker';
import { monprofilSaga } from '../me/worker';
import { profilSaga } from '../members/worker';
import { threadSaga } from '../messages/thread-worker';
import { messageSaga } from '../messages/worker';
import { notificationSaga } from '../notifications/worker';
import { priceSaga } from '../offers/price-worker';
import { paymentIntentSaga, subscriptionModalSaga } from '../offers/worker';
import { positionSaga } from '../places/worker';
import { registerSaga } from '../registration/worker';
import { sessionSaga } from '../session/worker';

const areas = [
  allGlobalSaga,
  positionSaga,
  sessionSaga,
  incomingSaga,
  profilSaga,
  monprofilSaga,
  registerSaga,
  invitingSaga,
  contactRequestSaga,
  discoverySaga,
  threadSaga,
  messageSaga,
  notificationSaga,
  subscriptionModalSaga,
  priceSaga,
  paymentIntentSaga,
];

/** An area that breaks down leaves the others running. */
function* keepApart(area: () => SagaIterator): SagaIterator {
  // `call` also waits for tasks the area has forked, so their uncaught errors land here too;
  // spawned tasks are detached and do not.
  try {
    yield call(area);
  } catch (error) {
    console.error('An area of the workers has stopped:', error);
    yield put(sendCatchError(error, `Workers of ${area.name}`));
  }
}

/** Starts what listens for actions, for as long as the app runs. */
export function* rootSaga(): SagaIterator {
  // If `priceSaga` throws, its call simply returns and the other 15 go on.
  yield all(areas.map((area) => call(keepApart, area)));
}
