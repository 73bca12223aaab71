import { ENDPOINTS } from '../core/endpoints';
import {
  fold,
  foldMessages,
  foldRetriable,
  rejectLostSession,
  send,
  withoutEmpty,
  type Failure,
} from '../core/factory';
import type { ApiResponse } from '../core/http';
import type { Id } from '../core/state/ids';
import { readStoredLists } from '../places/stored-lists';
import { buildInvitationList, type ContactRequest } from './records';
import type { ProfileReaction } from './send-actions';

export const requestContact = (id_to: Id, message?: string, source?: string) =>
  send(ENDPOINTS.CONTACT.CLASSIC_REQUEST, {
    about: id_to,
    form: { id_to, ...withoutEmpty({ message, source }) },
  }).catch(fold);

/** Reacts to a profile or to one of its answers. */
export const sendProfileReaction = ({
  uuid,
  reactionType,
  answerId,
  source,
  message,
}: ProfileReaction) =>
  send(ENDPOINTS.PROFIL.REACTION.SEND_REACTION, {
    path: { uuid, type: reactionType },
    form: withoutEmpty({ answer_id: answerId, source, message }),
  }).catch(foldMessages);

export const sendSuperInvitation = (message: string, id_to: Id, source?: string) =>
  send(ENDPOINTS.CONTACT.SEND_SUPER_INVITATION, {
    about: id_to,
    form: { message, id_to, ...withoutEmpty({ source }) },
  }).catch(fold);

export interface InvitationListQuery {
  start?: number;
  filter?: string;
  sort?: string;
  /** The first page of the invitations that the member refused. */
  refused?: boolean;
  location?: { latitude?: number; longitude?: number; unit?: string };
}

const { REQUESTS_QUERY_SIZE, REFUSED_QUERY_SIZE, REFUSED_QUERY_STATUS } = ENDPOINTS.DESTIN;

export async function getContactRequests({
  start = 0,
  filter = '',
  sort = '',
  refused,
  location,
}: InvitationListQuery = {}): Promise<ContactRequest[] | Failure> {
  const lists = await readStoredLists();
  const page = refused
    ? { start: 0, size: REFUSED_QUERY_SIZE, status: REFUSED_QUERY_STATUS }
    : { start, size: REQUESTS_QUERY_SIZE, filter, sort };
  return send(ENDPOINTS.DESTIN.REQUESTS_MAN, {
    query: { ...page, timeStamp: Date.now(), location },
  })
    .then(({ CONTENT }) => buildInvitationList(CONTENT?.REQUESTS ?? [], lists))
    .catch(rejectLostSession);
}

/** The next invitation waits for it, and whether the two may write tells what became of this one. */
const ANSWER_TIMEOUT_MS = 15_000;

/** Accepts (1) or refuses (2) an invitation; the answer tells the new conversation's `threadId`. */
export const updateContactRequest = (
  id: Id,
  status: 1 | 2,
  signal?: AbortSignal,
): Promise<ApiResponse | Failure> =>
  send(ENDPOINTS.CONTACT.ACCEPT_REQUEST, {
    path: { id, status },
    timeout: ANSWER_TIMEOUT_MS,
    signal,
  })
    .then(({ CONTENT }) => CONTENT)
    .catch(foldRetriable);

interface ReactionInvitation {
  toUserId: Id;
  kindReact: Id;
  typeReact: Id;
  body: object;
}

/** Invites a member with a reaction to a part of the profile. */
export const sendInvitation = ({ toUserId, kindReact, typeReact, body }: ReactionInvitation) =>
  send(ENDPOINTS.REACT_PROFILE.POST_SEND_INVITATION, {
    path: { toUserId, kindReact, typeReact },
    json: body,
  });
