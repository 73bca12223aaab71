import { actionsOf } from '../core/state/action';
import type { MessageDetail, MessageOptions, ParentMessage } from './records';
import { nameOf } from './row-ids';
import type { SendOptions, VoiceInput } from './send-requests';
import type { PendingMessage, ThreadUpdate } from './thread-update';
import { MessageActionsTypes } from './types';
import type { Unsent } from './unsent';

const action = actionsOf(MessageActionsTypes);

const withMessage = <Options>(
  threadId: number,
  uuid: number | string,
  body: string,
  options?: Options,
  parent_message?: ParentMessage,
) => ({ threadId, uuid, body, options, parent_message });

export const sendMessageXmpp = action('SEND_MESSAGE_XMPP', withMessage<MessageOptions>);

export const sendMessage = action('SEND_MESSAGE', withMessage<SendOptions>);

export const sendVoiceMessage = action(
  'SEND_VOICE_MESSAGE',
  (input: VoiceInput & { temp_uuid?: string }) => ({ input }),
);
/** An earlier run of the app has left it. */
export const takeUpMessage = action('TAKE_UP_MESSAGE', (left: Unsent) => ({ left }));

export const sendMessageAttempt = action(
  'SEND_MESSAGE_ATTEMPT',
  (isFetching: boolean, tempMessage?: PendingMessage) => ({ isFetching, tempMessage }),
);

/** A message that the server took; a first one may also say what it makes of the conversation. */
export type SentMessage = MessageDetail &
  Partial<Pick<ThreadUpdate, 'update' | 'callState' | 'isSuper' | 'isNotInteract' | 'isNotReply'>>;

export const sendMessageSuccess = action('SEND_MESSAGE_SUCCESS', (data: SentMessage) => ({ data }));
export const sendMessageError = action(
  'SEND_MESSAGE_FAIL',
  (error: string, uuid?: number | string, temp_uuid?: string) => ({ error, uuid, temp_uuid }),
);

/** The composer has taken back the first of the texts that the server refused. */
export const resumeMessage = action('RESUME_MESSAGE', (uuid: number | string) => ({ uuid }));

/** A message, a reaction, a call or a call request that the chat server delivered. */
export const sendMessageXmppSuccess = action(
  'SEND_MESSAGE_XMPP_SUCCESS',
  (data: ThreadUpdate, isPremium: boolean) => ({ data, isPremium }),
);
/** One that the chat holds already. */
export const hearKnownMessage = action('HEAR_KNOWN_MESSAGE', (data: ThreadUpdate) => ({ data }));

// Typing and read markers

export const typingMessageXmpp = action(
  'TYPING_MESSAGE_XMPP',
  (threadId: number, uuid: number | string, state: boolean, isRecordingVoice?: boolean) => ({
    threadId,
    uuid,
    state,
    isRecordingVoice,
  }),
);

export interface Typing {
  threadId: number | string;
  state: boolean;
  uuid_from: number | string;
  isVoice?: boolean;
}

export const typingMessageXmppSuccess = action('TYPING_MESSAGE_XMPP_SUCCESS', (data: Typing) => ({
  data: { ...data, since: Date.now() },
}));
/** The chat has shown these messages of the partner's, with or without a line. */
export const noteSeen = action('NOTE_SEEN', (uuid: number | string, messages: MessageDetail[]) => ({
  uuid,
  names: messages.map(nameOf),
}));
/** The member has read the conversation: tells the partner. */
export const seenMessageXmpp = action(
  'SEEN_MESSAGE_XMPP',
  (threadId: number, uuid: number | string) => ({ threadId, uuid }),
);
export const seenMessageAttempt = action('SEEN_MESSAGE_XMPP_ATTEMPT');
/** The server knows that the member has read the conversation. */
export const meSeenMessageSuccess = action(
  'ME_SEEN_MESSAGE_SUCCESS',
  (threadId: number | string, from: number | string, to: number | string) => ({
    data: { threadId, from, to },
  }),
);
export const seenMessageXmppSuccess = action(
  'SEEN_MESSAGE_XMPP_SUCCESS',
  (threadId: number | string, uuid: number | string, timestamp: number | string) => ({
    data: { threadId, uuid, timestamp },
  }),
);
export const seenEphemeralMessageXmpp = action(
  'SEEN_EPHEMERAL_MESSAGE_XMPP',
  (threadId: number, uuid: number | string, ephemeralId: number | string) => ({
    threadId,
    uuid,
    ephemeralId,
  }),
);
export const seenEphemeralMessageXmppSuccess = action(
  'SEEN_EPHEMERAL_MESSAGE_XMPP_SUCCESS',
  (threadId: number | string, uuid: number | string, ephemeralId: number | string) => ({
    data: { threadId, uuid, ephemeralId },
  }),
);
