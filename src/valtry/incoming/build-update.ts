import { isMember } from '../core/state/ids';
import { formatLocal, localNow } from '../helpers/time';
import type { Utilisateur } from '../members/records';
import type { XmppChatBody } from '../messages/chat-body';
import { MessageType } from '../messages/records';
import { nextRowId } from '../messages/row-ids';
import type { ThreadUpdate } from '../messages/thread-update';
import type { ApplicationState } from '../vindara/root-reducer';

/** The conversation that a stanza belongs to, as its addresses tell. */
export interface Origin {
  partner: Utilisateur;
  threadId: number;
  /** Written by this member, on another device. */
  isMine?: boolean;
  /** When the server took it, if it was kept while the member was away. */
  stamp?: string;
}

/** The first that is a time. */
export function readTime(...times: (string | undefined)[]): string | undefined {
  for (const time of times) {
    const date = time && /^\d{4}-/.test(time) && new Date(time.replace(' ', 'T'));
    if (date && !Number.isNaN(date.getTime())) return formatLocal(date);
  }
  return undefined;
}

/**
 * The sender's clock may be wrong, and so may this device's: a message is neither older than the
 * last one of its conversation nor newer than both that one and the present.
 */
function dateMessage(claimed: string | undefined, last = ''): string {
  const now = localNow();
  const latest = last > now ? last : now;
  if (!claimed || claimed > latest) return latest;
  return claimed < last ? last : claimed;
}

/** What an incoming message changes in the thread list and in the chat cache. */
export function buildThreadUpdate(
  body: XmppChatBody,
  origin: Origin,
  state: ApplicationState,
): ThreadUpdate {
  const { partner, threadId, isMine = false, stamp } = origin;
  const me = Number(state.sharedInfo.uuid);
  const thread = state.messages.data.find(({ user }) => isMember(partner.uuid)(user));
  const isSuper = Boolean(Number(body.super));
  return {
    id: nextRowId(),
    threadId,
    body: body.body,
    from: partner,
    to: isMine ? partner.uuid : me,
    toUser: state.monprofil.monprofil,
    update: dateMessage(readTime(stamp, body.datetime, body.time), thread?.update),
    isReplayed: stamp !== undefined,
    options: body.options,
    parentMessage: body.parent_message,
    isMe: isMine,
    myId: me,
    type: MessageType.Text,
    isSuper,
    isNotInteract: isSuper,
    isNotReply: body.type === 'message' && !isMine,
  };
}

/** A partner's body for the banner and the screens: names and ids are ours, not the sender's. */
export const vouchFor = (body: XmppChatBody, update: ThreadUpdate): XmppChatBody => ({
  type: body.type,
  body: update.body,
  options: update.options,
  deeplink: 'Discussion',
  id_thread: update.threadId,
  id_from: String(update.from.uuid),
  id_to: update.myId,
  pseudo_from: update.from.name,
  avatar: update.from.thumbnail,
});
