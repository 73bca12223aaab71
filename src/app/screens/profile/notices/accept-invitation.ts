import type { Dispatch } from 'redux';

import {
  InvitationState,
  onOutcome,
  sameId,
  updateContactRequest,
  type ContactRequest,
  type Utilisateur,
} from '@dmrdev/valtry';
import { NavigationService } from '@/app/navigation/navigation-service';
import { openChat } from '@/app/navigation/shortcuts';

/**
 * Accepts an invitation. The chat opens before the server has heard of it: if that fails, the member
 * is back where they accepted.
 */
export function acceptInvitation(
  dispatch: Dispatch,
  invitation: ContactRequest,
  { guest = invitation.from, isForLater }: { guest?: Utilisateur | null; isForLater?: boolean },
) {
  const acceptance = updateContactRequest(invitation, InvitationState.Accepted);
  onOutcome(acceptance, (error) => {
    const partner = NavigationService.getActiveChat();
    if (error && partner && sameId(partner, guest?.uuid)) NavigationService.goBack();
  });
  dispatch(acceptance);
  if (!isForLater) openChat({ guest, threadId: invitation.threadId });
}
