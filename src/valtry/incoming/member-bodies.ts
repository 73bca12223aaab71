import type { SagaIterator } from 'redux-saga';
import { delay, put, select, spawn } from 'redux-saga/effects';

import { setCurrentCall } from '../calls/actions';
import { selectIsInCall } from '../calls/selectors';
import { sameId } from '../core/state/ids';
import {
  hearKnownMessage,
  renewThreads,
  sendMessageXmppSuccess,
  syncMessagesWithXmpp,
  syncMessagesWithXmppAttempt,
  updateMessageDetailOptionsCache,
} from '../messages/actions';
import type { XmppChatBody } from '../messages/chat-body';
import { completeGifs } from '../messages/gif-worker';
import { kindOf, warnOfEmpty } from '../messages/kinds';
import { readCallOptions, readViewOnceOptions } from '../messages/message-options';
import { MessageType } from '../messages/records';
import { holdsUuid } from '../messages/held-uuids';
import { updateRealTimeInvitation } from '../messages/sending-worker';
import { withPartner } from '../messages/thread-changes';
import type { CallSignal, ThreadUpdate } from '../messages/thread-update';
import type { ApplicationState } from '../vindara/root-reducer';
import { findConversation, inTurn, mayCall, mayRing, meet, renewPhoto } from './acquaintance';
import { buildThreadUpdate, vouchFor } from './build-update';
import { hideMember } from './orders';
import { findMember, findThreadId, isIgnored } from './speakers';
import { feedBanner, refreshRights, tell } from './steps';

const SYNC_DELAY_MS = 100;

type Reading = (body: XmppChatBody, update: ThreadUpdate, state: ApplicationState) => SagaIterator;

/** All that a member can say. Anything else is the service's to say, and counts for nothing here. */
const READINGS = new Map<string | undefined, Reading>([
  ['message', showWritten],
  ['feeling', showWritten],
  ['reveal_photo', showReveal],
  ['call', showCall],
  ['ephemeral_capture', showCapture],
  ['ephemeral_update', showPhotoUpdate],
]);

/** Where a body comes from: a partner's uuid, and the thread that the stanza names. */
interface Arrival {
  uuid: number;
  thread?: number | string;
  stamp?: string;
  isMine?: boolean;
}

export function* readMemberBody(body: XmppChatBody, arrival: Arrival): SagaIterator {
  const { uuid, thread } = arrival;
  if (body.type === 'invisible_profile' && sameId(body.id_from, uuid)) {
    const threadId = findThreadId(yield select(), uuid, thread);
    yield* hideMember(uuid, body.id_thread && threadId, Boolean(thread));
  }
  const isSignal = body.type === 'call' && !body.options?.call_status;
  const read = isSignal ? followCall : READINGS.get(body.type);
  const line = isSignal ? 'calls' : 'messages';
  if (read) yield* inTurn(`${line} ${uuid}`, () => readAs(read, body, arrival));
}

/** What the member wrote to a partner on another device. */
export function* readOwnCopy(body: XmppChatBody, uuid: number, stamp?: string): SagaIterator {
  if (!uuid || READINGS.get(body.type) !== showWritten) return;
  const arrival = { uuid, thread: body.id_thread, stamp, isMine: true };
  yield* inTurn(`messages ${uuid}`, () => readAs(showWritten, body, arrival));
}

function* readAs(read: Reading, body: XmppChatBody, arrival: Arrival): SagaIterator {
  const { uuid, thread, ...origin } = arrival;
  const conversation =
    read === followCall
      ? yield* findCaller(body.call, uuid, thread)
      : yield* findConversation(uuid);
  const state: ApplicationState = yield select();
  if (!conversation || isIgnored(state, uuid)) return;
  const { id: threadId, user } = conversation;
  const partner = findMember(state, uuid) ?? user;
  yield* read(body, buildThreadUpdate(body, { ...origin, partner, threadId }, state), state);
}

const findHeld = ({ from }: ThreadUpdate, { cache }: ApplicationState) =>
  cache.precacheMessageDetail[String(from.uuid)]?.messages ?? [];

/**
 * Tells whether the app holds it: a message that its sender wasn't sure about comes twice. What is held,
 * no later one changes. But it may tell that what came just before was no news, which the list has taken
 * for the latest, too.
 */
function* hearKnown(update: ThreadUpdate, before: ApplicationState): SagaIterator<boolean> {
  const held = findHeld(update, before);
  if (!holdsUuid(held, update.options?.uuid)) return false;
  yield put(hearKnownMessage(update));
  if (findHeld(update, yield select()).length < held.length) yield put(renewThreads());
  return true;
}

/** Without a text, nothing in a message vouches for a call or a revealed photo: those say their type. */
function hasContent(update: ThreadUpdate): boolean {
  const kind = kindOf(update);
  return Boolean(update.body) || (kind !== undefined && kind !== 'call' && kind !== 'reveal');
}

