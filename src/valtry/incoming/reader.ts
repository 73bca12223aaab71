import type { Element } from '@xmpp/client';
import type { SagaIterator } from 'redux-saga';
import { put, select, take } from 'redux-saga/effects';

import { sendCatchError } from '../core/error-actions';
import { asId, asText } from '../helpers/checks';
import {
  seenEphemeralMessageXmppSuccess,
  seenMessageXmppSuccess,
  updateMessageDetailOptionsCache,
} from '../messages/actions';
import type { XmppChatBody } from '../messages/chat-body';
import { isService, memberOf } from '../realtime/addresses';
import type { Line } from '../realtime/connect';
import type { ChatEvent, ChatStatus } from '../realtime/connection';
import { CARBONS, MARKERS } from '../realtime/namespaces';
import {
  connectToRealTime,
  disconnectToRealTime,
  getSigninXmppSuccess,
  onCancelXmpp,
  reconnectToRealTime,
} from '../session/actions';
import type { ApplicationState } from '../vindara/root-reducer';
import { findEventText, parseEvent, readEvent, showCallRequest } from './events';
import { parseRecord } from './json';
import { readMemberBody, readOwnCopy } from './member-bodies';
import { readServiceBody } from './orders';
import { readChatBody } from './read-body';
import { findThreadId, isIgnored } from './speakers';
import { readTyping, reportOnce, tell } from './steps';

const connectionActions = {
  online: connectToRealTime,
  connecting: reconnectToRealTime,
  disconnect: disconnectToRealTime,
  offline: disconnectToRealTime,
};

/** Turns what arrives on a connection into actions, one after the other. */
export function* readXmpp({ connection, events }: Line): SagaIterator {
  while (true) {
    const event: ChatEvent = yield take(events);
    try {
      if ('status' in event) yield* showStatus(event.status);
      else if ('error' in event) yield put(sendCatchError(event.error, 'xmpp on error'));
      else yield* readMessage(event.stanza, connection.member);
    } catch (error) {
      // It costs this stanza, not the next.
      yield* reportOnce(error, 'saga readXmpp');
    }
  }
}

function* showStatus(status: ChatStatus): SagaIterator {
  yield put(connectionActions[status]());
  if (status === 'online') yield put(getSigninXmppSuccess());
}

/** Who speaks is the stanza's sender, for whom the server vouches, and nobody else. */
function* readMessage(stanza: Element, me: string): SagaIterator {
  const { from, type } = stanza.attrs;
  const sender = memberOf(from);
  if (sender && sender !== me) {
    yield* type === 'error' ? readRefusal(stanza) : readMember(stanza, Number(sender));
  } else if (isService(from, me)) {
    yield* type === 'error' ? readRefusal(stanza) : readService(stanza);
  } else if (!sender && findEventText(stanza) !== null) {
    const message = `Events come from ${from}, which CHAT_SERVICE_ADDRESSES doesn't list`;
    yield* reportOnce({ message }, 'readXmpp unlisted address');
  }
}

function* readRefusal(stanza: Element): SagaIterator {
  const refusal = stanza.getChild('error');
  if (refusal?.attrs.type === 'cancel') yield put(onCancelXmpp());
  // The reason comes first in it, such as "not-allowed".
  const [reason] = refusal?.getChildElements() ?? [];
  if (refusal) yield* reportOnce({ message: reason?.name ?? 'none given' }, 'readXmpp type error');
}

function* readBody(stanza: Element): SagaIterator<XmppChatBody | undefined> {
  const text = stanza.getChildText('body');
  const body = readChatBody(parseRecord(text));
  if (text && !body) {
    yield* reportOnce(new Error('A message is no JSON'), 'saga readXmpp JSON parse content');
  }
  return body;
}

/** Of what was kept while the member was away; the empty text if the server doesn't say when. */
function stampOf(stanza: Element): string | undefined {
  const delay = stanza.getChild('delay');
  return delay && (delay.attrs.stamp ?? '');
}

