import { sameId, type Id } from '../core/state/ids';
import { changeWhere } from '../core/state/lists';
import { MessageDetail, MessageParams } from './records';
import type { ThreadUpdate } from './thread-update';

// A cached conversation has two parts, both newest first. Below lies an unbroken run of what pages
// brought, in the server's order. Above it lies what was written or came in real time since; there
// something may be missing, until pages reach from the newest message down to the run.

/** The size of a page. A shorter run begins with the conversation. */
export const PAGE = new MessageParams().size;

export const isPaged = ({ serverId }: MessageDetail) => serverId !== undefined;

const keyOf = ({ options, serverId, id }: MessageDetail) => options?.uuid ?? serverId ?? id;

/** Of a message that the server holds twice the first counts, so that no later one changes it. */
function withoutRepeats(messages: MessageDetail[]): MessageDetail[] {
  const oldest = new Map(messages.map((message, place) => [keyOf(message), place]));
  return messages.filter((message, place) => oldest.get(keyOf(message)) === place);
}

/** Whether a page's message is one that the app holds. Without a uuid only its looks tell. */
export function isCopyOf(held: MessageDetail, paged: MessageDetail): boolean {
  if (isPaged(held)) return held.serverId === paged.id;
  if (held.options?.uuid) return held.options.uuid === paged.options?.uuid;
  return held.from === paged.from && held.type === paged.type && held.body === paged.body;
}

/**
 * The server's copy in the row of the held one. What was read or captured stays so, and a reaction that
 * is still being sent stays in sight.
 */
function refresh(held: MessageDetail, paged: MessageDetail): MessageDetail {
  const { reaction } = held;
  const { temp_uuid, giphyImages, read, read_at, ephemeral_captured } = held.options ?? {};
  return new MessageDetail({
    ...paged,
    id: held.id,
    isRead: held.isRead || paged.isRead,
    parentMessage: held.parentMessage ?? paged.parentMessage,
    ...(reaction && { reaction: { ...reaction, before: paged.options?.feeling } }),
    options: {
      ...(giphyImages && { giphyImages }),
      ...paged.options,
      ...(temp_uuid && { temp_uuid }),
      ...(read && { read, read_at }),
      ...(ephemeral_captured && { ephemeral_captured }),
      ...(reaction && { feeling: held.options?.feeling }),
    },
  });
}

/**
 * Takes pages of the server into what the app holds of a conversation. They begin at the newest
 * message, or with `isOlder` where the run ends. A run that they don't reach is given up.
 */
export function mergePage(held: MessageDetail[], page: MessageDetail[], isOlder = false) {
  const run = held.filter(isPaged);
  const live = new Set(held.filter((message) => !isPaged(message)));
  const rows = new Map(held.map((message) => [keyOf(message), message]));
  const nameless = [...live].filter(({ options }) => !options?.uuid);

  const copies = page.map((message) => new MessageDetail({ ...message, serverId: message.id }));
  const arrived = withoutRepeats(copies).map((copy) => {
    const row =
      rows.get(keyOf(copy)) ?? nameless.find((one) => live.has(one) && isCopyOf(one, copy));
    if (!row) return copy;
    live.delete(row);
    return row.from === copy.from ? refresh(row, copy) : copy;
  });
  if (isOlder || !page.length) return [...live, ...withoutRepeats([...run, ...arrived])];

  const ids = new Set(page.map(({ id }) => id));
  const isReached = ({ serverId }: MessageDetail) => ids.has(serverId);
  const [first, last] = [run.findIndex(isReached), run.findLastIndex(isReached)];
  const joined = first < 0 ? arrived : [...run.slice(0, first), ...arrived, ...run.slice(last + 1)];
  return [...live, ...withoutRepeats(joined)];
}

/**
 * What the partner writes comes over the line in its order, and gets growing ids there. What came before
 * the oldest message of the run, and isn't there itself, lies further back: older pages bring it.
 */
export function dropOlder(messages: MessageDetail[], partner: Id | undefined) {
  const isTheirs = ({ from }: MessageDetail) => sameId(from, partner);
  const run = messages.filter(isPaged);
  const oldest = run.findLast(isTheirs);
  if (run.length < PAGE || !oldest || !isHeard(oldest)) return messages;
  const isOlder = (one: MessageDetail) =>
    !isPaged(one) && isTheirs(one) && Number(one.id) < Number(oldest.id);
  return messages.filter((one) => !isOlder(one));
}

/** Whether the line has brought it, and not only a page, whose id is the server's. */
const isHeard = ({ id, serverId }: MessageDetail) => id !== serverId;

/** The line brings what until now only a page had brought. */
export function hearPaged(messages: MessageDetail[], { from, id, options }: ThreadUpdate) {
  const isUnheard = (one: MessageDetail) => !isHeard(one) && one.options?.uuid === options?.uuid;
  const heard = changeWhere(messages, isUnheard, () => ({ id }));
  return heard === messages ? messages : dropOlder(heard, from.uuid);
}
