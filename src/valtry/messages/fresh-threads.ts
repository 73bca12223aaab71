import type { Message } from './records';

const byPartner = (threads: Message[]) =>
  new Map(threads.map((thread) => [String(thread.user.uuid), thread]));

const hasSameLast = (one: Message, other?: Message) =>
  one.options?.uuid === other?.options?.uuid && one.subject === other?.subject;

const isUnchanged = (thread: Message, before?: Message) =>
  hasSameLast(thread, before) &&
  thread.isRead === before?.isRead &&
  thread.callState?.status === before?.callState?.status;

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
