import { isOn } from '../helpers/received';
import { isMember, sameId, type Id } from '../core/state/ids';
import { changeWhere } from '../core/state/lists';
import { otherSide, WOMAN } from '../helpers/sides';
import { localNow } from '../helpers/time';
import { Utilisateur } from '../members/records';
import type { LaterThread, SentMessage } from './actions';
import { MessageType, type Message } from './records';
import type { ThreadUpdate } from './thread-update';

export const withPartner = (uuid?: Id) => (thread: Message) => isMember(uuid)(thread.user);

/** Puts a conversation first in the place of those that match. */
const moveToFront = (threads: Message[], thread: Message, replaces: (one: Message) => boolean) => [
  thread,
  ...threads.filter((other) => !replaces(other)),
];

/** The first one has heard of something old, and goes to where its time belongs. */
function settle([thread, ...others]: Message[]) {
  const next = others.findIndex(({ update }) => update <= thread.update);
  const place = next < 0 ? others.length : next;
  return [...others.slice(0, place), thread, ...others.slice(place)];
}

const newThread = (fields: Partial<Message> & Pick<Message, 'id' | 'user'>): Message => ({
  subject: '',
  update: localNow(),
  isRead: true,
  unreadMessage: 0,
  isSuper: false,
  isNotInteract: false,
  isNotReply: false,
  callState: null,
  options: undefined,
  ...fields,
});

/** A reaction shows in the list only when it concerns the last message; one's own is no news. */
function applyReaction(threads: Message[], update: ThreadUpdate): Message[] {
  const { feeling, feeling_onlast, parent_uuid, back_options } = update.options ?? {};
  if (!feeling_onlast || !parent_uuid) return threads;
  const isTakenBack = feeling === 'remove';
  const partner = withPartner(update.from?.uuid ?? update.id_from);
  const before = (back_options as { subject?: string } | undefined)?.subject;
  return changeWhere(
    threads,
    (thread) => thread.options?.uuid === parent_uuid && partner(thread),
    ({ options }) => ({
      subject: (isTakenBack && before) || update.body,
      isRead: isTakenBack || Boolean(update.isMe),
      options: { ...options, uuid: parent_uuid, feeling: isTakenBack ? undefined : feeling },
    }),
  );
}

function applyCallState(threads: Message[], update: ThreadUpdate): Message[] {
  const partner = withPartner(update.from.uuid);
  const thread = threads.find(partner);
  const when = update.update ?? localNow();
  // The row already tells of something later.
  if (!thread || (update.isReplayed && when < thread.update)) return threads;
  const isCancelled = update.callState?.status === 'cancelled' && !thread.unreadMessage;
  const changes = {
    callState: update.callState as Message['callState'],
    update: when,
    isRead: isCancelled || Boolean(update.isMe || update.isRead),
  };
  return moveToFront(threads, { ...thread, ...changes }, (other) => other === thread);
}

function applyMessage(threads: Message[], update: ThreadUpdate, isPremium: boolean): Message[] {
  const partner = withPartner(update.from?.uuid);
  const isSame = (one: Message) => partner(one) && (isPremium || sameId(one.id, update.threadId));
  const thread = threads.find(isSame);
  const when = update.update ?? localNow();
  const { isMe = false, isNotReply = false, options } = update;

  if (update.type === MessageType.RevealPhoto) {
    if (!thread) return threads;
    return moveToFront(threads, { ...thread, isNotReply, update: when, callState: null }, isSame);
  }
  if (thread) {
    // The list may have come with this very message, and have counted it and those before it.
    const listed = thread.listed ?? thread;
    const isCounted = Boolean(options?.uuid) && options?.uuid === listed.options?.uuid;
    const unread = isCounted ? listed.unreadMessage : thread.unreadMessage + 1;
    const changes: Partial<Message> = {
      subject: update.body || thread.subject,
      options: options?.reveal_photo ? thread.options : options,
      isRead: isMe || (isCounted && listed.isRead),
      unreadMessage: isMe ? 0 : unread,
      isNotReply,
      update: when,
      callState: null,
      listed,
    };
    return moveToFront(threads, { ...thread, ...changes }, isSame);
  }
  const started = newThread({
    id: Number(update.threadId),
    user: update.from,
    subject: update.body,
    isRead: Boolean(isMe || update.isRead),
    unreadMessage: isMe ? 0 : 1,
    update: when,
    isSuper: Boolean(update.isSuper),
    isNotInteract: Boolean(update.isNotInteract),
    isNotReply,
    options,
  });
  return moveToFront(threads, started, partner);
}

/** What a message, a reaction or a call request of the chat server does to the conversations. */
export function applyThreadUpdate(
  threads: Message[],
  update: ThreadUpdate,
  isPremium: boolean,
): Message[] {
  if (update.options?.feeling) return applyReaction(threads, update);
  const changed = update.callState
    ? applyCallState(threads, update)
    : applyMessage(threads, update, isPremium);
  return update.isReplayed && changed !== threads ? settle(changed) : changed;
}

/** A partner of whom only the sent message tells. */
const partnerOf = ({ to, from_entity, options = {} }: SentMessage) =>
  new Utilisateur({
    uuid: to,
    login: options.pseudo_to,
    name: options.pseudo_to,
    username: options.pseudo_to,
    entity: otherSide(from_entity),
    thumbnail: options.thumbnail,
    isHijab: options.isHijab,
  });

/** What a message that the member sent does to the conversations. */
export function applySentMessage(threads: Message[], message: SentMessage): Message[] {
  const { to, threadId, body, options = {} } = message;
  if (!to || !threadId || options.feeling) return threads;
  const partner = withPartner(to);
  const thread = threads.find((one) => partner(one) && (one.id === 0 || sameId(one.id, threadId)));
  const update = message.update ?? localNow();
  const { isSuper, isNotInteract, isNotReply } = message;

  if (!thread) {
    const started = newThread({
      update,
      id: threadId,
      user: message.user ?? partnerOf(message),
      subject: body ?? '',
      isSuper: Boolean(isSuper),
      isNotInteract: Boolean(isNotInteract),
      isNotReply: Boolean(isNotReply),
      options: message.options,
    });
    return moveToFront(threads, started, partner);
  }
  const changes: Partial<Message> = {
    update,
    id: thread.id || threadId,
    subject: options.ephemeral ? '' : body || thread.subject,
    isSuper: isSuper ?? thread.isSuper,
    isNotInteract: isNotInteract ?? thread.isNotInteract,
    isNotReply: isNotReply ?? thread.isNotReply,
    options: options.reveal_photo ? thread.options : options,
    callState: (message.callState as Message['callState']) ?? null,
  };
  return moveToFront(threads, { ...thread, ...changes }, partner);
}

/** The conversation that an accepted invitation begins. */
export function openedByInvitation(item: LaterThread): Message {
  const { from, threadId, message, threadIsRead, isSuper, isNotReply = true } = item;
  return newThread({
    id: Number(threadId),
    user: from as Utilisateur,
    subject: message,
    isRead: isOn(threadIsRead),
    unreadMessage: isOn(threadIsRead) ? 0 : 1,
    update: item.dateUpdated || item.dateCreated || localNow(),
    isSuper: Boolean(isSuper),
    isNotInteract: Boolean(isSuper) && from?.entity === WOMAN,
    isNotReply,
  });
}
