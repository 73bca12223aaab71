import { put } from 'redux-saga/effects';

import type { ApiResponse } from '../core/http';
import { getData, setReduxData } from '../core/request-actions';
import { actionsOf, failed, fetching } from '../core/state/action';
import type { WorkerStep } from '../core/state/worker-step';
import { MessageButtonAction, type Utilisateur } from '../members/records';
import { getProfil } from '../members/requests';
import { renewThreads } from '../messages/thread-actions';
import { ProfilActionsTypes } from '../members/types';

const action = actionsOf(ProfilActionsTypes);

/** What the server confirms of an invitation, with the invited member. */
export interface Invited {
  uuid: number | string;
  contactRequestId?: number | string;
  requestedContact?: string;
  threadId?: number | string;
  message?: string;
  messageTime?: string;
}

export const requestContact = action(
  'REQUEST_CONTACT',
  (uuid: number | string, message?: string, source?: string) => ({ uuid, message, source }),
);
export const requestContactAttempt = action('REQUEST_CONTACT_ATTEMPT', fetching);
export const requestContactSuccess = action('REQUEST_CONTACT_SUCCESS', (data: Invited) => ({
  data,
}));
export const requestContactError = action('REQUEST_CONTACT_FAIL', failed);
export const clearRequestContact = action('CLEAR_REQUEST_CONTACT');

export interface ProfileReaction {
  uuid: number | string;
  reactionType: string;
  answerId?: number | string;
  source?: string;
  message?: string;
}

export const sendProfileReaction = action('SEND_PROFILE_REACTION', (params: ProfileReaction) => ({
  params,
}));
export const sendProfileReactionAttempt = action('SEND_PROFILE_REACTION_ATTEMPT');
export const sendProfileReactionSuccess = action(
  'SEND_PROFILE_REACTION_SUCCESS',
  (data: ApiResponse) => ({ data }),
);
export const sendProfileReactionFail = action('SEND_PROFILE_REACTION_FAIL', failed);

export interface Like {
  user: Utilisateur;
  source?: string;
  message?: string;
  isNotReply?: boolean;
}

export const likeProfile = action('LIKE_PROFILE', (params: Like) => ({ params }));
export const likeProfileAttempt = action('LIKE_PROFILE_ATTEMPT');
export const likeProfileSuccess = action(
  'LIKE_PROFILE_SUCCESS',
  (data: ApiResponse, uuid: number | string) => ({ data, uuid }),
);
export const likeProfileError = action('LIKE_PROFILE_FAIL', failed);
export const clearLikeProfile = action('CLEAR_LIKE_PROFILE');

export interface SuperInvitation {
  profile: Utilisateur;
  message: string;
  source?: string;
  isNotReply?: boolean;
}

export const sendSuperInvitation = action('SEND_SUPER_INVITATION', (params: SuperInvitation) => ({
  params,
}));
export const sendSuperInvitationAttempt = action('SEND_SUPER_INVITATION_ATTEMPT');
export const sendSuperInvitationSuccess = action(
  'SEND_SUPER_INVITATION_SUCCESS',
  (data: Invited) => ({ data }),
);
export const sendSuperInvitationFail = action('SEND_SUPER_INVITATION_FAIL', failed);

/** Adds the invitation that a reply confirms to those sent, and the conversation that it began. */
export const updateDataSentInvitationLocal = action(
  'UPDATE_DATA_SENT_INVITATION_LOCAL',
  (data: ApiResponse) => ({ data }),
);

export interface ReactionInvitation {
  likeType: 'like' | 'super';
  sectionKind: 'summary' | 'content' | 'photo' | '';
  toId: number | string;
  sectionId?: number | string;
  message?: string;
  source?: string;
}

const { Sent, Connected } = MessageButtonAction;
const readStanding = (profile?: Utilisateur) =>
  `${profile?.myMessageButton?.action} ${profile?.contactRequest?.id}`;

/** The reply to an invitation that nobody answered, if the two stand otherwise than before it. */
async function findInvitation(invitation: ReactionInvitation, before: string) {
  const profile = (await getProfil({ uuid: invitation.toId })) ?? undefined;
  const isInvited = [Sent, Connected].some((action) => action === profile?.myMessageButton?.action);
  return isInvited && readStanding(profile) !== before ? { found: invitation } : undefined;
}

/**
 * An invitation that answers a part of the other's profile. Its sender tells how it went; `found` in
 * the reply is the one that arrived where an earlier answer got lost. `to` is the member as known.
 */
export const sendReactionInvitation = (invitation: ReactionInvitation, to?: Utilisateur) => {
  const before = readStanding(to);
  const { likeType, sectionKind, toId, sectionId, message, source } = invitation;
  return getData('sendReactionInvitation', {
    about: toId,
    uriVariables: { like_type: likeType, section_kind: sectionKind },
    payload: {
      id_to: toId,
      ...(sectionId && { section_id: sectionId }),
      ...(message && { message }),
      ...(source && { source }),
    },
    dontShowSucess: true,
    dontShowError: true,
    countsAgain: true,
    findDone: () => findInvitation(invitation, before),
    *onSuccessHook(reply): WorkerStep {
      if (reply.CONTENT?.USER) yield put(updateDataSentInvitationLocal(reply));
      // The lost answer would have named the conversation that a woman's invitation begins.
      if (reply.found) yield put(renewThreads());
      yield put(setReduxData('sendReactionInvitation', { data: reply }));
    },
  });
};
