import type { Message, PrecacheMessageDetail } from './records';
import { holdsUuid } from './seen-uuids';

/** By the partner's id. */
type Chats = Record<string, PrecacheMessageDetail | undefined>;

const byPartner = (threads: Message[]) =>
  new Map(threads.map((thread) => [String(thread.user.uuid), thread]));

const hasSameLast = (one: Message, other?: Message) =>
  one.options?.uuid === other?.options?.uuid && one.subject === other?.subject;

const isUnchanged = (thread: Message, before?: Message) =>
  hasSameLast(thread, before) &&
  thread.isRead === before?.isRead &&
  thread.callState?.status === before?.callState?.status;

/** The server shortens the text, and lists none for a GIF. */
const beginningOf = ({ subject = '' }: Message) => subject.replace(/\.\.\.$/, '');

/**
 * Those that the server takes for unread though they were read here: the mark of it got lost. A
 * chat that was opened without a line may not have shown its last message.
 */
export function findReadHere(held: Message[], page: Message[], chats: Chats): Message[] {
  const read = byPartner(held.filter(({ isRead }) => isRead));
  return page.filter((listed) => {
    const thread = read.get(String(listed.user.uuid));
    if (!thread || listed.isRead) return false;
    // A reaction to a message has a text of its own.
    if (!beginningOf(thread).startsWith(beginningOf(listed))) return false;
    if (listed.callState?.status !== thread.callState?.status) return false;
    const shown = chats[String(listed.user.uuid)]?.messages ?? [];
    return holdsUuid(shown, listed.options?.uuid);
  });
}

/**
 * A page of threads, with what happened on this device while it was on its way: the list was
 * `before` when it was asked for and is `now`. No clock tells which is later, the device's and the
 * server's need not agree.
 */
export function withChangesSince(before: Message[], now: Message[], page: Message[]): Message[] {
  const [earlier, held, answered] = [before, now, page].map(byPartner);
  const moved = now.flatMap((thread) => {
    const partner = String(thread.user.uuid);
    if (hasSameLast(thread, earlier.get(partner))) return [];
    const listed = answered.get(partner);
    // Where the page knows of the message already, it has also counted those before it.
    return listed && hasSameLast(thread, listed) && !thread.isRead ? listed : thread;
  });
  const first = byPartner(moved);
  const rest = page.flatMap((listed) => {
    const partner = String(listed.user.uuid);
    const thread = held.get(partner);
    if (first.has(partner)) return [];
    if (!thread) return earlier.has(partner) ? [] : listed;
    return isUnchanged(thread, earlier.get(partner)) ? listed : thread;
  });
  return [...moved, ...rest];
}
