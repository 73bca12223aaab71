/*
 * Sends invitations to the server and carries what a confirmed one changes into the store. Each
 * worker's `ask` makes the request; its `success` first runs `listAsSent`, which puts the new
 * invitation into the sent list, and then puts its own success action. A like and a super
 * invitation also take the person out of the refused requests and, through `openConversation`, may
 * start a thread. `takeInReaction` does the same follow-up for a reply that an action brings
 * along. `invitingSaga` ties the workers to their actions.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { ENDPOINTS } from '../core/endpoints';
import { sendCatchError } from '../core/error-actions';
import type { ApiResponse } from '../core/http';
import { everyAction } from '../core/listeners';
import { noteChange } from '../core/request-order';
import { refusal, serverWorker } from '../core/server-worker';
import type { WorkerStep } from '../core/state/worker-step';
import { WOMAN } from '../helpers/sides';
import { convertTimeLocale, localNow } from '../helpers/time';
import { reloadMyProfile } from '../me/reload';
import type { Utilisateur } from '../members/records';
import { addLaterThreadIntoStore } from '../messages/thread-actions';
import type { StoredLists } from '../places/records';
import { readStoredLists } from '../places/stored-lists';
import type { ApplicationState } from '../vindara/root-reducer';
import { removeRefusedContactRequest } from './actions';
import { removeReceivedInvitation, sentResults } from './list-actions';
import { buildContactRequestFromJson, type ContactRequest } from './records';
import { requestContact, sendProfileReaction, sendSuperInvitation } from './requests';
import * as actions from './send-actions';

/**
 * Returned by `ask` in place of a reply when the profile has no uuid, so that no request goes out
 * for it.
 */
const NOBODY = refusal('error_invalid_resources_received');

/** Puts the invitation that a reply confirms before those sent earlier, and returns it. */
function* listAsSent({ success, CONTENT }: ApiResponse): SagaIterator<ContactRequest | undefined> {
  // The cast gives `success` a shape that `ApiResponse` doesn't promise; with the optional
  // chaining, a reply without `success` or `data` simply yields no id.
  const id = (success as { data?: actions.Invited } | undefined)?.data?.contactRequestId;
  // Without an id there is nothing to list, and the caller gets undefined.
  if (!id) return;
  // Whatever fails in here is reported instead of thrown, so the callers still go on to their
  // success actions.
  try {
    const lists: StoredLists = yield call(readStoredLists);
    // `id` stands last to win over an id that `CONTENT` may hold.
    const invitation = buildContactRequestFromJson({ ...CONTENT, id }, lists);
    // `newfeed` makes the slice put the invitation on top of those held instead of taking `data`
    // for a loaded page.
    yield put(sentResults.success({ data: [invitation], newfeed: true }));
    // A heart for somebody who has asked is a yes, though it goes to another address.
    noteChange(ENDPOINTS.DESTIN.REQUESTS_MAN.url);
    // `from` is the person invited, though the invitation was sent to them; `takeInReaction`
    // relies on that, too.
    if (invitation.from?.uuid) yield put(removeReceivedInvitation(invitation.from.uuid));
    return invitation;
  } catch (error) {
    // It was sent all the same; the next loading of the list brings it.
    yield put(sendCatchError(error, 'listing an invitation'));
  }
}

/**
 * The uuid asked for stands last and so wins: data `{ threadId: 5, uuid: 7 }` with uuid 9 gives `{
 * threadId: 5, uuid: 9 }`. Without data only the uuid is left.
 */
const outcomeOf = (reply: ApiResponse, uuid: number | string): actions.Invited => ({
  ...(reply.success as { data?: object } | undefined)?.data,
  uuid,
});

/** Whom a woman invites is a partner at once; the conversation needn't wait for the server's list. */
function* openConversation(
  from: Utilisateur,
  { requestedContact, threadId, message, messageTime }: actions.Invited,
  isNotReply = false,
): SagaIterator {
  const { entity }: ApplicationState['sharedInfo'] = yield select(
    (state: ApplicationState) => state.sharedInfo,
  );
  // All three must hold: accepted at once, the member a woman, and a thread id that makes a number
  // other than 0. '12' passes and is stored as 12; a missing id becomes NaN and stops here.
  if (requestedContact !== 'accepted' || entity !== WOMAN || !Number(threadId)) return;
  const date = messageTime ? convertTimeLocale(messageTime) : localNow();
  // The two flags are opposites: by default the thread starts as read, and with `isNotReply` as
  // unread.
  yield put(
    addLaterThreadIntoStore({
      from,
      threadId: Number(threadId),
      message,
      dateCreated: date,
      dateUpdated: date,
      threadIsRead: !isNotReply,
      isNotReply,
    }),
  );
}