/** An event, an order, a notice, or the copy of what the member wrote on another device. */
function* readService(stanza: Element): SagaIterator {
  const { type, id } = stanza.attrs;
  const eventText = findEventText(stanza);
  if (eventText !== null) yield* readEvent(eventText, stampOf(stanza));
  if (type === 'headline') tell('xmppHeadlineMessage', getDataMessageDetail(stanza, stanza.attrs));
  if (type !== 'chat') return;

  const copy = stanza.getChild('sent', CARBONS)?.getChild('forwarded')?.getChild('message');
  const body = yield* readBody(copy ?? stanza);
  if (!body) return;
  if (copy)
    yield* readOwnCopy(body, Number(memberOf(copy.attrs.to) || body.id_to), stampOf(stanza));
  else yield* readServiceBody(body, Boolean(Number(stanza.getChildText('thread')) || id));
}

/** Whatever a member sends counts for the conversation with that member only. */
function* readMember(stanza: Element, partner: number): SagaIterator {
  const { type, id } = stanza.attrs;
  const state: ApplicationState = yield select();
  if (isIgnored(state, partner)) return;
  const named = Number(stanza.getChildText('thread')) || id;
  const threadId = findThreadId(state, partner, named);

  if (id) yield* readMarkers(stanza, threadId, partner);
  if (named && threadId) yield* readTyping(stanza, threadId, partner, state);
  if (type === 'headline') {
    const headline = getDataMessageDetail(stanza, stanza.attrs);
    tell('xmppHeadlineMessage', { ...headline, threadId, eventBody: null });
  }
  const event = parseEvent(findEventText(stanza) ?? '');
  if (event?.type === 'call_request')
    yield* showCallRequest(partner, asText(event.sub_type), stampOf(stanza));

  const body = type === 'chat' ? yield* readBody(stanza) : undefined;
  if (!body) return;
  if (body.type === 'call_request') yield* showCallRequest(partner, body.sub_type, stampOf(stanza));
  yield* readMemberBody(body, { uuid: partner, thread: named, stamp: stampOf(stanza) });
}

/** The partner has read the conversation, or looked at a view-once photo. */
function* readMarkers(stanza: Element, threadId: number, partner: number): SagaIterator {
  const received = stanza.getChild('received', MARKERS);
  if (received) {
    yield put(seenMessageXmppSuccess(threadId, partner, received.attrs.id ?? ''));
    tell('xmppSeenMessage', { ...stanza.attrs, id: String(threadId) });
  }
  const displayed = stanza.getChild('displayed', MARKERS)?.attrs.id;
  const ephemeralId = asId(parseRecord<{ ephemeralId?: unknown }>(displayed)?.ephemeralId);
  if (ephemeralId) {
    const read_at = Math.floor(Date.now() / 1000);
    yield put(seenEphemeralMessageXmppSuccess(threadId, partner, ephemeralId));
    yield put(
      updateMessageDetailOptionsCache(partner, { ephemeral: ephemeralId, read: true, read_at }),
    );
    tell('xmppSeenPhotoMessage', { ephemeralId });
  }
}

/** What a headline says: that somebody types, or that a call is wished for. */
export function getDataMessageDetail(stanza: Element, attrs: Element['attrs']) {
  const eventBody = parseEvent(findEventText(stanza) ?? '');
  const composing = stanza.getChild('composing');
  return {
    paused: stanza.getChild('paused'),
    uuid_to: Number(memberOf(attrs.to)),
    uuid_from: Number(memberOf(attrs.from) || eventBody?.id_from),
    delay: stanza.getChild('delay'),
    content: readChatBody(parseRecord(stanza.getChildText('body'))) ?? null,
    threadId: Number(stanza.getChildText('thread')) || attrs.id || 0,
    composing,
    isRecordingVoice: composing?.attrs.isVoice === 'true',
    eventBody,
  };
}

export type XmppHeadlineData = ReturnType<typeof getDataMessageDetail>;
