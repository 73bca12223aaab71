import type { Element } from '@xmpp/client';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, spawn } from 'redux-saga/effects';

import { forgetInvitations, removeBlockByUuid } from '../account/blocklist-actions';
import { setCurrentCall } from '../calls/actions';
import { sameId } from '../core/state/ids';
import type { ApplicationState } from '../vindara/root-reducer';
import { removeUserFromDiscovery } from '../discovery/actions';
import { addReceivedRevert, removeHighlightedInvitation } from '../invitations/actions';
import { getMyProfile } from '../me/actions';
import { getProfil } from '../members/actions';
import { removeNotificationByUuid } from '../notifications/actions';
import { isTrusted, memberOf } from '../realtime/addresses';
import { parseRecord } from '../realtime/json';
import { feedBanner, isIgnored, readTyping, refreshRights, tell } from '../realtime/steps';
import { renewToken } from '../session/actions';
import { sendCatchError, updateApiError } from '../core/error-actions';
import { displaySuccess } from '../ui/toast-actions';
import {
  deleteMessagesSuccess,
  getGifsByIdSuccess,
  sendMessageXmppSuccess,
  syncMessagesWithXmpp,
  syncMessagesWithXmppAttempt,
  updateMessageDetailOptionsCache,
} from './actions';
import type { XmppChatBody } from './chat-body';
import { placeOfUpdate } from './chat-changes';
import { buildThreadUpdate } from './incoming-update';
import type { GifImages, MessageOptions } from './message-options';
import { MessageType } from './records';
import type { ThreadUpdate } from './thread-update';
import { getGifDataFromNewMessage } from './gif-worker';
import { updateRealTimeInvitation } from './sending-worker';

/** Orders of the service to the app. */
const ORDERS = ['force_logout', 'reset_token', 'reload_profile'];
const WRITTEN = ['message', 'feeling'];
const WITHOUT_NOTICE = [...WRITTEN, 'virtualdate', 'autocancel_virtualdate', 'call'];
/** How long a message waits for the images of its GIF. */
const GIF_TIMEOUT_MS = 3_000;
const SYNC_DELAY_MS = 100;

const CARBONS = 'urn:xmpp:carbons:2';

/** Reads a chat stanza: a message, what the member wrote on another device, or an order. */
export function* readChatMessage(
  stanza: Element,
  me: string,
  state: ApplicationState,
): SagaIterator {
  const { from, to, id } = stanza.attrs;
  const sender = memberOf(from);
  // Anybody can put such a copy into a message; only our own account's is one.
  const copied =
    sender === me ? stanza.getChild('sent', CARBONS)?.getChild('forwarded') : undefined;
  const text = (copied?.getChild('message') ?? stanza).getChildText('body');
  const body = parseRecord<XmppChatBody>(text);
  // Who wrote a message, only the address tells.
  if (body && WRITTEN.includes(body.type ?? '')) body.id_from = sender;
  if (text && !body) {
    yield put(
      sendCatchError(new Error('A message is no JSON'), 'saga readXmpp JSON parse content'),
    );
  }
  if (body && ORDERS.includes(body.type ?? '') && !isTrusted(from, me)) return;

  const threadId = (copied && body?.id_thread) || Number(stanza.getChildText('thread')) || id || 0;
  if (isIgnored(state, sender)) {
    if (body) yield* obey(body, sender, state);
    return;
  }
  if (threadId) yield* readTyping(stanza, threadId, Number(sender), state);
  if (!body) return;
  if (body.type === 'invisible_profile') {
    // A member speaks for himself only.
    if (body.id_from && (isTrusted(from, me) || sender === String(body.id_from))) {
      yield* hideMember(body, Boolean(threadId), state);
    }
  } else if (threadId && sender) {
    tell('xmppChatMessage', body);
    const stamp = stanza.getChild('delay')?.attrs.stamp;
    const recipient = (copied && body.id_to) || memberOf(to);
    const incoming = { content: body, threadId, author: sender, to: recipient, stamp };
    yield* showMessage(
      body,
      buildThreadUpdate({ ...incoming, isMine: sender === me }, state),
      state,
    );
  }
  yield* obey(body, sender, state);
  if (!WITHOUT_NOTICE.includes(body.type ?? '') && body.body !== '') yield* feedBanner(body);
}

function* showMessage(
  body: XmppChatBody,
  update: ThreadUpdate,
  state: ApplicationState,
): SagaIterator {
  const { type, options } = body;
  const isPremium = Boolean(state.sharedInfo.premium);
  if (type === 'call' && options?.call_status) {
    yield* showEndedCall(update, options, state);
  } else if (type === 'call' && body.call) {
    yield put(setCurrentCall({ ...update, type: MessageType.Call, call: body.call }));
  } else if (type === 'reveal_photo') {
    yield put(sendMessageXmppSuccess({ ...update, type: MessageType.RevealPhoto }, isPremium));
  } else if (WRITTEN.includes(type ?? '')) {
    if (isKnown(update, state)) return;
    yield* addGifImages(update);
    yield put(sendMessageXmppSuccess(update, isPremium));
    yield put(syncMessagesWithXmppAttempt(true));
    if (type === 'message' && !update.isSuper) {
      const uuid = update.from.uuid;
      yield* updateRealTimeInvitation({ uuid, typeMessage: update.isMe ? 'send' : 'received' });
    }
    if (!options?.feeling) yield spawn(endSync, update);
    if (options?.feeling !== 'remove' && !update.isMe) yield* feedBanner(body);
  }
}

