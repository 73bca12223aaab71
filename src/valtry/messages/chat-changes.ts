import { sameId } from '../core/state/ids';
import { changeWhere } from '../core/state/lists';
import type { Utilisateur } from '../members/records';
import type { SentMessage } from './actions';
import {
  MessageDetail,
  MessageType,
  type MessageOptions,
  type PrecacheMessageDetail,
} from './records';
import type { PendingMessage, ThreadUpdate } from './thread-update';

type Options = MessageOptions | undefined;

/** A reaction is no message of its own: it changes the one that it answers. */
export const isReaction = (options: Options): options is MessageOptions =>
  Boolean(options?.feeling && options.parent_uuid);

const isAnsweredBy =
  ({ parent_uuid }: MessageOptions) =>
  ({ options }: MessageDetail) =>
    parent_uuid !== undefined && options?.uuid === parent_uuid;

/** Shown at once; the message remembers the one before, in case the server refuses it. */
export const tryReaction = (messages: MessageDetail[], sent: MessageOptions) =>
  changeWhere(messages, isAnsweredBy(sent), ({ options, reaction }) => ({
    options: { ...options, feeling: sent.feeling },
    reaction: {
      temp_uuid: sent.temp_uuid,
      before: reaction ? reaction.before : options?.feeling,
    },
  }));

/** One that the server knows, whoever gave it. */
export const reactTo = (messages: MessageDetail[], known: MessageOptions) =>
  changeWhere(messages, isAnsweredBy(known), ({ options, reaction }) =>
    // A later one is on its way.
    reaction && reaction.temp_uuid !== known.temp_uuid
      ? { reaction: { ...reaction, before: known.feeling } }
      : { options: { ...options, feeling: known.feeling }, reaction: undefined },
  );

const undoReaction = (messages: MessageDetail[], temp_uuid: string) =>
  changeWhere(
    messages,
    ({ reaction }) => reaction?.temp_uuid === temp_uuid,
    ({ options, reaction }) => ({
      options: { ...options, feeling: reaction?.before },
      reaction: undefined,
    }),
  );

/** Takes back what was shown of a message or a reaction that the server refused. */
export function takeBack(held: PrecacheMessageDetail, temp_uuid: string): PrecacheMessageDetail {
  const refused = held.messages.find(
    ({ options }) => options?.sending && options.temp_uuid === temp_uuid,
  );
  if (!refused) {
    const messages = undoReaction(held.messages, temp_uuid);
    return messages === held.messages ? held : { ...held, messages };
  }
  const { returned = [] } = held;
  return {
    ...held,
    messages: held.messages.filter((message) => message !== refused),
    ...(refused.body && { returned: [...returned, refused] }),
  };
}

/** Shown at once, until the server has taken the message or refused it. */
export const pendingMessage = (
  { uuid, body, options, parentMessage, after }: PendingMessage,
  threadId: number,
  me?: Utilisateur | null,
) =>
  new MessageDetail({
    // A fraction, so that it is nobody else's id.
    id: Math.random(),
    threadId,
    type: MessageType.Text,
    isRead: false,
    from: Number(me?.uuid ?? 0),
    to: Number(uuid),
    body,
    parentMessage,
    after,
    options: { ...options, sending: true, read: false },
  });

const HELD_BACK = 3;

export const sentMessage = (data: SentMessage) => {
  const { threadId, id, type = MessageType.Text, datetime, isRead = false } = data;
  const { from, to, body, parentMessage, options } = data;
  const isHeldBack = options?.ephemeral && options.ephemeral_blocked;
  return new MessageDetail({
    threadId: Number(threadId),
    id: Number(id),
    type,
    datetime,
    isRead,
    from,
    to,
    body,
    parentMessage,
    options,
    ...(isHeldBack && { receiverState: HELD_BACK }),
  });
};

export const receivedMessage = (update: ThreadUpdate) =>
  new MessageDetail({
    threadId: Number(update.threadId),
    id: Number(update.id),
    type: update.type ?? MessageType.Text,
    datetime: update.update,
    isRead: update.isRead ?? false,
    from: Number(update.isMe ? update.myId : update.from.uuid),
    to: Number(update.to),
    body: update.body,
    parentMessage: update.parentMessage ?? update.parent_message,
    options: update.options,
  });

/** A message that the server took goes into the row of its pending one, unless a page brought it. */
export function acceptSent(messages: MessageDetail[], sent: MessageDetail): MessageDetail[] {
  const { uuid, temp_uuid } = sent.options ?? {};
  const pending = messages.find(
    ({ options }) => options?.sending && options.temp_uuid === temp_uuid,
  );
  // The server may have given it a uuid of its own, under which it has arrived already.
  const isHeld = (held: MessageDetail) => held.options?.uuid === uuid && held !== pending;
  if (uuid && uuid !== pending?.options?.uuid && messages.some(isHeld)) {
    return pending ? messages.filter((held) => held !== pending) : messages;
  }
  if (!pending) return [sent, ...messages];
  const { giphyImages, feeling } = pending.options ?? {};
  const options = { giphyImages, ...sent.options, feeling };
  const accepted = [...messages];
  // The partner may have read it before the server's answer came.
  const isRead = pending.isRead || sent.isRead;
  accepted[messages.indexOf(pending)] = { ...sent, id: pending.id, isRead, options };
  return accepted;
}

/** A photo that was seen or captured stays so, and stays the photo that it is. */
export function changePhoto(messages: MessageDetail[], changes: MessageOptions): MessageDetail[] {
  const { uuid, ephemeral, ephemeral_uuid: _, ...state } = changes;
  return changeWhere(
    messages,
    ({ options }) =>
      Boolean(options?.ephemeral) &&
      (sameId(options?.uuid, uuid) || sameId(options?.ephemeral, ephemeral)),
    ({ options }) => ({
      options: {
        ...options,
        ...state,
        ...(options?.read && { read: true }),
        ...(options?.ephemeral_captured && { ephemeral_captured: true }),
      },
    }),
  );
}
