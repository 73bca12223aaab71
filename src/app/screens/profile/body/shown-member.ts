import {
  InvitationState,
  MessageButtonAction,
  toNumber,
  WOMAN,
  type Picture,
} from '@dmrdev/valtry';

import type { ProfileViewProps } from './types';

/** A photo that isn't approved leaves its place empty; the later ones don't move up. */
export const getPhotoSlots = (photos: Picture[] = []) =>
  photos.slice(0, 6).map((photo) => (photo.state === 'APPROVED' ? photo : undefined));

/** What is shown of a member, from the list's entry and the loaded profile together. */
export function readMember(
  guest: ProfileViewProps['guest'],
  profile: ProfileViewProps['profile'],
  isBlockedUser?: boolean,
) {
  const action = profile?.myMessageButton?.action;
  return {
    name: guest?.name || profile?.name || '',
    age: toNumber(guest?.age || profile?.age),
    city: guest?.city || profile?.city,
    online: toNumber(guest?.online || profile?.online),
    bio: guest?.summary || profile?.summary || '',
    details: guest?.myProfilInfo ?? profile?.myProfilInfo,
    answers: (guest?.profileAnswers?.length ? guest : profile)?.profileAnswers ?? [],
    isFemale: guest?.entity === WOMAN || profile?.entity === WOMAN,
    isActive: Boolean(profile?.isActive),
    isBlocked: Boolean(guest?.isBlocked || profile?.isBlocked || isBlockedUser),
    action,
    isAccepted:
      action === MessageButtonAction.Connected &&
      profile?.contactRequest?.status === InvitationState.Accepted,
  };
}

export type ShownMember = ReturnType<typeof readMember>;
