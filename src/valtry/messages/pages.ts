import { ENDPOINTS } from '../core/endpoints';
import { isMember, type Id } from '../core/state/ids';
import { walkPages, type Pages } from '../core/walk-pages';
import { isCopyOf, isPaged, PAGE } from './merge-page';
import {
  MessageDetail,
  threadKey,
  type Message,
  type MessagesThread,
  type ParentMessage,
} from './records';
import { getPage, getMessages, type ThreadList } from './requests';

const LARGE_PAGE = 100;

export interface Conversation {
  threadId: Id;
  uuid: Id;
}

/**
 * Loads page after page until one is far enough back, or the conversation begins. Each overlaps
 * the one before, and messages that arrive meanwhile only widen that: nothing is skipped.
 */
async function loadPages(
  { threadId, uuid }: Conversation,
  first: { start: number; size: number },
  isFarEnough: (page: MessageDetail[]) => boolean,
): Promise<MessagesThread> {
  const loaded = await getPage(threadId, uuid, first);
  let { start } = first;
  let page = loaded.messages;
  while (page.length > 1 && !isFarEnough(page)) {
    start += page.length - 1;
    page = (await getPage(threadId, uuid, { start, size: LARGE_PAGE })).messages;
    loaded.messages = [...loaded.messages, ...page];
  }
  return loaded;
}

const isUnopenedPhoto = ({ options }: MessageDetail) =>
  Boolean(options?.ephemeral && !options.read);

/** The messages down to which pages must reach, so that all that is held finds its place. */
function findAnchors(held: MessageDetail[], start: number): MessageDetail[] {
  const run = held.filter(isPaged).slice(start);
  // Where the conversation was last known to be whole, or a photo may have been opened since.
  if (run.length) return [run.findLast(isUnopenedPhoto) ?? run[0]];
  // The oldest of each author. What is still being sent is at least newer than all below it.
  const oldest = new Map(held.map((message) => [message.from, message]));
  const anchors = [...oldest.values()].filter(
    (one) => !one.options?.sending || one === held.at(-1),
  );
  // The server may not have that one yet, but what was there before.
  return anchors.map((one) =>
    one.after ? new MessageDetail({ options: { uuid: one.after } }) : one,
  );
}

/**
 * The newest messages, as far back as it takes to join those held. The server takes it as reading,
 * except from a `start` of 1, where the very newest is left out.
 */
export function loadNewest(conversation: Conversation, held: MessageDetail[], start = 0) {
  let anchors = findAnchors(held, start);
  return loadPages(conversation, { start, size: PAGE }, (page) => {
    anchors = anchors.filter((anchor) => !page.some((message) => isCopyOf(anchor, message)));
    return anchors.length === 0;
  });
}

/** What comes before the oldest message held; nothing at the conversation's beginning. */
export async function loadOlder(conversation: Conversation, held: MessageDetail[]) {
  const run = held.filter(isPaged);
  const ids = new Set(run.map(({ serverId }) => serverId));
  const isOldest = ({ id }: MessageDetail) => id === run.at(-1)?.serverId;
  // Only the run is sure to be on the server: counting more could skip messages.
  const size = Math.min(held.length - run.length + 1 + PAGE, LARGE_PAGE);
  const loaded = await loadPages(conversation, { start: run.length - 1, size }, (page) => {
    const place = page.findIndex(isOldest);
    return place >= 0 && place < page.length - 1;
  });
  const end = loaded.messages.findLastIndex(({ id }) => ids.has(id));
  return { ...loaded, messages: loaded.messages.slice(end + 1) };
}

/** The list of conversations, each partner once. */
export const threadPages = (
  filter?: string,
  notePage?: (page: ThreadList) => void,
): Pages<Message> => ({
  async load(start) {
    const page = await getMessages({ start, filter });
    notePage?.(page);
    return page.messages;
  },
  size: ENDPOINTS.MESSAGE.MESSAGES.size,
  keyOf: threadKey,
});

/** The first conversation with one of these partners, down to where the list is far enough. */
export async function findThread(partners: Id[], isFarEnough = (_: Message[]) => false) {
  const isWanted = ({ user }: Message) => partners.some((uuid) => isMember(uuid)(user));
  const threads = await walkPages(
    threadPages(),
    (page) => page.some(isWanted) || isFarEnough(page),
  );
  return threads.find(isWanted);
}

/**
 * What the server holds of a conversation since the message `after`. A first page would count as
 * reading, so the newest message is taken from the list of threads.
 */
export async function lookForSent(partner: Id, after?: string): Promise<Partial<MessageDetail>[]> {
  const thread = await findThread([partner]);
  if (!thread) return [];
  const newest = { threadId: thread.id, options: thread.options };
  if (after && thread.options?.uuid === after) return [newest];
  const { messages } = await loadPages(
    { threadId: thread.id, uuid: partner },
    { start: 1, size: PAGE },
    (page) => Boolean(after) && page.some(({ options }) => options?.uuid === after),
  );
  return [newest, ...messages];
}

/** Whoever quotes what was never said costs no more than that. */
const QUOTE_PAGES = 10;

/**
 * The message that an answer quotes, from before what is held. A member's word isn't taken for what
 * the other one has written.
 */
export async function loadQuoted(
  conversation: Conversation,
  held: MessageDetail[],
  answer: MessageDetail,
): Promise<MessageDetail | null> {
  const isQuoted = quotedBy(answer.parentMessage);
  const place = held.filter(isPaged).findIndex(({ id }) => id === answer.id);
  // The newest message can't be quoted yet, and asking for it would count as reading.
  const first = { start: Math.max(1, place), size: LARGE_PAGE };
  let left = QUOTE_PAGES;
  const { messages } = await loadPages(
    conversation,
    first,
    (page) => --left === 0 || page.some(isQuoted),
  );
  return messages.find(isQuoted) ?? null;
}

/** Only an old message without a uuid is quoted without one: then its words have to be the same. */
const quotedBy =
  ({ uuid, body }: ParentMessage = {}) =>
  ({ options, body: written }: MessageDetail) =>
    uuid ? options?.uuid === uuid : Boolean(body) && !options?.uuid && written === body;
