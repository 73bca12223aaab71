import type { EKindReact, Utilisateur } from '@dmrdev/valtry';
import type { PaywallParams } from '@/app/navigation/params';

export interface ReactedAnswer {
  question_id: number;
  question_sentence?: string;
  content?: string;
}

/** The part of a profile that a heart was given to. */
export interface DataReact {
  kindReact: `${EKindReact}`;
  photo?: { id?: number | string; url?: string };
  /** The bio, or an answer. */
  content?: string | ReactedAnswer;
}

export interface SendInvitationParams {
  profile: Utilisateur;
  dataReact?: DataReact;
  /** Where the profile was opened from, for the server. */
  source?: string;
  /** "search" while browsing. */
  fromScreen?: string;
  visitProfileRemain?: number;
  /** Moves on to the next profile. */
  onNext?: () => void;
  showFirstInvitation?: (name: string) => void;
  refetchProfile?: () => void;
  onNavigatePayScreen?: (why: PaywallParams) => void;
  onDismissed?: () => void;
}

export interface NonPremiumReactParams {
  profile: Pick<Utilisateur, 'uuid'>;
  /** Seconds until the like unlocks. */
  remainingTime: number;
  onNavigatePayScreen?: () => void;
}
