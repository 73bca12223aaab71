import { isMember, sameId, type Id } from '../core/state/ids';
import type { Utilisateur } from '../members/records';
import { isPaged } from '../messages/merge-page';
import type { ApplicationState } from '../vindara/root-reducer';

/** Members who parted with this one, or from whom this one parted. */
export const isIgnored = ({ monprofil }: ApplicationState, member?: Id) =>
  Boolean(monprofil.monprofil.revertProfiles?.some((uuid) => sameId(uuid, member)));

/** A member as the app knows them, which counts for more than what they say of themselves. */
export function findMember(state: ApplicationState, uuid?: Id): Utilisateur | undefined {
  const { profil, messages, cache, receivedInvitations, sentInvitations } = state;
  const isWanted = isMember(uuid);
  if (isWanted(profil.profil)) return profil.profil;
  return (
    messages.data.find(({ user }) => isWanted(user))?.user ??
    cache.precacheMessageDetail[String(uuid)]?.you ??
    [receivedInvitations.first, receivedInvitations.data, sentInvitations.data]
      .flatMap((invitations) => invitations ?? [])
      .find(({ from }) => isWanted(from))?.from
  );
}

export interface Conversation {
  id: number;
  user: Utilisateur;
}

/** The conversation with a member, if the server has listed it or sent a page of it. */
export function findKnown(
  { messages, cache }: ApplicationState,
  partner?: Id,
): Conversation | undefined {
  const isWanted = isMember(partner);
  const listed = messages.data.find(({ id, user }) => id && isWanted(user));
  if (listed) return listed;
  const { id, you, messages: held } = cache.precacheMessageDetail[String(partner)] ?? {};
  return id && you && held?.some(isPaged) ? { id, user: you } : undefined;
}

/** The thread of the conversation with a member. The one that a stanza names counts for a new one only. */
export function findThreadId(state: ApplicationState, partner?: Id, named?: Id): number {
  const known = findKnown(state, partner);
  if (known) return known.id;
  const id = Number(named);
  const isTaken = state.messages.data.some((thread) => thread.id === id);
  return Number.isSafeInteger(id) && id > 0 && !isTaken ? id : 0;
}
