import { xml, type Element } from '@xmpp/client';
import type { SagaIterator } from 'redux-saga';
import { call, put, race, select, take } from 'redux-saga/effects';

import { everyAction } from '../core/listeners';
import { sameId } from '../core/state/ids';
import { updateStatistic } from '../notifications/statistic-actions';
import { addressOf } from '../realtime/addresses';
import { getXmppClient, getXmppStatus } from '../realtime/current-connection';
import { CHAT_STATES, MARKERS } from '../realtime/namespaces';
import { connectToRealTime } from '../session/actions';
import type { ApplicationState } from '../vindara/root-reducer';
import {
  meSeenMessageSuccess,
  seenEphemeralMessageXmpp,
  seenMessageAttempt,
  seenMessageXmpp,
  typingMessageXmpp,
} from './actions';

/** Sends a notice; without a connection it is left out. */
function* notify(
  partner: number | string,
  attributes: { id?: string; type?: string },
  ...children: Element[]
): SagaIterator {
  const { sharedInfo }: ApplicationState = yield select();
  const addresses = { to: addressOf(partner), from: addressOf(sharedInfo.uuid ?? '') };
  getXmppClient()?.send(xml('message', { ...attributes, ...addresses }, ...children));
}

function* sendTyping({
  threadId,
  uuid,
  state,
  isRecordingVoice,
}: ReturnType<typeof typingMessageXmpp>): SagaIterator {
  const isVoice = isRecordingVoice === undefined ? undefined : String(isRecordingVoice);
  const typing = state
    ? xml('composing', { xmlns: CHAT_STATES, isVoice })
    : xml('paused', { xmlns: CHAT_STATES });
  yield* notify(uuid, { type: 'headline' }, xml('thread', null, String(threadId)), typing);
}

type ReadMark = ReturnType<typeof seenMessageXmpp>;

/** Without a line it only shows here: the messages stay among those of which the server has to hear. */
function* sendReadMark({ threadId, uuid }: ReadMark): SagaIterator {
  yield put(updateStatistic('message', false, threadId));
  if (getXmppStatus() !== 'online') return;
  const { sharedInfo }: ApplicationState = yield select();
  yield put(seenMessageAttempt());
  const mark = xml('received', { xmlns: MARKERS, id: String(Date.now() / 1000) });
  yield* notify(uuid, { type: 'headline', id: String(threadId) }, mark);
  // A later one answers for what was seen since.
  const isLater = (next: { type: string }) =>
    next.type === seenMessageXmpp.type && sameId((next as ReadMark).uuid, uuid);
  const [isTaken] = yield race([call(() => getXmppClient()?.ping()), take(isLater)]);
  if (isTaken) yield put(meSeenMessageSuccess(threadId, sharedInfo.uuid ?? '', uuid));
}

/** Goes until the server has it: a photo that it takes for unseen could be opened again. */
function* sendPhotoMark({
  threadId,
  uuid,
  ephemeralId,
}: ReturnType<typeof seenEphemeralMessageXmpp>): SagaIterator {
  const mark = xml('displayed', { xmlns: MARKERS, id: JSON.stringify({ ephemeralId }) });
  while (true) {
    yield* notify(uuid, { id: String(threadId) }, mark);
    if (yield call(() => getXmppClient()?.ping())) return;
    yield take(connectToRealTime.type);
  }
}

/** What a partner sees of the member beside the messages: that they write, read, looked at a photo. */
export function* noticeSaga(): SagaIterator {
  yield everyAction(typingMessageXmpp.type, sendTyping);
  yield everyAction(seenMessageXmpp.type, sendReadMark);
  yield everyAction(seenEphemeralMessageXmpp.type, sendPhotoMark);
}
