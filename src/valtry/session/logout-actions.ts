import { call, put } from 'redux-saga/effects';

import { getData, setReduxData } from '../core/request-actions';
import { action } from '../core/state/action';
import type { WorkerStep } from '../core/state/worker-step';
import { closeXmpp } from '../realtime/current-connection';

/** Makes the logout worker empty the device's and the app's memory of the member. */
export const clearUserData = action('CLEAR_USER_DATA');

export const logout = () =>
  getData('signOut', {
    *onBeforeRequest(): WorkerStep {
      yield call(closeXmpp);
    },
    *onSuccessHook(reply): WorkerStep {
      yield put(clearUserData());
      yield put(setReduxData('signOut', { data: reply }));
    },
  });
