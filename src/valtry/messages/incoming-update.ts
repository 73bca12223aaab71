import type { ApplicationState } from '../vindara/root-reducer';
import { formatLocal } from '../helpers/time';
import { Utilisateur } from '../members/records';
import { completePartner } from '../realtime/steps';
import type { XmppChatBody } from './chat-body';
import { MessageType } from './records';
import type { ThreadUpdate } from './thread-update';

export interface Incoming {
  content: XmppChatBody;
  threadId: number | string;
  /** The member who wrote it, as the chat server vouches. */
  author: string;
  to: number | string;
  /** Written by this member, on another device. */
  isMine: boolean;
  /** When the server took it, if it was kept for later. */
  stamp?: string;
}

/** The reaction is on the last message of the conversation. */
const isTrue = (value: unknown) => ['1', 'true'].includes(String(value));

/** The first that is a time, or else the present one. */
function localTime(...times: (string | undefined)[]): string {
  const dates = times.map((time) => new Date(time?.replace(' ', 'T') ?? ''));
  return formatLocal(dates.find((date) => !Number.isNaN(date.getTime())) ?? new Date());
}

/** What an incoming message changes in the thread list and in the chat cache. */
export function buildThreadUpdate(
  { content, threadId, author, to, isMine, stamp }: Incoming,
  state: ApplicationState,
): ThreadUpdate {
  const { options, pseudo_from, avatar } = content;
  const isSuper = Boolean(Number(content.super));
  const name = (isMine && options?.pseudo_to) || pseudo_from;
  const partner = new Utilisateur({
    uuid: Number(isMine ? to : author),
    thumbnail: (isMine && options?.thumbnail) || avatar,
    entity: state.sharedInfo.entity === 2 ? 1 : 2,
    username: name,
    name,
    ...(isMine && { online: options?.online, isHijab: options?.isHijab }),
  });
  return {
    id: Date.now(),
    threadId,
    body: content.body,
    ...completePartner(state, partner),
    to,
    update: localTime(stamp, content.datetime, content.time),
    options: options && {
      ...options,
      ...(options.feeling_onlast !== undefined && {
        feeling_onlast: isTrue(options.feeling_onlast),
      }),
      ...(options.ephemeral && Number(options.read) === 0 && { read: false }),
    },
    parentMessage: content.parent_message,
    isMe: isMine,
    ...(isMine && { myId: author }),
    type: MessageType.Text,
    isSuper,
    isNotInteract: isSuper,
    isNotReply: content.type === 'message',
  };
}
