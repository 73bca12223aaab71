import type { Element } from '@xmpp/client';
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';

import { sendCatchError } from '../core/error-actions';
import { globalFireEvent } from '../core/events';
import type { CustomEventKeys } from '../core/state/event-names';
import { getCanSendMessage } from '../messages/chat-actions';
import { typingMessageXmppSuccess } from '../messages/send-actions';
import { displayXmppNotification } from '../notifications/actions';
import type { ApplicationState } from '../vindara/root-reducer';

export const tell = (event: keyof typeof CustomEventKeys, payload: unknown) =>
  globalFireEvent(payload, event, false);

const reported = new Set<string>();

/** Once for each kind while the app runs: others decide how often these happen. */
export function* reportOnce(error: unknown, label: string): SagaIterator {
  if (reported.has(label)) return;
  reported.add(label);
  yield put(sendCatchError(error, label));
}

/** Shows an event or a message above whatever screen is open. */
export function* feedBanner(body: object): SagaIterator {
  yield put(displayXmppNotification({ ...body }));
  tell('xmppNotification', body);
}

/** What the member may do in a conversation has changed. Others are asked about when they open. */
export function* refreshRights(partner: number | string | undefined): SagaIterator {
  const { messageDetail }: ApplicationState = yield select();
  if (partner && String(partner) in messageDetail.canSend) {
    yield put(getCanSendMessage(Number(partner)));
  }
}

/** Seeing that the other one writes is part of the pass. */
export function* readTyping(
  stanza: Element,
  threadId: number,
  uuid_from: number,
  { sharedInfo }: ApplicationState,
): SagaIterator {
  const composing = stanza.getChild('composing');
  if (!sharedInfo.premium || (!composing && !stanza.getChild('paused'))) return;
  const isVoice = composing?.attrs.isVoice === 'true';
  yield put(typingMessageXmppSuccess({ threadId, state: Boolean(composing), uuid_from, isVoice }));
}
