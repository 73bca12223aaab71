import type { Message } from './records';

const byPartner = (threads: Message[]) =>
  new Map(threads.map((thread) => [String(thread.user.uuid), thread]));

const hasSameLast = (one: Message, other?: Message) =>
  one.options?.uuid === other?.options?.uuid && one.subject === other?.subject;

const hasSameNews = (one: Message, other?: Message) =>
  hasSameLast(one, other) && one.callState?.status === other?.callState?.status;

const isUnchanged = (thread: Message, before?: Message) =>
  hasSameNews(thread, before) && thread.isRead === before?.isRead;

/** Those that the server takes for unread though they were read here: the mark of it got lost. */
export function findReadHere(held: Message[], page: Message[]): Message[] {
  const read = byPartner(held.filter(({ isRead }) => isRead));
  return page.filter((listed) => {
    const thread = read.get(String(listed.user.uuid));
    return thread && !listed.isRead && hasSameNews(listed, thread);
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
