import { MessageButtonAction, type Utilisateur } from '@dmrdev/valtry';

import type { ShownMember } from '../body/shown-member';
import type { ProfileViewProps } from '../body/types';

const { Sent, MayInvite, Received, Connected } = MessageButtonAction;
const NO_CONTACT = -1;

type Standing = Pick<ShownMember, 'action' | 'isAccepted' | 'isActive' | 'isBlocked'>;

/** `plainSkip` moves on without the animation, and leaves no way back. */
export type ActionEntry = 'skip' | 'plainSkip' | 'openInvitations' | 'invitationSent' | 'discuss';

/** The buttons at the end of a profile; null keeps a place empty. */
export function getActionEntries(
  { action, isAccepted, isActive, isBlocked }: Standing,
  isMan: boolean,
  { fromScreen, hideSkip, isHideSentInvitation }: ProfileViewProps,
): (ActionEntry | null)[] {
  // Browsing must go on past anybody: also one who has left, or whose profile didn't come.
  const isBrowsing = fromScreen === 'search';
  if (!isActive) return isBrowsing ? ['plainSkip'] : [];
  if (action === undefined) return hideSkip ? [] : ['plainSkip'];

  const skip = hideSkip ? null : 'skip';
  const wayOn: ActionEntry[] = isBrowsing ? ['skip'] : [];
  switch (action as number) {
    case NO_CONTACT:
      return [skip];
    case Sent:
      if (isBlocked || (isMan && isHideSentInvitation)) return [skip, null];
      return [skip, isMan ? 'openInvitations' : 'invitationSent'];
    case MayInvite:
      // The hearts send the invitation.
      return isMan ? [skip, null] : wayOn;
    case Received:
      if (isMan) return wayOn;
      // A woman has her buttons on the bottom bar.
      return isBlocked ? [skip, null] : [];
    case Connected:
      return [skip, !isBlocked && (isMan || isAccepted) ? 'discuss' : null];
    default:
      return wayOn;
  }
}

/** The panel on the bottom edge while an invitation waits for its answer. */
export function getBottomBar(
  { action, isBlocked }: Standing,
  isMan: boolean,
  { showInvitationInfo, showAnswerInvitation, isHideSentInvitation }: ProfileViewProps,
) {
  if (isMan) return action === Sent && !isBlocked && !isHideSentInvitation ? 'sent' : undefined;
  const isInvited = action === Received && !isBlocked;
  if (isInvited && showInvitationInfo) return showAnswerInvitation ? undefined : 'received';
  return isInvited || showAnswerInvitation ? 'answer' : undefined;
}

export function getNotice(profile?: Utilisateur | null) {
  if (profile?.myMessageButton && profile.matchAgeCriteria === false) return 'notMatchAge';
  return profile?.isBirthday && profile.matchAgeCriteria ? 'birthday' : undefined;
}
