/*
 * Keeps chat messages, passes them on to the other member and builds what a viewer sees of
 * messages and threads. keepMessage checks the right to write and returns the thread and message
 * that deliver needs. A message whose receiverState is truthy remains visible to its sender, while
 * the other member's preview and unread count pass over it.
 */
import { Refusal } from '../http/refusal';
import type { MessageReply, ThreadSummaryReply } from '../types';
import type { Member } from './member';
import { ReceiverState, type ChatMessage, type Thread } from './records';
import { say } from './texts';
import { utc } from './time';
import { memberReply } from './views';
import type { World } from './world';

export interface Outgoing {
  body: string;
  options?: Record<string, unknown>;
  parent?: Record<string, unknown>;
  type?: number;
}

/**
 * Looks at the receiver's state and at the pair; whether the sender is active is not asked here.
 */
export function mayWrite(world: World, from: Member, to: Member): boolean {
  if (!to.active || world.isOn(to, 'unreachable')) return false;
  return world.areConnected(from.uuid, to.uuid) && !world.areApart(from.uuid, to.uuid);
}

/** Keeps a message or a reaction, however it came in. Sending the same one twice keeps one. */
export function keepMessage(world: World, from: Member, to: Member, sent: Outgoing) {
  // Checked before openThread, so a refused message opens no thread.
  if (!mayWrite(world, from, to)) throw new Refusal(403, say(from.language, 'cannotWrite'));
  const thread = world.openThread(from.uuid, to.uuid);
  const { body, options = {}, parent, type } = sent;
  const byUuid = (uuid: unknown) =>
    thread.messages.find((message) => message.options.uuid === uuid);

  // A reaction is not stored as a message: it sets feeling on the message it points to, and
  // "remove" clears it. The message returned is made up for the caller to deliver, and comes back
  // even if the target is not found.
  if (options.feeling && options.parent_uuid) {
    const target = byUuid(options.parent_uuid);
    if (target) {
      target.options.feeling = options.feeling === 'remove' ? undefined : options.feeling;
    }
    const reaction = { id: world.nextId(), sentAt: new Date(), isRead: false, type: 1 };
    return { thread, message: { ...reaction, from: from.uuid, to: to.uuid, body, options } };
  }
  // Takes temp_uuid and sending out of the stored options; the two underscore names are only there
  // to drop them.
  const { temp_uuid: _, sending: __, ...kept } = options;
  // Thread and sender are part of the key, so the same uuid from the other member is not taken for
  // a repeat.
  const key = `${thread.id} ${from.uuid} ${String(options.uuid)}`;
  // A repeated uuid returns the message stored first, even if the new body differs. Without a
  // uuid, or while the world keeps repeats, each call stores another message.
  const message =
    (options.uuid && !world.keepsRepeats ? world.sent.get(key) : undefined) ??
    world.store(thread, {
      from: from.uuid,
      to: to.uuid,
      body,
      options: kept,
      ...(parent && { parent }),
      ...(type !== undefined && { type }),
    });
  world.sent.set(key, message);
  return { thread, message };
}

/** Shows a message that came in over REST on the other member's devices. */
export function deliver(
  world: World,
  from: Member,
  to: Member,
  thread: Thread,
  message: ChatMessage,
  type = message.options.feeling && message.options.parent_uuid ? 'feeling' : 'message',
) {
  world.deliverChat({
    from: from.uuid,
    to: to.uuid,
    threadId: thread.id,
    json: {
      title: '',
      body: message.body,
      pseudo: from.name,
      pseudo_from: from.name,
      type,
      deeplink: 'Discussion',
      id_thread: thread.id,
      id_from: String(from.uuid),
      id_to: to.uuid,
      avatar: memberReply(world, from, to).thumbnail,
      options: message.options,
      datetime: message.sentAt.toISOString(),
      ...(message.parent && { parent_message: message.parent }),
    },
  });
}

