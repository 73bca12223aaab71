import type { ReactionInvitation } from '@dmrdev/valtry';
import { normalize } from '@/app/helpers/text';

import type { DataReact, SendInvitationParams } from '../params';

export type LikeType = ReactionInvitation['likeType'];

// The short names only where no letter touches them: "religion" and "installée" hold them, too.
const CONTACT_DETAILS =
  /\d{8}|@|snapchat|instagram|facebook|👻|(^|\P{L})(ig|fb|snap|insta)(\P{L}|$)/u;

export interface Attempt extends Pick<SendInvitationParams, 'fromScreen' | 'visitProfileRemain'> {
  likeType: LikeType;
  message: string;
  isMan: boolean;
  isPremium: boolean;
  /** Where a number isn't known, the server decides. */
  invitationsLeft?: number;
  superInvitationsLeft?: number;
  /** The words go into a chat. */
  isChat?: boolean;
}

type Obstacle = 'noMessage' | 'noSuperInvitation' | 'noPass' | 'contactDetails';

/** The first reason why an invitation can't go out as it is. */
export function findObstacle(attempt: Attempt): Obstacle | undefined {
  const { likeType, message, isMan, isPremium, fromScreen, visitProfileRemain = 0 } = attempt;
  if (likeType === 'super') {
    if (!message) return 'noMessage';
    if ((attempt.superInvitationsLeft ?? 1) < 1) return 'noSuperInvitation';
  } else if (isMan && !isPremium) {
    const isOutOfVisits = fromScreen === 'search' && visitProfileRemain < 0;
    const isUnwritable = Boolean(attempt.isChat && message);
    if (isUnwritable || (attempt.invitationsLeft ?? 1) < 1 || isOutOfVisits) return 'noPass';
  }
  return !isPremium && CONTACT_DETAILS.test(normalize(message)) ? 'contactDetails' : undefined;
}

export function getSectionId({ kindReact, photo, content }: Partial<DataReact> = {}) {
  if (kindReact === 'photo') return photo?.id;
  return kindReact === 'content' && typeof content === 'object' ? content.question_id : undefined;
}
