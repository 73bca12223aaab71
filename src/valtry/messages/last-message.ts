import { toNumber } from '../helpers/received';
import { isMember, sameId, type Id } from '../core/state/ids';
import type { Utilisateur } from '../members/records';
import { KINDS } from './kinds';
import type { Message, MessageDetail } from './records';

const IDENTIFYING = ['virtualdate' as const, ...Object.values(KINDS).map(({ id }) => id)];

/**
 * Whether the newest cached message is still the one that the thread list shows. Anything that
 * can't be compared counts as a match.
 */
export function compareLastMessage(
  threads: Message[] | null | undefined,
  message: MessageDetail | null | undefined,
  partner: Id | null | undefined,
): boolean {
  const thread = threads?.find(({ user }) => isMember(partner)(user));
  if (!partner || !thread?.options || !message?.options) return true;

  const [listed, cached] = [thread.options, message.options];
  const differs = IDENTIFYING.some(
    (key) => listed[key] && cached[key] && listed[key] !== cached[key],
  );
  if (differs) return false;

  const isFromPartner = sameId(message.from, partner);
  if (!thread.subject || !message.body || (isFromPartner && !cached.feeling_onlast)) return true;
  return message.body.startsWith(thread.subject.replace('...', ''));
}

/** What the member's other devices need to show the receiver of a message. */
export const optionSendOtherDevice = ({ online, isHijab, name, thumbnail }: Utilisateur) => ({
  online: toNumber(online),
  isHijab: isHijab || false,
  pseudo_to: name || '',
  thumbnail: thumbnail || '',
});
