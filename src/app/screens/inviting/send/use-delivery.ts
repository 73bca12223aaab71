import { useQueryClient } from '@tanstack/react-query';

import { isOn, sendReactionInvitation, type Id, type ReactionInvitation } from '@dmrdev/valtry';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { profileQuery } from '@/app/screens/profile/queries';

interface Outcome {
  isSent: boolean;
  /** What has arrived is an earlier invitation in other words. */
  isOther?: boolean;
  /** The member's first invitation ever. */
  isFirst?: boolean;
  error?: string;
}

interface Delivery {
  invitation: ReactionInvitation;
  outcome: Promise<Outcome>;
}

/** By the invited member. */
const underWay = new Map<string, Delivery>();

const isSame = (one: ReactionInvitation, other: ReactionInvitation) =>
  one.message === other.message && one.likeType === other.likeType;

/**
 * Gives a function that invites a member once: whoever has closed the window and writes anew waits for
 * the invitation before. It ends its work whether or not the window is still there.
 */
export function useDelivery(to?: Id) {
  const { send } = useOwnRequest('sendReactionInvitation');
  const queries = useQueryClient();

  async function attempt(invitation: ReactionInvitation, earlier?: Delivery): Promise<Outcome> {
    const last = await earlier?.outcome;
    if (earlier && last?.isSent)
      return { ...last, isOther: last.isOther || !isSame(invitation, earlier.invitation) };
    const known = queries.getQueryData(profileQuery(to).queryKey) ?? undefined;
    const { data, error } = await send(sendReactionInvitation(invitation, known));
    if (error) return { isSent: false, error };
    const found = data?.found as ReactionInvitation | undefined;
    const success = data?.success as { data?: { first_time?: boolean } } | undefined;
    return {
      isSent: true,
      isOther: found && !isSame(invitation, found),
      isFirst: isOn(success?.data?.first_time),
    };
  }

  return async function deliver(invitation: ReactionInvitation): Promise<Outcome> {
    const outcome = attempt(invitation, underWay.get(String(to)));
    underWay.set(String(to), { invitation, outcome });
    await outcome;
    if (underWay.get(String(to))?.outcome === outcome) underWay.delete(String(to));
    return outcome;
  };
}
