import type { Id } from '../core/state/ids';
import { actionsOf, failed, fetching } from '../core/state/action';
import type { MessageDetail, MessageOptions, MessagesThread } from './records';
import type { ThreadUpdate } from './thread-update';
import { MessageActionsTypes } from './types';

const action = actionsOf(MessageActionsTypes);

/** While a conversation is before the member's eyes it is loaded and kept whole. */
export const enterChat = action('ENTER_CHAT', (threadId: number, uuid: number | string) => ({
  threadId,
  uuid,
}));
export const leaveChat = action('LEAVE_CHAT', (uuid: number | string) => ({ uuid }));
/** The member goes far above the end of the open chat, where nobody sees what comes, or comes down. */
export const noteFarUp = action('NOTE_FAR_UP', (uuid: number | string, isFarUp: boolean) => ({
  uuid,
  isFarUp,
}));

/**
 * The newest messages, or with a `start` those before the oldest one held. `fromApp` asks the
 * server; without it the chat cache may answer.
 */
export const getMessageDetail = action(
  'GET_MESSAGE_DETAIL',
  (threadId: number, uuid: number | string, start: number, fromApp?: boolean) => ({
    threadId,
    uuid,
    start,
    fromApp,
  }),
);
export const getMessageDetailAttempt = action('GET_MESSAGE_DETAIL_ATTEMPT', fetching);
export const getMessageDetailSuccess = action(
  'GET_MESSAGE_DETAIL_SUCCESS',
  (data: MessagesThread) => ({ data }),
);
export const getMessageDetailError = action('GET_MESSAGE_DETAIL_FAIL', failed);
export const getMessageDetailFromStore = action('GET_MESSAGE_DETAIL_FROM_STORE');
export const resetXmppNewMessage = action('RESET_XMPP_NEW_MESSAGE');

/** What the member may do in one conversation; a field that the server leaves out is absent. */
export interface CanSend {
  can?: boolean;
  forceApi?: boolean;
  message?: string;
  ephemeral?: boolean;
  ephemeralMessage?: string;
  canVirtualdate?: boolean;
  canVirtualdateMsg?: string;
  voice?: boolean;
  voiceMessage?: string;
  canReport?: boolean;
  emailOk?: boolean;
  canBlurAvatar?: boolean;
  blurAvatarState?: string;
  insultsWordExperimentId?: string;
  audioCall?: AudioCallRight;
  utcNow?: number;
  blocked_me?: boolean;
  blocked_partner?: boolean;
}

export interface AudioCallRight {
  can?: boolean;
  status?: string;
  hide_notice?: Record<string, number>;
  request_by?: Id;
  blocked_me?: number;
  blocked_partner?: number;
  partner_reactivated?: boolean;
}

export const getCanSendMessage = action('GET_CAN_SEND_MESSAGE', (uuid: number | string) => ({
  uuid,
}));
/** The answer concerns one partner and must not count for another. */
export const setCanSendMessage = action(
  'SET_CAN_SEND_MESSAGE',
  (data: CanSend, uuid: number | string) => ({ data, uuid }),
);

// What the member has seen of it stays in a cache, by partner.

/**
 * Pages from the newest message on, or with `isOlder` from before the oldest one held. The server takes
 * it as reading to load the newest messages.
 */
export const syncMessageDetailIntoStore = action(
  'SYNC_MESSAGE_DETAIL_INTO_STORE',
  (uuid: number | string, data: MessagesThread, isOlder: boolean = false, isRead = !isOlder) => ({
    uuid,
    data,
    isOlder,
    isRead,
  }),
);
export const chatLoadedBack = action('CHAT_LOADED_BACK', (uuid: number | string) => ({ uuid }));
/** What became of a view-once photo, which its `uuid` or `ephemeral` names. */
export const updateMessageDetailOptionsCache = action(
  'UPDATE_MESSAGE_DETAIL_OPTIONS_CACHE',
  (uuid: number | string, options: MessageOptions) => ({ uuid, options }),
);
/** Fields of one message, which the `uuid` of its options names. */
export const updateMessageDetailDataCache = action(
  'UPDATE_MESSAGE_DETAIL_DATA_CACHE',
  (uuid: number | string, data: Partial<MessageDetail>) => ({ uuid, data }),
);
export const addNewXmppMessageDetailIntoStore = action(
  'ADD_NEW_XMPP_MESSAGE_DETAIL_INTO_STORE',
  (threadId: number, newMessage: ThreadUpdate) => ({ threadId, newMessage }),
);
export const clearMessageDetailDataCache = action(
  'CLEAR_MESSAGE_DETAIL_DATA_CACHE',
  (uuid: number | string) => ({ uuid }),
);
export const resetMessageDetailCache = action('RESET_MESSAGE_DETAIL_CACHE');
