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

/** What is shown of a member: the newer of the list's entry and the loaded profile, and what it lacks. */
export function readMember(
  guest: ProfileViewProps['guest'],
  profile: ProfileViewProps['profile'],
  isBlockedUser?: boolean,
) {
  const action = profile?.myMessageButton?.action;
  const isProfileNewer = (profile?.lastFetchedTime ?? 0) >= (guest?.lastFetchedTime ?? 0);
  const [newer, older] = isProfileNewer ? [profile, guest] : [guest, profile];
  return {
    name: newer?.name || older?.name || '',
    age: toNumber(newer?.age || older?.age),
    city: newer?.city || older?.city,
    online: toNumber(newer?.online ?? older?.online),
    bio: newer?.summary || older?.summary || '',
    details: newer?.myProfilInfo ?? older?.myProfilInfo,
    answers: (newer?.profileAnswers?.length ? newer : older)?.profileAnswers ?? [],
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
