/*
 * Keeps the shown profile in step with requests that finish, wherever they were started. Each
 * handler first checks that the result concerns the member on display, and then reloads the
 * profile, patches it in place or moves on to the next one. Which of these it does depends on
 * whether the viewer is browsing and whether this is a perfect match. Apart from that, gaining
 * focus stores a flag while super invitations remain.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';

import {
  ContactRequest,
  InvitationState,
  isLimitVisit,
  report,
  sameId,
  toNumber,
  Utilisateur,
  type ApplicationState,
  type Id,
  type Report,
} from '@dmrdev/valtry';
import { useLater } from '@/app/hooks/use-later';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { storage } from '@/platform/storage';

import type { ProfileViewProps } from '../body/types';
import { asConnected } from './connected';

export const noteSuperInvitationOffer = () => storage.setItem('canShowSuperInvitation', 'true');

/** Follows what has been done about the shown member, from here or from any other screen. */
export function useFollowUps(props: ProfileViewProps) {
  const { uuid, profile, isPerfectMatch, onSkip, refetchProfile, setProfile } = props;
  const isBrowsing = props.fromScreen === 'search';
  const later = useLater();

  const isShown = (member?: Id) => sameId(member, uuid);
  const reloadIfShown = (member?: Id) => isShown(member) && refetchProfile?.();

  useRequestDone('likeProfile', (like) => reloadIfShown(like.uuid));
  useRequestDone('unblockPerson', (unblock) => reloadIfShown(unblock.uuid));
  useRequestDone('sendSuperInvitation', ({ data }) => reloadIfShown(data?.uuid));
  useRequestDone('requestedContact', ({ data }) => reloadIfShown(data?.uuid));

  /** Browsing goes on, but not always: at the end of a list the member stays on display. */
  function showBlocked() {
    // A new Utilisateur is built instead of changing the old one, so the host gets a new object to
    // draw. Outside of browsing this does nothing.
    if (isBrowsing && profile) setProfile?.(new Utilisateur({ ...profile, isBlocked: true }));
  }

  useRequestDone('blockPerson', ({ data }) => {
    if (!isShown(data?.META?.uuid)) return;
    if (!isBrowsing && !isPerfectMatch) return refetchProfile?.();
    showBlocked();
    // The pause leaves the blocked state in view before the next member comes. A count that fails
    // is read as not limited.
    later(async () => {
      const isLimited = await isLimitVisit().catch(report('counting visits', false));
      onSkip?.();
      // The member stays on display, and has to show as blocked.
      if (isLimited) refetchProfile?.();
    }, 500);
  });

  useRequestDone('reportedUser', ({ data }) => {
    // Spreading gives an empty object when the result has no params, so the reads below don't
    // throw. Inside this handler `report` hides the imported function of that name.
    const report: Report = { ...data?.params };
    if (!isShown(report.to)) return;
    // Only a report that also blacklists moves on, and only while browsing; a perfect match has no
    // say here, unlike after a block.
    if (!isBrowsing || !report.blacklist) return refetchProfile?.();
    showBlocked();
    onSkip?.();
  });

  useRequestDone('updateContactRequests', ({ data, status }) => {
    if (!isShown(data?.from?.uuid)) return;
    // Stays false for any status but Accepted, so a refusal falls through to the reload, as does
    // an acceptance without a thread.
    const threadId = status === InvitationState.Accepted && data?.threadId;
    if (!isPerfectMatch && threadId && profile) {
      // `status` and `threadId` come after the spread and so replace the old ones. The known
      // thread spares a fetch.
      const accepted = new ContactRequest({ ...profile.contactRequest, status, threadId });
      setProfile?.(asConnected(profile, threadId, accepted));
    } else if (!isPerfectMatch) refetchProfile?.();
    props.updateInvitationCb?.();
  });

  // Reduced to yes or no, so that going from 3 left to 2 causes no redraw.
  const hasSuperInvitations = useSelector(({ monprofil }: ApplicationState) =>
    Boolean(toNumber(monprofil.monprofil.superInvitationRemain)),
  );
  useFocusEffect(() => {
    if (uuid && hasSuperInvitations) void noteSuperInvitationOffer();
  });
}
