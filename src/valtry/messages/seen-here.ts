import { sameId, type Id } from '../core/state/ids';
import { slice } from '../core/state/slice';
import type { ApplicationState } from '../vindara/root-reducer';
import { meSeenMessageSuccess, noteSeen } from './send-actions';
import type { Message } from './records';
import { nameOf } from './row-ids';

/** By partner: their messages that were seen on this device, and of which the server doesn't know. */
export const seenHere = slice<Record<string, string[]>>({})
  .become(noteSeen, (state, { uuid, names }) => ({
    ...state,
    [String(uuid)]: [...new Set([...(state[String(uuid)] ?? []), ...names])],
  }))
  .become(meSeenMessageSuccess, (state, { data: { to } }) => {
    const { [String(to)]: _, ...others } = state;
    return others;
  });

function readChat({ cache, seenHere: seen }: ApplicationState, uuid: Id) {
  const { messages = [], isWhole = false } = cache.precacheMessageDetail[String(uuid)] ?? {};
  const names = new Set(seen[String(uuid)]);
  return {
    isWhole,
    messages,
    theirs: messages.filter(({ from }) => sameId(from, uuid)),
    isSeen: (message: (typeof messages)[number]) => names.has(nameOf(message)),
  };
}

/** Whether a chat has caught up and shown the partner's last message, if there is one. */
export function isEndSeen(state: ApplicationState, uuid: Id): boolean {
  const { isWhole, theirs, isSeen } = readChat(state, uuid);
  return isWhole && (!theirs.length || isSeen(theirs[0]));
}

/** Whether all that the list counts as unread in a conversation was seen here. */
export function isAllSeen(state: ApplicationState, thread: Message): boolean {
  const { user, options, unreadMessage } = thread;
  if (!state.seenHere[String(user.uuid)]) return false;
  const { messages, theirs, isSeen } = readChat(state, user.uuid ?? '');
  const unread = theirs.filter(({ isRead }) => !isRead).slice(0, unreadMessage);
  const isLastHeld =
    !options?.uuid || messages.some((message) => message.options?.uuid === options.uuid);
  return isLastHeld && unread.length === unreadMessage && unread.every(isSeen);
}
