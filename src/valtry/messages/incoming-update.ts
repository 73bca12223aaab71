import { MAN, WOMAN } from '../helpers/sides';
import { formatLocal, localNow } from '../helpers/time';
import { Utilisateur } from '../members/records';
import { findMember } from '../realtime/speakers';
import type { ApplicationState } from '../vindara/root-reducer';
import type { XmppChatBody } from './chat-body';
import { MessageType } from './records';
import { nextRowId } from './row-ids';
import type { ThreadUpdate } from './thread-update';

/** The conversation that a stanza belongs to, as its addresses tell. */
export interface Origin {
  partner: number;
  threadId: number;
  /** Written by this member, on another device. */
  isMine?: boolean;
  /** When the server took it, if it was kept for later. */
  stamp?: string;
}

/** The first that is a time, or else the present one. */
function localTime(...times: (string | undefined)[]): string {
  for (const time of times) {
    const date = time && /^\d{4}-/.test(time) && new Date(time.replace(' ', 'T'));
    if (date && !Number.isNaN(date.getTime())) return formatLocal(date);
  }
  return localNow();
}

/** A partner of whom only the message tells. */
function introduce(body: XmppChatBody, { partner, isMine }: Origin, state: ApplicationState) {
  const { pseudo_to, thumbnail, online, isHijab } = body.options ?? {};
  const name = isMine ? pseudo_to : body.pseudo_from;
  return new Utilisateur({
    uuid: partner,
    entity: state.sharedInfo.entity === WOMAN ? MAN : WOMAN,
    username: name,
    name,
    ...(isMine ? { thumbnail, online, isHijab } : { thumbnail: body.avatar }),
  });
}

/** What an incoming message changes in the thread list and in the chat cache. */
export function buildThreadUpdate(
  body: XmppChatBody,
  origin: Origin,
  state: ApplicationState,
): ThreadUpdate {
  const { partner, threadId, isMine = false, stamp } = origin;
  const me = Number(state.sharedInfo.uuid);
  const isSuper = Boolean(Number(body.super));
  return {
    id: nextRowId(),
    threadId,
    body: body.body,
    from: findMember(state, partner) ?? introduce(body, origin, state),
    to: isMine ? partner : me,
    toUser: state.monprofil.monprofil,
    update: localTime(stamp, body.datetime, body.time),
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
  call: body.call,
  deeplink: 'Discussion',
  id_thread: update.threadId,
  id_from: String(update.from.uuid),
  id_to: update.myId,
  pseudo_from: update.from.name ?? body.pseudo_from,
  avatar: update.thumbnail ?? update.from.thumbnail,
});
