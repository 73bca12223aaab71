import type { MessageDetail } from '@dmrdev/valtry';

/** A message, and the one that follows it; the newest has none. */
export interface Entry {
  message: MessageDetail;
  next?: MessageDetail;
}

const made = new WeakMap<MessageDetail, Entry>();

/** An entry stays the same object while its two messages do, and the list then leaves it alone. */
export const toEntries = (messages: MessageDetail[]) =>
  messages.map((message, i) => {
    const known = made.get(message);
    const next = messages.at(i + 1);
    if (known && known.next === next) return known;
    const entry: Entry = { message, next };
    made.set(message, entry);
    return entry;
  });
