import { actionsOf } from '../core/state/action';
import type { MessageDetail, MessageOptions, ParentMessage } from './records';
import type { PendingMessage, ThreadUpdate } from './thread-update';
import { MessageActionsTypes } from './types';

const action = actionsOf(MessageActionsTypes);

const withMessage = (
  threadId: number,
  uuid: number | string,
  body: string,
  options?: MessageOptions,
  parent_message?: ParentMessage,
) => ({ threadId, uuid, body, options, parent_message });

export const sendMessageXmpp = action('SEND_MESSAGE_XMPP', withMessage);

/** The file of a view-once photo travels in the options until the server gives it an id. */
export interface PhotoOptions extends Omit<MessageOptions, 'ephemeral'> {
  ephemeral?: unknown;
}

export const sendMessage = action(
  'SEND_MESSAGE',
  (
    threadId: number,
    uuid: number | string,
    body: string,
    options?: PhotoOptions,
    parent_message?: ParentMessage,
  ) => ({ threadId, uuid, body, options, parent_message }),
);

export interface VoiceInput {
  voice: unknown;
  /** Such as "01:05". */
  voice_length: number | string;
  meters: number[];
  to: number | string;
  thread_id: number;
  parent_message?: ParentMessage;
  temp_uuid?: string;
}

export const sendVoiceMessage = action('SEND_VOICE_MESSAGE', (input: VoiceInput) => ({ input }));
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

/** A message, a reaction, a call or a call request that the chat server delivered. */
export const sendMessageXmppSuccess = action(
  'SEND_MESSAGE_XMPP_SUCCESS',
  (data: ThreadUpdate, isPremium: boolean) => ({ data, isPremium }),
);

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
  data,
}));
export const seenMessageXmpp = action(
  'SEEN_MESSAGE_XMPP',
  (threadId: number, uuid: number | string) => ({ threadId, uuid }),
);
export const seenMessageAttempt = action('SEEN_MESSAGE_XMPP_ATTEMPT');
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
