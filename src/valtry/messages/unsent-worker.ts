import { buffers, eventChannel, type SagaIterator } from 'redux-saga';
import { call, fork, put, race, select, take } from 'redux-saga/effects';

import { followEndedRuns } from '@/platform/other-tabs';

import { everyAction } from '../core/listeners';
import { refusal } from '../core/server-worker';
import { forgets } from '../core/state/member-data';
import { getSigninXmpp } from '../session/actions';
import type { ApplicationState } from '../vindara/root-reducer';
import { sendMessageAttempt, sendMessageError, takeUpMessage } from './actions';
import { kindOf, KINDS } from './kinds';
import { sendMessage } from './send-requests';
import { deliver } from './sending-worker';
import { forgetUnsent, listRuns, takeOver, type Unsent } from './unsent';

function* takeUpRuns(): SagaIterator {
  const { sharedInfo }: ApplicationState = yield select();
  const member = sharedInfo.uuid;
  if (!member) return;
  const runs = eventChannel<string>(
    (tell) => followEndedRuns(() => listRuns(member), tell),
    buffers.expanding(),
  );
  try {
    while (true) {
      const left = takeOver(member, yield take(runs));
      for (const message of left) yield put(takeUpMessage(message));
    }
  } finally {
    runs.close();
  }
}

/** Only waits most of the time: what is under way would put off a restart. */
function* followSessions(): SagaIterator {
  while (true) {
    yield take(getSigninXmpp.type);
    yield race([call(takeUpRuns), take(forgets(''))]);
  }
}

/** What waited longer would surprise both: its writer finds it in the field, and decides. */
const LONGEST_WAIT = 7 * 24 * 60 * 60_000;

/** Files aren't kept: what the server doesn't have of them is lost. */
const canGoOut = (message: Unsent) =>
  KINDS[kindOf(message) ?? 'text'].posted !== 'file' &&
  Date.now() < message.writtenAt + LONGEST_WAIT;

/** What an earlier run has left stands in the chat, or in its field, as it did there. */
function* takeUp({ left }: ReturnType<typeof takeUpMessage>): SagaIterator {
  const { place: _place, writtenAt: _writtenAt, isDraft, ...pending } = left;
  const { uuid, body, options } = pending;
  const { cache }: ApplicationState = yield select();
  const { messages = [], returned = [] } = cache.precacheMessageDetail[String(uuid)] ?? {};
  const shown = [...messages, ...returned].find((one) => one.options?.uuid === options.uuid);
  if (shown) {
    // The chat was loaded before, and the server had it.
    if (!shown.options?.sending) forgetUnsent(options.uuid);
  } else if (isDraft) {
    yield put(sendMessageAttempt(true, pending));
    yield put(sendMessageError('', uuid, options.temp_uuid));
  } else {
    yield* deliver({
      pending,
      isDoubtful: true,
      post: async (thread) =>
        canGoOut(left)
          ? sendMessage(thread, uuid, body, { ...options, ephemeral: undefined })
          : refusal(''),
      event: 'messageSent',
      label: 'saga takeUpMessage',
    });
  }
}

export function* unsentSaga(): SagaIterator {
  yield fork(followSessions);
  yield everyAction(takeUpMessage.type, takeUp);
}
