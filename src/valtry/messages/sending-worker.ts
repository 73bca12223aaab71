import type { SagaIterator } from 'redux-saga';
import { call, put, select, take } from 'redux-saga/effects';

import { files } from '@/platform/files';

import { sendCatchError, updateApiError } from '../core/error-actions';
import { catchError, globalFireEvent } from '../core/events';
import type { Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { everyAction } from '../core/listeners';
import { sameId } from '../core/state/ids';
import { tellFailure } from '../core/tell-failure';
import { createUuid } from '../core/uuid';
import { MAN } from '../helpers/sides';
import { convertTimeLocale } from '../helpers/time';
import {
  updateContactRequestError,
  updateContactRequestSuccess,
  updateRealTimeHighlightedInvitations,
  updateRealtimeReceivedInvitation,
  updateRealtimeSentInvitation,
  type TypeMessage,
} from '../invitations/actions';
import { Utilisateur } from '../members/records';
import { xmppConnect } from '../realtime/connect';
import { getXmppStatus } from '../realtime/current-connection';
import { outbox } from '../realtime/outbox';
import type { Outcome, Parcel } from '../realtime/queue';
import { displayError, displaySuccess } from '../ui/toast-actions';
import type { ApplicationState } from '../vindara/root-reducer';
import {
  getCanSendMessage,
  sendMessage,
  sendMessageAttempt,
  sendMessageError,
  sendMessageSuccess,
  sendMessageXmpp,
  sendVoiceMessage,
  setCanSendMessage,
  setRevealPhoto,
  setRevealPhotoAttempt,
  setRevealPhotoError,
  setRevealPhotoSuccess,
  updateReplyMessage,
  type CanSend,
} from './actions';
import type { MessageOptions } from './message-options';
import { selectCanSend } from './open-conversation';
import { chatStanzaOf } from './outgoing';
import { MessageDetail, MessageType } from './records';
import { revealPhoto as askToReveal } from './requests';
import { nextRowId } from './row-ids';
import * as server from './send-requests';
import type { PendingMessage } from './thread-update';
import { forgetUnsent, keepUnsent, returnUnsent } from './unsent';

type Reply = Partial<MessageDetail> & Partial<Failure>;

interface Sending extends Pick<Parcel<Reply>, 'isDoubtful' | 'write' | 'post'> {
  pending: PendingMessage;
  /** Names the events of its outcome. */
  event: 'messageSent' | 'sendVoiceMsg';
  /** Names it in an error report. */
  label: string;
}

const isAnswering = ({ updateContactRequests }: ApplicationState, uuid: number | string) =>
  updateContactRequests.isFetching && sameId(updateContactRequests.data?.from?.uuid, uuid);

/** The chat opens with the acceptance of an invitation. Before that the server takes no message. */
function* waitForAcceptance(uuid: number | string): SagaIterator {
  while (isAnswering(yield select(), uuid))
    yield take([updateContactRequestSuccess.type, updateContactRequestError.type]);
}

/** Shows a message at once, brings it to the server in its turn, and shows what became of it. */
export function* deliver({ pending, event, label, ...way }: Sending): SagaIterator {
  const { sharedInfo, monprofil }: ApplicationState = yield select();
  const { uuid, threadId, body, options, after } = pending;
  const member = sharedInfo.uuid ?? '';
  const profile = monprofil.monprofil;
  // At a start the member's own profile may come later.
  const me = profile.uuid ? profile : new Utilisateur({ uuid: member });
  yield put(sendMessageAttempt(true, { ...pending, me }));
  yield* waitForAcceptance(uuid);
  const sending = outbox.send<Reply>({
    ...way,
    from: member,
    to: uuid,
    threadId,
    uuid: options.feeling ? undefined : options.uuid,
    lookUp: () => server.findSent(uuid, after),
  });
  if (getXmppStatus() !== 'online') void xmppConnect();
  const outcome: Outcome<Reply> = yield call(() => sending);

  const { reply, error, isRefused } = outcome;
  if (!error && !isRefused && !reply?.errors) {
    forgetUnsent(options.uuid);
    yield* showSent(pending, outcome, event);
    return;
  }
  // Some refusals come as the server's whole response.
  const response = error as { status?: number; data?: ApiResponse } | undefined;
  const message = (reply ?? response?.data)?.errors?.[0]?.message ?? '';
  yield put(sendMessageError(message, uuid, options.temp_uuid));
  if (response?.status === 401) {
    // It goes out once the member has signed in again.
    yield put(updateApiError({ error: 401, message: 'reconnect' }));
  } else {
    if (body) returnUnsent(options.uuid);
    else forgetUnsent(options.uuid);
    if (error) {
      yield put(sendCatchError(error, label));
      yield put(catchError());
    }
    // What the member sent is gone from the chat: never without a word.
    yield put(displayError(message || 'message_not_sent'));
    // They may no longer write here; the composer then says why.
    yield put(getCanSendMessage(uuid));
  }
  yield call(globalFireEvent, error ?? reply ?? { message }, event, true);
}

/** Keeps a new message on the device until its outcome is known; a reaction needn't be. */
function* send({ pending, ...sending }: Sending): SagaIterator {
  const { sharedInfo, cache }: ApplicationState = yield select();
  const held = cache.precacheMessageDetail[String(pending.uuid)]?.messages;
  const newest = held?.find((one) => one.options?.uuid && !one.options.sending);
  const noted = { ...pending, after: newest?.options?.uuid };
  if (!pending.options.feeling) keepUnsent(sharedInfo.uuid ?? '', noted);
  yield* deliver({ ...sending, pending: noted });
}

function* showSent(
  pending: PendingMessage,
  { reply, threadId }: Outcome<Reply>,
  event: Sending['event'],
): SagaIterator {
  const { uuid, body, options, parentMessage } = pending;
  const { sharedInfo, profil }: ApplicationState = yield select();
  const { temp_uuid, feeling } = options;
  const viewed = profil.profil;
  const message = new MessageDetail({
    id: nextRowId(),
    isRead: false,
    body,
    from: Number(sharedInfo.uuid),
    to: Number(uuid),
    type: MessageType.Text,
    ...reply,
    threadId,
    parentMessage,
    // A copy that was found on the server may bear the partner's reaction, and is none itself.
    options: { ...options, ...reply?.options, temp_uuid, feeling },
    ...(sameId(viewed.uuid, uuid) && { user: viewed }),
  });
  yield put(sendMessageSuccess(message));
  if (!feeling) {
    yield* updateRealTimeInvitation({ uuid, typeMessage: 'send' });
    yield put(updateReplyMessage(threadId, uuid, false));
  }
  yield call(globalFireEvent, message, event, false);
}

/** A text, a GIF or a reaction: over the chat server where that is possible. */
function* sendMessageXmppWorker({
  threadId,
  uuid,
  body,
  options: given,
  parent_message: parentMessage,
}: ReturnType<typeof sendMessageXmpp>): SagaIterator {
  const state: ApplicationState = yield select();
  const options: MessageOptions = { ...given, uuid: createUuid(), temp_uuid: createUuid() };
  const { profil, sharedInfo } = state;
  const pending: PendingMessage = {
    uuid,
    threadId,
    body,
    options,
    parentMessage,
    user: sameId(profil.profil.uuid, uuid) ? profil.profil : undefined,
  };
  const isPosted = selectCanSend(state, uuid).forceApi;
  yield* send({
    pending,
    write: isPosted ? undefined : chatStanzaOf(pending, state, sharedInfo.uuid ?? ''),
    post: (thread) => server.sendMessage(thread, uuid, body, { ...options, ephemeral: undefined }),
    event: 'messageSent',
    label: 'saga sendMessageXmpp',
  });
}

/** A view-once photo: its file stays out of the state, where a word holds its place. */
function* sendPhoto({
  threadId,
  uuid,
  body,
  options: given = {},
  parent_message: parentMessage,
}: ReturnType<typeof sendMessage>): SagaIterator {
  const ids = { uuid: createUuid(), temp_uuid: given.temp_uuid ?? createUuid() };
  const ephemeral = given.ephemeral ? 'loading' : undefined;
  try {
    yield* send({
      pending: { uuid, threadId, body, options: { ...given, ...ids, ephemeral }, parentMessage },
      post: (thread) => server.sendMessage(thread, uuid, body, { ...given, ...ids }),
      event: 'messageSent',
      label: 'saga sendMessage',
    });
  } finally {
    // What may be seen once mustn't lie about on the sender's phone.
    if (given.ephemeral) files.deleteCopy(given.ephemeral.uri);
  }
}

function* sendVoice({ input }: ReturnType<typeof sendVoiceMessage>): SagaIterator {
  const { to, thread_id: threadId, voice_length, meters, parent_message: parentMessage } = input;
  const temp_uuid = input.temp_uuid ?? createUuid();
  // Marks the row as a voice message until the server names the recording.
  const voice = { voice: temp_uuid, voice_uuid: temp_uuid, voice_length, meters };
  const uuid = createUuid();
  try {
    yield* send({
      pending: {
        uuid: to,
        threadId,
        body: '',
        options: { ...voice, uuid, temp_uuid },
        parentMessage,
      },
      post: (thread_id) => server.sendVoiceMessage({ ...input, thread_id, uuid }),
      event: 'sendVoiceMsg',
      label: 'saga sendVoiceMessage',
    });
  } finally {
    // The chat plays the server's copy.
    files.deleteCopy(input.voice.uri);
  }
}

const REVEAL_FAILURE = 'Have error while reveal photo message, please try again!';

/** Shows the member's unblurred photo to one partner, or hides it again. */
function* revealPhoto({ uuid, state }: ReturnType<typeof setRevealPhoto>): SagaIterator {
  yield put(setRevealPhotoAttempt());
  yield put(sendMessageAttempt(true));
  try {
    const reply: ApiResponse = yield call(askToReveal, uuid, state);
    // When only the answer got lost, the partner sees the photo: the member has to know.
    yield put(getCanSendMessage(uuid));
    if (reply.errors) {
      const message = reply.errors[0]?.message ?? '';
      yield put(setRevealPhotoError(message));
      yield call(tellFailure, message);
      yield put(sendMessageError(message));
      yield call(globalFireEvent, reply, 'photoReveal', true);
      return;
    }
    yield put(setRevealPhotoSuccess(reply));
    // A message written before the server's next word on it must show the right photo already.
    const rights: CanSend = yield select(selectCanSend, uuid);
    yield put(setCanSendMessage({ ...rights, blurAvatarState: state }, uuid));
    if (reply.success?.message) yield put(displaySuccess(reply.success.message));
    if (reply.message) yield* showReveal(reply.message, uuid);
    yield call(globalFireEvent, reply, 'photoReveal', false);
  } catch (error) {
    yield put(sendCatchError(error, 'saga setRevealPhoto'));
    yield put(sendMessageError(REVEAL_FAILURE));
    yield put(setRevealPhotoError(REVEAL_FAILURE));
    yield put(catchError());
    yield call(globalFireEvent, error, 'photoReveal', true);
  }
}

function* showReveal(message: MessageDetail, uuid: number | string): SagaIterator {
  const { profil }: ApplicationState = yield select();
  const { datetime } = message;
  yield put(
    sendMessageSuccess({
      ...message,
      ...(datetime && { datetime: convertTimeLocale(datetime) }),
      ...(sameId(profil.profil.uuid, uuid) && { user: profil.profil }),
    }),
  );
}

interface Written {
  uuid: number | string;
  typeMessage: TypeMessage;
}

/** Once both write, an invitation is a conversation and leaves its lists. */
export function* updateRealTimeInvitation({ uuid, typeMessage }: Written): SagaIterator {
  const { sharedInfo }: ApplicationState = yield select();
  const partner = Number(uuid);
  if (sharedInfo.entity === MAN) {
    yield put(updateRealTimeHighlightedInvitations({ uuid: partner, typeMessage }));
  }
  yield put(
    typeMessage === 'send'
      ? updateRealtimeSentInvitation(partner, typeMessage)
      : updateRealtimeReceivedInvitation(partner, typeMessage),
  );
}

export function* sendingSaga(): SagaIterator {
  yield everyAction(sendMessageXmpp.type, sendMessageXmppWorker);
  yield everyAction(sendMessage.type, sendPhoto);
  yield everyAction(sendVoiceMessage.type, sendVoice);
  yield everyAction(setRevealPhoto.type, revealPhoto);
}
