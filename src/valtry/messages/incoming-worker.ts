/*
 * Turns what arrives from a partner, or from the member's own other device, into store changes and
 * news for the screens. The body's type picks a reading, which gets the body, the update built
 * from it and the state as it was before. Messages and calls are put into the store before the
 * screens hear of them, and what is told of a partner's message is rebuilt by vouchFor.
 */
import type { SagaIterator } from 'redux-saga';
import { delay, put, select, spawn } from 'redux-saga/effects';

import { setCurrentCall } from '../calls/actions';
import { sameId } from '../core/state/ids';
import { hideMember } from '../realtime/orders';
import { findThreadId } from '../realtime/speakers';
import { feedBanner, refreshRights, tell } from '../realtime/steps';
import type { ApplicationState } from '../vindara/root-reducer';
import {
  sendMessageXmppSuccess,
  syncMessagesWithXmpp,
  syncMessagesWithXmppAttempt,
  updateMessageDetailOptionsCache,
} from './actions';
import type { XmppChatBody } from './chat-body';
import { completeGifs } from './gif-worker';
import { buildThreadUpdate, vouchFor, type Origin } from './incoming-update';
import { readCallOptions, readViewOnceOptions } from './read-options';
import { MessageType } from './records';
import { holdsUuid } from './seen-uuids';
import { updateRealTimeInvitation } from './sending-worker';
import type { ThreadUpdate } from './thread-update';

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

export function* readMemberBody(
  body: XmppChatBody,
  origin: Origin & { isInChat: boolean },
  state: ApplicationState,
): SagaIterator {
  const { partner, threadId, isInChat } = origin;
  // The body must name its own sender; otherwise a partner could hide some third member.
  if (body.type === 'invisible_profile' && sameId(body.id_from, partner)) {
    yield* hideMember(partner, body.id_thread && threadId, isInChat);
  }
  const read = READINGS.get(body.type);
  if (read && threadId) yield* read(body, buildThreadUpdate(body, origin, state), state);
}

/** What the member wrote to a partner on another device. */
export function* readOwnCopy(body: XmppChatBody, partner: number, stamp?: string): SagaIterator {
  const state: ApplicationState = yield select();
  const threadId = findThreadId(state, partner, body.id_thread);
  // Of the member's own copies only texts and reactions are taken in; calls, reveals and photo
  // updates end here.
  if (!partner || !threadId || READINGS.get(body.type) !== showWritten) return;
  const update = buildThreadUpdate(body, { partner, threadId, isMine: true, stamp }, state);
  yield* showWritten(body, update, state);
}

/** A message that its sender wasn't sure about comes twice. What is held, no later one changes. */
function isKnown({ from, options }: ThreadUpdate, { cache }: ApplicationState): boolean {
  // The cache is keyed by the partner's id as a string. A conversation that isn't cached holds
  // nothing, so its messages count as new.
  const held = cache.precacheMessageDetail[String(from.uuid)]?.messages ?? [];
  return holdsUuid(held, options?.uuid);
}

/**
 * A reaction alone is enough content, since it comes without text.
 */
const isEmpty = ({ body, options: { giphy, ephemeral, voice_uuid, feeling } = {} }: ThreadUpdate) =>
  !(body || giphy || ephemeral || voice_uuid || feeling);

const show = (update: ThreadUpdate, { sharedInfo }: ApplicationState) =>
  put(sendMessageXmppSuccess(update, Boolean(sharedInfo.premium)));

function* showWritten(...[body, update, state]: Parameters<Reading>): SagaIterator {
  const feeling = update.options?.feeling;
  // Reactions skip the check for repeats, so that a later one, or a "remove", still gets through.
  if (isEmpty(update) || (!feeling && isKnown(update, state))) return;
  yield show(update, state);
  yield put(syncMessagesWithXmppAttempt(true));
  // Only puts actions, so the message is on show before its images have been fetched.
  yield* completeGifs([update]);
  if (body.type === 'message' && !update.isSuper) {
    const uuid = update.from.uuid;
    yield* updateRealTimeInvitation({ uuid, typeMessage: update.isMe ? 'send' : 'received' });
  }
  // Spawned, so that the delay holds up neither the screens nor the banner.
  if (!feeling) yield spawn(endSync, update);
  const told = update.isMe ? body : vouchFor(body, update);
  tell('xmppChatMessage', told);
  // Neither a reaction taken back nor the member's own message from another device is news for the
  // banner.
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

function* showReveal(...[body, update, state]: Parameters<Reading>): SagaIterator {
  if (isKnown(update, state)) return;
  // The avatar sent with the reveal goes into the update, where vouchFor prefers it to the
  // partner's known thumbnail.
  const reveal = { ...update, type: MessageType.RevealPhoto, thumbnail: body.avatar };
  yield show(reveal, state);
  yield* announce(body, reveal);
}

/** A call's signal or row may name either of the two as its caller, never a third. */
function* showCall(...[body, update, state]: Parameters<Reading>): SagaIterator {
  const { call } = body;
  const options = readCallOptions(body.options);
  const { from: partner, myId: me } = update;
  // Ids that are absent are left out, so a call that names nobody passes. With me as 7 and the
  // partner as 9, the ids 9 and 7 pass, while 9 and 12 drop the whole body.
  const named = [call?.by, options?.id_from, options?.id_to].filter(Boolean);
  if (!named.every((uuid) => sameId(uuid, me) || sameId(uuid, partner.uuid))) return;

  // The row may stand on our side, so it holds no words of the partner's.
  const row = { ...update, body: '', options, parentMessage: undefined, type: MessageType.Call };
  // With a status the call is over and becomes a row in the chat. Without one it is a signal of a
  // current call, which goes to the call state and leaves no row.
  if (options?.call_status) {
    if (isKnown(row, state)) return;
    const isMe = sameId(options.id_from, me);
    const type = options.call_status === 'ended' ? MessageType.MissCall : MessageType.Call;
    yield* refreshRights(partner.uuid);
    yield show({ ...row, isMe, to: isMe ? partner.uuid : me, type }, state);
  } else if (call) {
    yield put(setCurrentCall({ ...row, call }));
  }
  tell('xmppChatMessage', vouchFor(body, row));
}

function* showCapture(...[body, update]: Parameters<Reading>): SagaIterator {
  const options = readViewOnceOptions(body.options);
  if (!options) return;
  // The photo's uuid is preferred; its plain id serves when there is none.
  const ephemeral = options.ephemeral_uuid ?? options.ephemeral;
  yield put(updateMessageDetailOptionsCache(update.from.uuid, { ...options, ephemeral }));
  yield* announce(body, { ...update, options });
}

function* showPhotoUpdate(...[body, update]: Parameters<Reading>): SagaIterator {
  const options = readViewOnceOptions(body.options);
  // What was read comes last and wins: with only ephemeral_ignored set to true, the photo is
  // ignored and not blocked. With no readable options both flags are cleared.
  const changes = { ephemeral_blocked: false, ephemeral_ignored: false, ...options };
  yield put(updateMessageDetailOptionsCache(update.from.uuid, changes));
}
