import type { UnknownAction } from 'redux';
import { runSaga } from 'redux-saga';
import { call } from 'redux-saga/effects';

import { ClientConfiguration } from '../core/config';
import type { RequestOptions } from '../core/request-actions';
import { rootReducer } from '../vindara/root-reducer';
import { storageOver } from './device';

/** What the device of these tests keeps. */
export const stored = new Map<string, string>();

/** Loads the library over `stored`, without a server. */
export function withDevice() {
  beforeAll(() =>
    ClientConfiguration.getInstance().load(
      storageOver(stored),
      { v2: '', v3: '', v3k8s: '', v4: '', mobilePayment: '' },
      { xmppDomain: '', xmppPort: 0, xmppProtocol: 'ws', uniqueId: 'x', language: 'en' },
      (action) => action,
      { emit() {}, addListener: () => ({ remove() {} }) },
    ),
  );
  beforeEach(() => stored.clear());
}

export const initialState = () => rootReducer(undefined, { type: 'START' });

/** Runs what a request does with its answer; gives the actions that it puts, and its result. */
export async function runHook(
  hook: RequestOptions['onSuccessHook'] | RequestOptions['onPreparePayload'],
  argument: unknown,
  state = initialState(),
) {
  const actions: UnknownAction[] = [];
  const channel = {
    dispatch: (action: UnknownAction) => actions.push(action),
    getState: () => state,
  };
  const step = function* () {
    return (yield call(hook as (argument: unknown) => unknown, argument)) as unknown;
  };
  const result = await runSaga(channel, step).toPromise();
  return { actions, result, types: actions.map(({ type }) => type) };
}