/** What a heart on a part of a profile changes, as a like of the whole profile does. */
function* takeInReaction({
  data: reply,
}: ReturnType<typeof actions.updateDataSentInvitationLocal>): SagaIterator {
  const invitation: ContactRequest | undefined = yield call(listAsSent, reply);
  const invited = invitation?.from;
  // Also ends here when the reply had no id or the listing failed; then the refused request stays
  // and no thread is opened.
  if (!invited?.uuid) return;
  yield put(removeRefusedContactRequest(invited.uuid));
  yield call(openConversation, invited, outcomeOf(reply, invited.uuid));
}

const invite = serverWorker('requestContact', {
  event: 'requestedContact',
  attempt: actions.requestContactAttempt,
  ask: ({ uuid, message, source }: ReturnType<typeof actions.requestContact>) =>
    requestContact(uuid, message, source),
  *success(reply, { uuid }): WorkerStep {
    yield call(listAsSent, reply);
    yield put(actions.requestContactSuccess(outcomeOf(reply, uuid)));
  },
  failure: actions.requestContactError,
  trouble: 'Error occured while request contact',
  toasts: 'errors',
});

/**
 * The success action gets the whole reply, not an outcome with a uuid as in the other three
 * workers.
 */
const react = serverWorker('sendProfileReaction', {
  event: 'sendProfileReaction',
  attempt: actions.sendProfileReactionAttempt,
  ask: ({ params }: ReturnType<typeof actions.sendProfileReaction>) => sendProfileReaction(params),
  *success(reply): WorkerStep {
    yield call(listAsSent, reply);
    yield put(actions.sendProfileReactionSuccess(reply));
  },
  failure: actions.sendProfileReactionFail,
  trouble: 'Error occured while sending profile reaction',
  toasts: 'all',
});

const like = serverWorker('likeProfile', {
  event: 'likeProfile',
  attempt: actions.likeProfileAttempt,
  async ask({ params: { user, source, message } }: ReturnType<typeof actions.likeProfile>) {
    if (!user?.uuid) return NOBODY;
    return sendProfileReaction({ uuid: user.uuid, source, message, reactionType: 'like' });
  },
  *success(reply, { params: { user, isNotReply } }): WorkerStep {
    // The cast leans on `ask`, which turns away a user without a uuid before anything is sent.
    const uuid = user.uuid as number;
    yield call(listAsSent, reply);
    yield put(actions.likeProfileSuccess(reply, uuid));
    yield put(removeRefusedContactRequest(uuid));
    // Fields of `CONTENT.DATA` win over those of `success.data`. Only `openConversation` sees this
    // mixture; the success action above got the reply as it came.
    const outcome = { ...outcomeOf(reply, uuid), ...reply.CONTENT?.DATA };
    yield call(openConversation, user, outcome, isNotReply);
  },
  failure: actions.likeProfileError,
  trouble: 'Error occured while like profile',
  toasts: 'errors',
});

const inviteWithMessage = serverWorker('sendSuperInvitation', {
  event: 'sendSuperInvitation',
  attempt: actions.sendSuperInvitationAttempt,
  async ask({
    params: { profile, message, source },
  }: ReturnType<typeof actions.sendSuperInvitation>) {
    if (!profile?.uuid) return NOBODY;
    const reply = await sendSuperInvitation(message, profile.uuid, source);
    // A reply without `success` gets an `errors` list in any case, if need be an empty one.
    return reply.success ? reply : { ...reply, errors: reply.errors ?? [] };
  },
  *success(reply, { params: { profile, isNotReply } }): WorkerStep {
    const uuid = profile.uuid as number;
    yield call(listAsSent, reply);
    // One super invitation less is left.
    yield call(reloadMyProfile);
    const outcome = outcomeOf(reply, uuid);
    // `call` waits for the reload to return, so this action comes after it.
    yield put(actions.sendSuperInvitationSuccess(outcome));
    yield put(removeRefusedContactRequest(uuid));
    yield call(openConversation, profile, outcome, isNotReply);
  },
  failure: actions.sendSuperInvitationFail,
  trouble: 'Error occured while send super invitation',
  toasts: 'errors',
});

export function* invitingSaga(): SagaIterator {
  yield everyAction(actions.requestContact.type, invite);
  yield everyAction(actions.sendProfileReaction.type, react);
  yield everyAction(actions.likeProfile.type, like);
  yield everyAction(actions.sendSuperInvitation.type, inviteWithMessage);
  // This listener sends no invitation itself: its action already holds the reply.
  yield everyAction(actions.updateDataSentInvitationLocal.type, takeInReaction);
}
