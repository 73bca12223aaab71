import type { EStatusCall } from '../calls/records';
import {
  amount,
  isSet,
  number,
  or,
  raw,
  readFields,
  text,
  withFields,
  type Json,
} from '../helpers/fields';
import { convertTimeLocale, formatLocal } from '../helpers/time';
import { buildBriefProfile, type Utilisateur } from '../members/records';
import type { MessageOptions, ParentMessage } from './message-options';

export type { GifImages, MessageOptions, ParentMessage } from './message-options';
export * from './service-message';

export enum MessageType {
  RevealPhoto,
  Text,
  Call,
  MissCall,
}

const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null;

const threadFields = {
  id: ({ id }: Json) => Number(id),
  /** The last message. */
  subject: text('subject'),
  update: ({ update }: Json) => convertTimeLocale(update),
  isRead: raw<boolean>('isRead'),
  unreadMessage: or('unreadMessage', 0),
  isSuper: isSet('isSuper'),
  isNotInteract: isSet('isNotInteract'),
  isNotReply: isSet('isNotReply'),
  callState: raw<{ status: EStatusCall } | null>('callState'),
  user: ({ WITH }: Json) => buildBriefProfile(WITH as object),
  options: ({ options }: Json) =>
    isRecord(options) ? ({ ...options } as MessageOptions) : undefined,
};

/** A conversation in the list of threads. */
export type Message = ReturnType<typeof buildMessageFromJson>;
export const buildMessageFromJson = (json: object) => readFields(threadFields, json);

/** The values of a message's options that arrive in several forms. */
function readOptions({ options }: Json): MessageOptions | undefined {
  if (!isRecord(options)) return undefined;
  const {
    feeling_onlast: onLast,
    ephemeral_captured: captured,
    virtualdate_from: from,
    virtualdate_endedby: endedBy,
  } = options;
  return {
    ...options,
    ...(onLast ? { feeling_onlast: ['1', 'true'].includes(String(onLast)) } : {}),
    ...(captured ? { ephemeral_captured: Number(captured) === 1 } : {}),
    ...(from ? { virtualdate_from: Number(from) } : {}),
    ...(endedBy ? { virtualdate_endedby: Number(endedBy) } : {}),
  };
}

const detailFields = {
  id: number('id'),
  body: text('body'),
  datetime: ({ datetime }: Json) => convertTimeLocale(datetime),
  isRead: raw<boolean>('isRead'),
  parentMessage: raw<ParentMessage>('parent_message'),
  options: readOptions,
  type: ({ type }: Json) => (type === undefined ? MessageType.Text : type) as MessageType,
  /** The two members' uuids. */
  from: ({ FROM }: Json) => Number(FROM),
  to: ({ TO }: Json) => Number(TO),
  /** Of a view-once picture: 3 held back, 2 cancelled by its sender, 0 confirmed. */
  receiverState: amount('receiverState'),
};

interface MessageFields extends Partial<ReturnType<typeof readFields<typeof detailFields>>> {
  threadId?: number;
  /** Of a message that the member has just sent: the member's side, and the partner. */
  from_entity?: number;
  user?: Utilisateur;
}

/** One message of a chat; a new one bears the present time. */
export class MessageDetail extends withFields<MessageFields>() {
  constructor(fields?: MessageFields) {
    super({ datetime: formatLocal(new Date()), ...fields });
  }
}

export const buildMessageDetailFromJson = (json: object, threadId: number) =>
  new MessageDetail({ ...readFields(detailFields, json), threadId });

/** One page of a conversation. */
export interface MessagesThread {
  /** 0 as long as the two have no thread. */
  id: number;
  me: Utilisateur | null;
  you: Utilisateur | null;
  messages: MessageDetail[];
}

/** A conversation in the chat cache, its messages newest first. */
export interface PrecacheMessageDetail extends MessagesThread {
  /** Messages that arrived in real time; a page from the cache is longer by them. */
  numberOfNewMessage: number;
}

/** Which page of a conversation is wanted. */
export class MessageParams {
  start = 0;
  size = 20;
  order = 'NEWEST';
  options = 'true';
}
