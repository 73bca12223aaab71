import type { Side } from './member';

export enum InvitationStatus {
  pending = 0,
  accepted = 1,
  refused = 2,
}

export interface Invitation {
  id: number;
  from: number;
  to: number;
  /** The side that invited. */
  initBy: Side;
  message: string;
  isSuper: boolean;
  status: InvitationStatus;
  createdAt: Date;
  updatedAt: Date;
  /** Who hasn't seen yet what is new about it: a fresh invitation, or the answer to theirs. */
  newFor?: number;
  /** Who last loaded the list that holds it: it no longer counts in their badge. */
  listedBy?: number;
  threadId?: number;
  reaction?: { section_kind: string; section_id: string; section_content: string };
}

/** What became of a photo that the moderation flagged. */
export enum ReceiverState {
  delivered = 0,
  cancelled = 2,
  heldBack = 3,
}

export interface ChatMessage {
  id: number;
  from: number;
  to: number;
  body: string;
  sentAt: Date;
  isRead: boolean;
  /** 0 revealed photo, 1 text, 2 call, 3 missed call. */
  type: number;
  /** Holds the `uuid` that the sender gave to the message. */
  options: Record<string, unknown>;
  parent?: Record<string, unknown>;
  receiverState?: ReceiverState;
}

/** What a member told the moderation. */
export interface Report {
  kind: 'member' | 'photo' | 'voice';
  by: number;
  /** The fields of the request, as they came. */
  details: unknown;
}

export type CallStatus = 'none' | 'pending' | 'accepted' | 'rejected' | 'deactivated';

/** Whether two members may call each other. */
export interface CallPermission {
  status: CallStatus;
  /** Who asked. */
  by?: number;
  isForOneCall?: boolean;
  /** When they last asked or agreed. The list tells of it until the next message. */
  changedAt?: Date;
  blockedBy: Set<number>;
  reactivatedBy?: number;
  /** What the two said about their calls, as it came. */
  feedback?: object[];
  /** Notices that a member doesn't want to see again. */
  hiddenNotices: Map<number, Set<number>>;
}

export interface Thread {
  id: number;
  members: readonly [number, number];
  /** Oldest first. */
  messages: ChatMessage[];
  updatedAt: Date;
  isSuper: boolean;
  /** Who removed the conversation from their list; a new message brings it back. */
  hiddenFor: Set<number>;
  /** Who shows their blurred photos to the other. */
  revealedBy: Set<number>;
  call: CallPermission;
}

export interface Notice {
  id: number;
  to: number;
  from: number;
  type: string;
  subType: string;
  body: string;
  isRead: boolean;
  at: Date;
  objectId?: number;
  threadId?: number;
}

export interface ServiceMessage {
  id: number;
  to: number;
  title: string;
  type: string;
  createdAt: Date;
  readAt?: Date;
  content: { type: string; content: { text?: string; image?: string; link?: string } }[];
}
