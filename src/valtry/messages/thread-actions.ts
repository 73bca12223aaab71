import { actionsOf, failed } from '../core/state/action';
import type { ContactRequest } from '../invitations/records';
import type { Message } from './records';
import type { ThreadUpdate } from './thread-update';
import { MessageActionsTypes } from './types';

const action = actionsOf(MessageActionsTypes);

export interface ThreadPage {
  messages?: Message[];
  /** A man without premium may open a conversation only while it is true. */
  linkable?: boolean;
}

export const getMessages = action('GET_MESSAGES', (start?: number, filter?: string) => ({
  start,
  filter,
}));
/**
 * A conversation has come back, or begun without the app's knowing, or the member has just turned to
 * the list: brings in what is missing.
 */
export const renewThreads = action('RENEW_THREADS', (isTurn?: boolean) => ({ isTurn }));
/** The member has come to the list from elsewhere, and finds it in its present order. */
export const turnToThreads = action('TURN_TO_THREADS');
export const getMessagesAttempt = action(
  'GET_MESSAGES_ATTEMPT',
  (isFetching: boolean, filter?: string) => ({ isFetching, filter }),
);
export const getMessagesSuccess = action(
  'GET_MESSAGES_SUCCESS',
  (data: ThreadPage, start: number = 0) => ({ data, start }),
);
export const getMessagesError = action('GET_MESSAGES_FAIL', failed);
export const syncMessagesIntoStore = action(
  'SYNC_MESSAGES_INTO_STORE',
  (data: Message[], premium: boolean) => ({ data, premium }),
);
export const updateThreadList = action(
  'UPDATE_THREAD_LIST',
  (data: Message[], linkable?: boolean, hasMore?: boolean) => ({ data, linkable, hasMore }),
);
export const loadMessagesFromStore = action('LOAD_MESSAGES_FROM_STORE');
export const resetMessages = action('RESET_MESSAGES', (threadOnly?: boolean) => ({ threadOnly }));
export const syncMessagesWithXmpp = action(
  'SYNC_MESSAGES_WITH_XMPP',
  (newMessage?: ThreadUpdate) => ({ newMessage }),
);
export const syncMessagesWithXmppAttempt = action(
  'SYNC_MESSAGES_WITH_XMPP_ATTEMPT',
  (isSyncing: boolean) => ({ isSyncing }),
);

/** A conversation that an invitation has just opened. */
export type LaterThread = Pick<ContactRequest, 'from' | 'threadId'> &
  Partial<
    Pick<
      ContactRequest,
      'message' | 'dateCreated' | 'dateUpdated' | 'threadIsRead' | 'isSuper' | 'isNotReply'
    >
  >;

export const addLaterThreadIntoStore = action(
  'ADD_LATER_THREAD_INTO_STORE',
  (item: LaterThread) => ({ item }),
);

/** With a thread: whether the member owes an answer. Without one: the partner is (un)blocked. */
export const updateReplyMessage = action(
  'UPDATE_REPLY_MESSAGE',
  (threadId: number, uuid: number | string, isNotReply: boolean, isUnBlock?: boolean) => ({
    threadId,
    uuid,
    isNotReply,
    isUnBlock,
  }),
);
