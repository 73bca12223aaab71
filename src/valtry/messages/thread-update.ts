import type { Utilisateur } from '../members/records';
import type { MessageOptions, MessageType, ParentMessage } from './records';

/** The signalling of an audio call inside a call message. */
export interface CallSignal {
  action:
    'new' | 'add_track' | 'accept' | 'accept_response' | 'deny' | 'cancel' | 'end' | 'force_end';
  id?: string;
  uuid?: string;
  by?: string | number;
  date?: string;
  identify?: string;
  objects?: unknown;
}

/** What the chat server delivers changes in the thread list and in the chat cache. */
export interface ThreadUpdate {
  /** Of its row; the update of a call request has none. */
  id?: number;
  threadId?: number | string;
  body?: string;
  /** The partner, also when the member is the author. */
  from: Utilisateur;
  id_from?: number | string;
  to?: number | string;
  toUser?: Utilisateur;
  /** Local time, "YYYY-MM-DD HH:mm:ss". */
  update?: string;
  /** It happened at `update`, while the member was away. */
  isReplayed?: boolean;
  options?: MessageOptions;
  parentMessage?: ParentMessage;
  parent_message?: ParentMessage;
  /** The member wrote it, on another device. */
  isMe?: boolean;
  myId?: number | string;
  isRead?: boolean;
  type?: MessageType;
  isSuper?: boolean;
  isNotInteract?: boolean;
  isNotReply?: boolean;
  callState?: { status: string };
  call?: CallSignal;
}

/** A message on its way, shown at once. */
export interface PendingMessage {
  /** The partner. */
  uuid: number | string;
  /** 0 before the conversation has a thread. */
  threadId: number;
  body: string;
  options: MessageOptions;
  parentMessage?: ParentMessage;
  /** The newest message that the server was known to have, by its uuid. */
  after?: string;
  me?: Utilisateur;
  user?: Utilisateur;
}
