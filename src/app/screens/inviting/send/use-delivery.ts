import { useQueryClient } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';

import {
  isOn,
  MessageButtonAction,
  renewThreads,
  report,
  selectMe,
  sendReactionInvitation,
  type Id,
  type ReactionInvitation,
  type Utilisateur,
} from '@dmrdev/valtry';
import { INVALID_RESPONSE } from '@dmrdev/valtry/core/http';
import { delay } from '@/app/helpers/values';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { profileQuery } from '@/app/screens/profile/queries';

interface Outcome {
  /** Undefined as long as nobody knows. */
  isSent?: boolean;
  /** What has arrived is an earlier invitation in other words. */
  isOther?: boolean;
  /** The member's first invitation ever. */
  isFirst?: boolean;
  error?: string;
}

interface Delivery {
  /** How the two stood before it. */
  before: string;
  invitation: ReactionInvitation;
  outcome: Promise<Outcome>;
}

/** By inviter and invited: what is under way, and what nobody knows the outcome of. */
const pending = new Map<string, Delivery>();

/** So long the server may take to tell whether an invitation has arrived. */
const PATIENCE = 10_000;

const { Sent, Connected } = MessageButtonAction;
const isInvited = ({ myMessageButton }: Utilisateur) =>
  [Sent, Connected].some((action) => action === myMessageButton?.action);

const readStanding = (profile?: Utilisateur | null) =>
  `${profile?.myMessageButton?.action} ${profile?.contactRequest?.id}`;

const isSame = (one: ReactionInvitation, other?: ReactionInvitation) =>
  one.message === other?.message && one.likeType === other?.likeType;

/**
 * Gives a function that invites a member once: after an invitation without an answer it looks at
 * the server, before another one goes out. It ends its work whether or not the window is still there.
 */
export function useDelivery(to?: Id) {
  const { uuid: from } = useSelector(selectMe);
  const { send } = useOwnRequest('sendReactionInvitation');
  const queries = useQueryClient();
  const dispatch = useDispatch();
  const between = `${from}>${to}`;

  async function look(before: string): Promise<Outcome> {
    const profile = await Promise.race([
      queries
        .fetchQuery({ ...profileQuery(to), staleTime: 0, retry: false })
        .catch(report('looking for an invitation', null)),
      delay(PATIENCE),
    ]);
    const isSent = profile ? isInvited(profile) && readStanding(profile) !== before : undefined;
    // The lost answer would have named the conversation that a woman's invitation begins.
    if (isSent) dispatch(renewThreads());
    return { isSent, error: INVALID_RESPONSE };
  }

  async function attempt(invitation: ReactionInvitation, before: string, earlier?: Delivery) {
    let last = await earlier?.outcome;
    if (last && last.isSent === undefined) last = await look(before);
    if (last && last.isSent !== false)
      return { ...last, isOther: last.isOther || !isSame(invitation, earlier?.invitation) };
    const { data, error } = await send(sendReactionInvitation(invitation));
    if (error === INVALID_RESPONSE) return look(before);
    const success = data?.success as { data?: { first_time?: boolean } } | undefined;
    return { isSent: !error, error, isFirst: isOn(success?.data?.first_time) };
  }

  return async function deliver(invitation: ReactionInvitation): Promise<Outcome> {
    const earlier = pending.get(between);
    const before = earlier?.before ?? readStanding(queries.getQueryData(profileQuery(to).queryKey));
    const outcome = attempt(invitation, before, earlier);
    pending.set(between, { before, invitation, outcome });
    const { isSent } = await outcome;
    if (isSent !== undefined && pending.get(between)?.outcome === outcome) pending.delete(between);
    return outcome;
  };
}
