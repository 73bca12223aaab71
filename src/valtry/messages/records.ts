import type { EStatusCall } from '../calls/records';
import { asText } from '../helpers/checks';
import {
  count,
  flag,
  number,
  raw,
  readFields,
  withFields,
  yes,
  type Json,
} from '../helpers/fields';
import { convertTimeLocale, localNow } from '../helpers/time';
import { buildBriefProfile, type Utilisateur } from '../members/records';
import { MessageType, warnOfEmpty } from './kinds';
import { readOptions, readParent } from './message-options';

export type { GifImages, MessageOptions, ParentMessage } from './message-options';
export { kindOf, KINDS, MessageType, type MessageKind } from './kinds';
export * from './service-message';

const threadFields = {
  id: ({ id }: Json) => Number(id),
  /** The last message. */
  subject: ({ subject }: Json) => asText(subject),
  update: ({ update }: Json) => convertTimeLocale(update),
  isRead: flag('isRead'),
  unreadMessage: count('unreadMessage'),
  isSuper: yes('isSuper'),
  isNotInteract: yes('isNotInteract'),
  isNotReply: yes('isNotReply'),
  callState: raw<{ status: EStatusCall } | null>('callState'),
  user: ({ WITH }: Json) => buildBriefProfile(WITH as object),
  options: ({ options }: Json) => readOptions(options),
};

/** A conversation in the list of threads. */
export interface Message extends ReturnType<typeof buildMessageFromJson> {
  /** As the server had it, before the line brought more of which some may have been counted. */
  listed?: Message;
}
export const buildMessageFromJson = (json: object) => readFields(threadFields, json);

/** Each partner has one conversation. */
export const threadKey = ({ user }: Message) => String(user.uuid);

const detailFields = {
  id: number('id'),
  body: ({ body }: Json) => asText(body),
  datetime: ({ datetime }: Json) => convertTimeLocale(datetime),
  isRead: flag('isRead'),
  parentMessage: ({ parent_message }: Json) => readParent(parent_message),
  options: ({ options }: Json) => readOptions(options),
  type: ({ type }: Json) => Number(type ?? MessageType.Text) as MessageType,
  /** The two members' uuids. */
  from: ({ FROM }: Json) => Number(FROM),
  to: ({ TO }: Json) => Number(TO),
  /** Of a view-once picture: 3 held back, 2 cancelled by its sender, 0 confirmed. */
  receiverState: number('receiverState'),
};

interface MessageFields extends Partial<ReturnType<typeof readFields<typeof detailFields>>> {
  threadId?: number;
  /** Set once a page has brought it. `id` names its row, and stays as it was first shown. */
  serverId?: number;
  /** Of a message on its way: the newest one that the server was known to have before. */
  after?: string;
  /** A reaction on its way: the sending that it belongs to, and the one that the server knows. */
  reaction?: { temp_uuid?: string; before?: string };
  /** Of a message that the member has just sent: the member's side, and the partner. */
  from_entity?: number;
  user?: Utilisateur;
}

/** One message of a chat; a new one bears the present time. */
export class MessageDetail extends withFields<MessageFields>() {
  constructor(fields?: MessageFields) {
    super({ datetime: localNow(), ...fields });
  }
}

export function buildMessageDetailFromJson(json: object, threadId: number) {
  const message = new MessageDetail({ ...readFields(detailFields, json), threadId });
  warnOfEmpty(message);
  return message;
}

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
  /** Open, and loaded back since then and since the last connection: its end isn't missing. */
  isWhole?: boolean;
  /** Texts that the server refused or never got, until the composer has taken them back. */
  returned?: MessageDetail[];
}

/** Which page of a conversation is wanted. */
export class MessageParams {
  start = 0;
  size = 20;
  order = 'NEWEST';
  options = 'true';
}