/** What a reply shows of the message that it answers. */
export function quoted(
  messages: ChatMessage[] = [],
  uuid?: string,
): Record<string, unknown> | undefined {
  const parent = uuid && messages.find(({ options }) => options.uuid === uuid);
  if (!parent) return undefined;
  // Fields that belong together travel together: a quoted voice message brings its length, meters
  // and duration, while a plain text gives only uuid and body.
  const { giphy, ephemeral, read_at, voice_uuid, voice_length, meters, duration } = parent.options;
  return {
    uuid,
    body: parent.body,
    ...(giphy ? { giphy } : {}),
    ...(ephemeral ? { ephemeral, read_at } : {}),
    ...(voice_uuid ? { voice: voice_uuid, voice_length, meters, duration } : {}),
  };
}

/** A photo that the moderation doubts waits for its sender's word. */
export function holdBack(message: ChatMessage) {
  // Two marks with two uses: this one goes out with the message's options, while receiverState is
  // what isShownTo and unreadCount test.
  message.options.ephemeral_blocked = true;
  message.receiverState = ReceiverState.heldBack;
}

/**
 * Takes the reader first, so that the result can be handed straight to findLast or filter.
 */
export const isShownTo = (reader: number) => (message: ChatMessage) =>
  message.from === reader || !message.receiverState;

/**
 * Messages that the reader wrote are left alone, as their isRead tells whether the partner has
 * read them.
 */
export function markRead(thread: Thread, reader: number) {
  for (const message of thread.messages) {
    if (message.to === reader) message.isRead = true;
  }
}

/** Only in real time `read` of a view-once photo is a digit. */
const optionsReply = ({ options }: ChatMessage) =>
  options.ephemeral ? { ...options, read: options.read !== '0' } : options;

export const messageReply = (message: ChatMessage): MessageReply => ({
  id: message.id,
  body: message.body,
  datetime: utc(message.sentAt),
  isRead: message.isRead ? 1 : 0,
  type: message.type,
  FROM: message.from,
  TO: message.to,
  options: optionsReply(message),
  ...(message.parent && { parent_message: message.parent }),
  receiverState: message.receiverState ?? ReceiverState.delivered,
});

/**
 * A body of 90 characters stays whole; one of 91 is cut to 90 and gets three dots.
 */
const PREVIEW_LENGTH = 90;

export function threadSummary(world: World, thread: Thread, viewer: Member): ThreadSummaryReply {
  const partner = world.partner(thread, viewer);
  const last = thread.messages.findLast(isShownTo(viewer.uuid));
  const unread = unreadCount(thread, viewer.uuid);
  // The viewer's first own message ends both isSuper and isNotReply. An empty thread is reported
  // by isNotInteract instead.
  const hasWritten = thread.messages.some(({ from }) => from === viewer.uuid);
  const body = last?.body ?? '';
  const { status, changedAt } = thread.call;
  // A call is news until a later message that the viewer can see. A change at 10:00 gives way to a
  // message from 10:05, but not to one from 9:55 or from the same instant.
  const isCallNews = changedAt && !(last && last.sentAt > changedAt);
  return {
    id: thread.id,
    subject: body.length > PREVIEW_LENGTH ? `${body.slice(0, PREVIEW_LENGTH)}...` : body,
    update: utc(thread.updatedAt),
    isRead: unread === 0 ? 1 : 0,
    unreadMessage: unread,
    isSuper: thread.isSuper && !hasWritten ? 1 : 0,
    isNotInteract: thread.messages.length === 0 ? 1 : 0,
    isNotReply: thread.messages.length > 0 && !hasWritten ? 1 : 0,
    callState: isCallNews ? { status } : null,
    options: last ? optionsReply(last) : {},
    WITH: memberReply(world, partner, viewer),
  };
}

/**
 * Skips the messages that isShownTo hides, so the number never includes one that the reader can't
 * open.
 */
export const unreadCount = (thread: Thread, reader: number) =>
  thread.messages.filter(
    (message) => message.to === reader && !message.isRead && !message.receiverState,
  ).length;

/**
 * Hiding a thread counts for one member only; the partner still gets it. The list is a copy, so
 * sorting it by latest update leaves the world's own order untouched.
 */
export const threadsOf = (world: World, member: Member): Thread[] =>
  [...world.threads.values()]
    .filter(
      ({ members: [one, other], hiddenFor }) =>
        (one === member.uuid || other === member.uuid) &&
        !hiddenFor.has(member.uuid) &&
        !world.areApart(one, other),
    )
    .sort((a, b) => b.updatedAt.getTime() - a.updatedAt.getTime());