/** A message that its sender wasn't sure about comes twice. */
function isKnown({ from, options }: ThreadUpdate, { cache }: ApplicationState): boolean {
  const held = cache.precacheMessageDetail[String(from.uuid)]?.messages ?? [];
  return !options?.feeling && placeOfUpdate(held, { uuid: options?.uuid }) >= 0;
}

function* endSync(update: ThreadUpdate): SagaIterator {
  yield delay(SYNC_DELAY_MS);
  yield put(syncMessagesWithXmpp(update));
}

function* showEndedCall(
  update: ThreadUpdate,
  options: MessageOptions,
  { sharedInfo }: ApplicationState,
): SagaIterator {
  const { id_from, id_to, call_status } = options;
  const isMe = sameId(id_from, sharedInfo.uuid);
  if (id_from && id_to) yield* refreshRights(isMe ? id_to : id_from);
  const type = call_status === 'ended' ? MessageType.MissCall : MessageType.Call;
  yield put(sendMessageXmppSuccess({ ...update, isMe, type }, Boolean(sharedInfo.premium)));
}

/** Lays the images over the message and over the one that it answers. */
function* addGifImages(update: ThreadUpdate): SagaIterator {
  const { options, parentMessage } = update;
  if (parentMessage?.giphy && !parentMessage.giphyImages) {
    const giphyImages: GifImages | undefined = yield* findImages(parentMessage.giphy);
    update.parentMessage = { ...parentMessage, giphyImages };
  }
  if (options?.giphy) {
    const giphyImages: GifImages | undefined = yield* findImages(options.giphy);
    if (giphyImages) update.options = { ...options, giphyImages };
  }
}

/** Without an answer of the GIF service the message goes without its images. */
function* findImages(id: string): SagaIterator<GifImages | undefined> {
  const { gifsById }: ApplicationState = yield select();
  try {
    const { found } = yield race({
      found: call(getGifDataFromNewMessage, gifsById.data, id),
      isLate: delay(GIF_TIMEOUT_MS),
    });
    if (found?.newData) yield put(getGifsByIdSuccess([found.newData]));
    return found?.giphyImages;
  } catch {
    return undefined;
  }
}

/** A member can no longer be seen, or has parted with this one. */
function* hideMember(
  { id_from = '', id_thread }: XmppChatBody,
  isInChat: boolean,
  { sharedInfo, profil }: ApplicationState,
): SagaIterator {
  const uuid = Number(id_from);
  if (sharedInfo.uuid) yield put(getMyProfile(sharedInfo.uuid));
  yield put(addReceivedRevert([uuid]));
  yield put(removeUserFromDiscovery(uuid));
  if (isInChat) {
    yield* refreshRights(uuid);
    if (sameId(profil.profil.uuid, uuid)) yield put(getProfil({ uuid }));
    return;
  }
  yield put(removeNotificationByUuid(uuid));
  yield call(forgetInvitations, uuid);
  yield put(removeBlockByUuid(uuid));
  yield put(removeHighlightedInvitation(uuid));
  if (id_thread) {
    const thread = { uuid: String(id_from), id: String(id_thread) };
    yield put(deleteMessagesSuccess([thread], { success: true }));
  }
}

/** What the service asks of the app, and what became of a view-once photo. */
function* obey(body: XmppChatBody, sender: string, { sharedInfo }: ApplicationState): SagaIterator {
  const { type, flash_msg: message = '', reloadapp, options } = body;
  if (type === 'force_logout') {
    yield put(updateApiError({ error: 401, message: 'reconnect' }));
    yield put(
      sendCatchError({ message: 'Xmpp force logout' }, '[INFO] saga readXmpp force logout'),
    );
  } else if (type === 'reset_token') {
    if (message) yield put(displaySuccess(message));
    yield put(renewToken(reloadapp ? { reloadapp: true, message } : undefined));
  } else if (type === 'reload_profile' && sameId(body.id_to, sharedInfo.uuid)) {
    yield put(reloadapp ? renewToken({ reloadapp: true }) : getMyProfile(Number(sharedInfo.uuid)));
  } else if (type === 'ephemeral_capture' && options) {
    yield put(updateMessageDetailOptionsCache(sender, readCapture(options)));
  } else if (type === 'ephemeral_update') {
    yield put(
      updateMessageDetailOptionsCache(sender, {
        read: false,
        read_at: undefined,
        ephemeral_blocked: false,
        ephemeral_ignored: false,
        ...options,
      }),
    );
  }
}

const readCapture = ({ read, read_at, ephemeral_delay, ...options }: MessageOptions) => ({
  ...options,
  ephemeral: options.ephemeral_uuid ?? options.ephemeral,
  read: ['1', 'true'].includes(String(read)),
  ...(read_at && { read_at: Number(read_at) }),
  ...(ephemeral_delay && { ephemeral_delay: Number(ephemeral_delay) }),
});
