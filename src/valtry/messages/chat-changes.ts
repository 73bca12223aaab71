import { changeWhere } from '../core/state/lists';
import type { Utilisateur } from '../members/records';
import type { SentMessage } from './actions';
import { MessageDetail, MessageType, type MessageOptions } from './records';
import type { PendingMessage, ThreadUpdate } from './thread-update';

type Options = MessageOptions | undefined;

/** A reaction is no message of its own: it changes the one that it answers. */
export const isReaction = (options: Options): options is MessageOptions =>
  Boolean(options?.feeling && options.parent_uuid);

export const reactTo = (messages: MessageDetail[], { feeling, parent_uuid }: MessageOptions) =>
  changeWhere(
    messages,
    ({ options }) => parent_uuid !== undefined && options?.uuid === parent_uuid,
    ({ options }) => ({ options: { ...options, feeling } }),
  );

/** Shown at once, until the server has taken the message or refused it. */
export const pendingMessage = (
  { uuid, body, options, parentMessage }: PendingMessage,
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

export const receivedMessage = (update: ThreadUpdate) => {
  const { isMe, myId, from, options } = update;
  // The options are the peer's own words: only the stanza tells who wrote.
  const author = isMe ? (myId ?? options?.id_from ?? from.uuid) : from.uuid;
  return new MessageDetail({
    threadId: Number(update.threadId),
    id: Number(update.id),
    type: update.type ?? MessageType.Text,
    datetime: update.update,
    isRead: update.isRead ?? false,
    from: Number(author),
    to: Number(options?.id_to || update.to),
    body: update.body,
    parentMessage: update.parentMessage ?? update.parent_message,
    options,
  });
};

/** What comes again, or completed, is among so many newest messages. */
const RECENT = 100;

/** Where the cache holds a message already; -1 for a new one. */
export function placeOfUpdate(messages: MessageDetail[], options: Options): number {
  const { uuid, temp_uuid } = options ?? {};
  let place = -1;
  if (!uuid && !temp_uuid) return place;
  const end = Math.min(messages.length, RECENT);
  for (let index = 0; index < end; index++) {
    const held = messages[index].options;
    if (uuid && held?.uuid === uuid) return index;
    if (place < 0 && temp_uuid && held?.temp_uuid === temp_uuid) place = index;
  }
  return place;
}

/** Photos and voice messages may come back without the ids that they were sent with. */
export function placeOfSent(messages: MessageDetail[], options: Options): number {
  const index = placeOfUpdate(messages, options);
  const kind = options?.voice_uuid ? 'voice_uuid' : options?.ephemeral ? 'ephemeral' : undefined;
  return index < 0 && kind
    ? messages.findIndex(({ options: held }) => Boolean(held?.sending && held[kind]))
    : index;
}
