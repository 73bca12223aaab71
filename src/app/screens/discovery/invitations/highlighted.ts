import { EKindReact, MAN, WOMAN, type ContactRequest } from '@dmrdev/valtry';
import type { GetDico } from '@/app/hooks/use-dictionary';

export const INVITATION_TYPES = {
  ACCEPTED: 'accepted',
  RECEIVED: 'received',
  BOTH: 'both',
} as const;

export type InvitationType = (typeof INVITATION_TYPES)[keyof typeof INVITATION_TYPES] | '';

/** Only men see these: what a man began was accepted, what a woman began was received. */
export function getInvitationType(invitations: readonly ContactRequest[]): InvitationType {
  if (!invitations.length) return '';
  const isFrom = (side: number) => invitations.some(({ initBy }) => initBy === side);
  if (!isFrom(MAN)) return INVITATION_TYPES.RECEIVED;
  return isFrom(WOMAN) ? INVITATION_TYPES.BOTH : INVITATION_TYPES.ACCEPTED;
}

const REACTIONS: Partial<Record<string, string>> = {
  [EKindReact.summary]: 'reacted_to_your_bio',
  [EKindReact.photo]: 'reacted_to_your_photo',
  [EKindReact.content]: 'reacted_to_your_answer',
};

export const getReactionText = (kind: string | undefined, translate: GetDico) =>
  translate(REACTIONS[kind ?? ''] ?? 'liked_your_profile');