function* show(update: ThreadUpdate, { sharedInfo, messages }: ApplicationState): SagaIterator {
  yield put(sendMessageXmppSuccess(update, Boolean(sharedInfo.premium)));
  // What else is unread in a conversation that wasn't loaded only the server knows.
  if (!messages.data.some(withPartner(update.from.uuid))) yield put(renewThreads());
}

function* showWritten(...[body, update, state]: Parameters<Reading>): SagaIterator {
  const feeling = update.options?.feeling;
  if (!feeling) warnOfEmpty(update);
  if (!feeling && (!hasContent(update) || (yield* hearKnown(update, state)))) return;
  yield* show(update, state);
  yield put(syncMessagesWithXmppAttempt(true));
  yield* completeGifs([update]);
  if (body.type === 'message' && !update.isSuper) {
    const uuid = update.from.uuid;
    yield* updateRealTimeInvitation({ uuid, typeMessage: update.isMe ? 'send' : 'received' });
  }
  if (!feeling) yield spawn(endSync, update);
  const told = update.isMe ? body : vouchFor(body, update);
  tell('xmppChatMessage', told);
  if (feeling !== 'remove' && !update.isMe) yield* feedBanner(told);
}

function* endSync(update: ThreadUpdate): SagaIterator {
  yield delay(SYNC_DELAY_MS);
  yield put(syncMessagesWithXmpp(update));
}

function* announce(body: XmppChatBody, update: ThreadUpdate): SagaIterator {
  const told = vouchFor(body, update);
  tell('xmppChatMessage', told);
  if (body.body !== '') yield* feedBanner(told);
}

/** The row comes at once, the photo from the server. */
function* showReveal(...[body, update, state]: Parameters<Reading>): SagaIterator {
  if (yield* hearKnown(update, state)) return;
  const reveal = { ...update, type: MessageType.RevealPhoto };
  yield* show(reveal, state);
  yield* announce(body, reveal);
  yield* renewPhoto(Number(update.from.uuid));
}

/** A call's signal or row may name either of the two as its caller, never a third. */
const isBetween = ({ from, myId }: ThreadUpdate, named: (number | string | undefined)[]) =>
  named.every((uuid) => !uuid || sameId(uuid, myId) || sameId(uuid, from.uuid));

/** The row may stand on our side, so it holds no words of the partner's. */
function* showCall(...[body, update, state]: Parameters<Reading>): SagaIterator {
  const options = readCallOptions(body.options);
  const row = { ...update, body: '', options, parentMessage: undefined };
  if (!isBetween(update, [options?.id_from, options?.id_to])) return;
  if (yield* hearKnown(row, state)) return;
  const { from: partner, myId: me } = update;
  const isMe = sameId(options?.id_from, me);
  const type = options?.call_status === 'ended' ? MessageType.MissCall : MessageType.Call;
  yield* refreshRights(partner.uuid);
  yield* show({ ...row, isMe, to: isMe ? partner.uuid : me, type }, state);
  tell('xmppChatMessage', vouchFor(body, row));
}

/** Only who may call can begin a call. To those who may not, nothing but a running call counts. */
function* isWanted(call: CallSignal | undefined, uuid: number): SagaIterator<boolean> {
  if (call?.action === 'new') return yield* mayCall(uuid);
  const state: ApplicationState = yield select();
  return Boolean(call) && (mayRing(state, uuid) || selectIsInCall(state));
}

function* findCaller(call: CallSignal | undefined, uuid: number, named: Arrival['thread']) {
  if (!(yield* isWanted(call, uuid))) return undefined;
  const user = yield* meet(uuid);
  const id = findThreadId(yield select(), uuid, named);
  return user && id ? { id, user } : undefined;
}

function* followCall(...[body, update]: Parameters<Reading>): SagaIterator {
  const { call } = body;
  if (!call || !isBetween(update, [call.by])) return;
  const signal = { ...update, body: '', options: undefined, parentMessage: undefined, call };
  yield put(setCurrentCall({ ...signal, type: MessageType.Call }));
  tell('xmppChatMessage', { ...vouchFor(body, signal), call });
}

function* showCapture(...[body, update]: Parameters<Reading>): SagaIterator {
  const options = readViewOnceOptions(body.options);
  if (!options) return;
  const ephemeral = options.ephemeral_uuid ?? options.ephemeral;
  yield put(updateMessageDetailOptionsCache(update.from.uuid, { ...options, ephemeral }));
  yield* announce(body, { ...update, options });
}

function* showPhotoUpdate(...[body, update]: Parameters<Reading>): SagaIterator {
  const options = readViewOnceOptions(body.options);
  const changes = {
    ephemeral_blocked: false,
    ephemeral_block_reason: '',
    ephemeral_ignored: false,
    ...options,
  };
  yield put(updateMessageDetailOptionsCache(update.from.uuid, changes));
}
