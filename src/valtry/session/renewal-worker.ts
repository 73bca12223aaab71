import { isAxiosError } from 'axios';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { getTicketCategories } from '../account/actions';
import { serverWorker } from '../core/server-worker';
import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import { renewToken } from './requests';

type RenewalAction = ReturnType<typeof actions.renewToken>;

const renew = serverWorker('renewToken', {
  event: 'renewToken',
  attempt: actions.renewTokenAttempt,
  ask: (_: RenewalAction) =>
    renewToken().catch((failure) => {
      const status = isAxiosError(failure) && failure.response?.status;
      throw status ? { status, statusText: 'bad_token' } : failure;
    }),
  *success(session): WorkerStep {
    const { USER } = session;
    // A refused device gets no new session, only the word of it.
    if (USER) {
      const premium = Boolean(USER.roles?.includes('premium'));
      yield put(actions.updateSharedInfo({ premium, name: USER.login, email: USER.email }));
    }
    const { renewToken: renewal, ticketCategory }: ApplicationState = yield select();
    const params = renewal.dataFetching as actions.RenewalParams;
    yield put(actions.renewTokenSuccess({ ...session, params }));
    // They are in the language of the session.
    if (ticketCategory.categories?.length) yield put(getTicketCategories());
  },
  failure: actions.renewTokenError,
  trouble: 'Error ocured while renew token.',
});

/** Keeps the session of a signed-in member valid. */
export function* renewSession(action: RenewalAction): SagaIterator {
  const login: string | null = yield call(readStored, 'login');
  if (login && login !== 'null') yield call(renew, action);
}
