import type { SagaIterator } from 'redux-saga';
import { call, fork, race, take, takeEvery } from 'redux-saga/effects';

import { onChangeInOtherTab } from '@/platform/other-tabs';

import { latestAction } from '../core/listeners';
import { updateContactRequestSuccess } from '../invitations/actions';
import { getCanSendMessage } from '../messages/actions';
import { openedLines, xmppConnect, type Line } from '../realtime/connect';
import { getSigninXmpp, renewTokenSuccess } from '../session/actions';
import { forgetStrangers, renewPresence } from './acquaintance';
import { readXmpp } from './reader';

/** Reads a connection until its member signs out; whatever was under way ends with it. */
function* followLine(line: Line): SagaIterator {
  yield race([call(readXmpp, line), call(() => line.closed)]);
}

function* followLines(): SagaIterator {
  while (true) yield fork(followLine, yield take(openedLines));
}

function* connect(): SagaIterator {
  yield call(xmppConnect);
}

export function* incomingSaga(): SagaIterator {
  yield fork(followLines);
  yield takeEvery(updateContactRequestSuccess.type, forgetStrangers);
  // A stored session connects at the start; a refused connection waits for a new session.
  yield latestAction(['START_UP_RN', getSigninXmpp.type, renewTokenSuccess.type], connect);
  yield latestAction(getCanSendMessage.type, renewPresence);
  yield call(onChangeInOtherTab, 'token', () => void xmppConnect());
}
