import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { ContactRequest, Id, Picture, Utilisateur } from '@dmrdev/valtry';

export interface ProfileViewHandle {
  scrollToTop: () => void;
}

export interface ProfileViewProps {
  ref?: Ref<ProfileViewHandle>;
  uuid?: Id;
  profile?: Utilisateur | null;
  /** What the host knew before the profile came; its texts win. */
  guest?: Utilisateur | null;
  photos?: Picture[];
  /** The received invitation that can be answered here. */
  invitation?: ContactRequest;
  isFetchingProfile?: boolean;
  isBlockedUser?: boolean;

  fromScreen?: 'profile' | 'search';
  /** The list that led to this member. */
  source?: string;
  visitProfileRemain?: number;
  isPerfectMatch?: boolean;
  /** One's own profile: the hearts do nothing, and there are no menus. */
  viewOnly?: boolean;
  /** Inside the editor, where no header overlaps it. */
  isPreview?: boolean;

  hideAction?: boolean;
  hideSkip?: boolean;
  /** A woman is told of the invitation, in place of being asked to answer it. */
  showInvitationInfo?: boolean;
  showAnswerInvitation?: boolean;
  /** The member comes from the list of sent invitations, and needs no way there. */
  isHideSentInvitation?: boolean;
  /** The host's notice lies over the top edge. */
  isShowNotMatchProfile?: boolean;
  /** Above the main photo; scrolls with it. */
  headerComponent?: ReactNode;
  avatarStyle?: StyleProp<ViewStyle>;

  refetchProfile?: () => void;
  setProfile?: (profile: Utilisateur) => void;
  /** On to the next member; only the skip button leaves a way back. */
  onSkip?: (canBack?: boolean) => void;
  /** Nobody comes after this member, as far as is known. */
  isLast?: boolean;
  refuseInvitationCb?: () => void;
  updateInvitationCb?: () => void;
  showFirstInvitation?: (name: string) => void;
}
