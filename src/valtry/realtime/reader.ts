import type { Element } from '@xmpp/client';
import type { SagaIterator } from 'redux-saga';
import { fork, put, select, take } from 'redux-saga/effects';

import type { ApplicationState } from '../vindara/root-reducer';
import {
  seenEphemeralMessageXmppSuccess,
  seenMessageXmppSuccess,
  updateMessageDetailOptionsCache,
} from '../messages/actions';
import { readChatMessage } from '../messages/incoming-worker';
import {
  connectToRealTime,
  disconnectToRealTime,
  getSigninXmppSuccess,
  onCancelXmpp,
  reconnectToRealTime,
} from '../session/actions';
import { sendCatchError } from '../core/error-actions';
import { isOurs, memberOf } from './addresses';
import { catchUp } from './catch-up';
import type { Line } from './connect';
import type { ChatEvent, ChatStatus } from './connection';
import { findEventText, parseEvent, readEvent } from './events';
import { parseRecord } from './json';
import { feedBanner, isIgnored, readTyping, refreshRights, tell } from './steps';

const MARKERS = 'urn:xmpp:chat-markers:0';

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
      yield put(sendCatchError(error, 'saga readXmpp'));
    }
  }
}

function* showStatus(status: ChatStatus): SagaIterator {
  yield put(connectionActions[status]());
  if (status !== 'online') return;
  yield put(getSigninXmppSuccess());
  yield fork(catchUp);
}

function* readMessage(stanza: Element, me: string): SagaIterator {
  const { attrs } = stanza;
  if (!isOurs(attrs.from)) return;
  if (attrs.type === 'error') {
    const [refusal] = stanza.getChildElements();
    if (refusal?.attrs.type === 'cancel') yield put(onCancelXmpp());
    if (refusal) yield put(sendCatchError({ message: refusal.name }, 'readXmpp type error'));
    return;
  }
  const sender = memberOf(attrs.from);
  const eventText = findEventText(stanza);
  // Events are the service's to publish.
  if (eventText !== null && sender && sender !== me) return;
  if (eventText !== null) yield* readEvent(eventText, Boolean(stanza.getChild('delay')));

  const state: ApplicationState = yield select();
  if (attrs.id && sender && !isIgnored(state, sender)) yield* readMarkers(stanza, attrs.id, sender);
  if (attrs.type === 'headline') yield* readHeadline(stanza, state);
  if (attrs.type === 'chat') yield* readChatMessage(stanza, me, state);
}

/** The partner has read the conversation, or looked at a view-once photo. */
function* readMarkers(stanza: Element, threadId: string, sender: string): SagaIterator {
  const partner = Number(sender);
  const received = stanza.getChild('received', MARKERS);
  if (received) {
    yield put(seenMessageXmppSuccess(threadId, partner, received.attrs.id ?? ''));
    tell('xmppSeenMessage', stanza.attrs);
  }
  const displayed = parseRecord<{ ephemeralId?: string }>(
    stanza.getChild('displayed', MARKERS)?.attrs.id,
  );
  if (displayed?.ephemeralId) {
    const { ephemeralId } = displayed;
    const read_at = Math.floor(Date.now() / 1000);
    yield put(seenEphemeralMessageXmppSuccess(threadId, partner, ephemeralId));
    yield put(
      updateMessageDetailOptionsCache(partner, { ephemeral: ephemeralId, read: true, read_at }),
    );
    tell('xmppSeenPhotoMessage', displayed);
  }
}

/** What a headline says: that somebody types, or that a call is wished for. */
export function getDataMessageDetail(stanza: Element, attrs: Element['attrs']) {
  const eventText = findEventText(stanza);
  const eventBody = eventText === null ? null : parseEvent(eventText);
  const composing = stanza.getChild('composing');
  return {
    paused: stanza.getChild('paused'),
    uuid_to: Number(memberOf(attrs.to)),
    uuid_from: Number(memberOf(attrs.from) || eventBody?.id_from),
    delay: stanza.getChild('delay'),
    content: parseRecord(stanza.getChildText('body')),
    threadId: Number(stanza.getChildText('thread')) || attrs.id || 0,
    composing,
    isRecordingVoice: composing?.attrs.isVoice === 'true',
    eventBody,
  };
}

export type XmppHeadlineData = ReturnType<typeof getDataMessageDetail>;

function* readHeadline(stanza: Element, state: ApplicationState): SagaIterator {
  const headline = getDataMessageDetail(stanza, stanza.attrs);
  tell('xmppHeadlineMessage', headline);
  const { threadId, uuid_from, eventBody } = headline;
  if (isIgnored(state, uuid_from)) return;
  if (eventBody?.type === 'call_request') {
    yield* feedBanner(eventBody);
    yield* refreshRights(eventBody.id_from);
  } else if (threadId) {
    yield* readTyping(stanza, threadId, uuid_from, state);
  }
}
