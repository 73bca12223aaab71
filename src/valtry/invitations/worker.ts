import type { SagaIterator } from 'redux-saga';
import { call, fork, put, select, take } from 'redux-saga/effects';

import { briefly } from '../core/briefly';
import { fold, type Failure } from '../core/factory';
import { INVALID_RESPONSE, type ApiResponse } from '../core/http';
import { latestAction, orderedAction } from '../core/listeners';
import { sendOrFind } from '../core/lost-answers';
import { refusal, serverWorker } from '../core/server-worker';
import { sameId } from '../core/state/ids';
import type { WorkerStep } from '../core/state/worker-step';
import { displayError } from '../core/toast-actions';
import { toNumber } from '../helpers/received';
import { localNow } from '../helpers/time';
import { getCanSendMessage } from '../messages/requests';
import { addLaterThreadIntoStore, renewThreads } from '../messages/thread-actions';
import { statisticResults, updateStatistic } from '../notifications/statistic-actions';
import { connectToRealTime, disconnectToRealTime } from '../session/actions';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import { ContactRequest, InvitationState } from './contact-request';
import { meetNewcomers, renewLists } from './catch-up';
import { getContactRequests, updateContactRequest } from './requests';
import { selectHasNewcomers, selectReceivedInvitations } from './selectors';

const loadRefused = serverWorker('getContactRequestsRefused', {
  event: 'refusedContactRequests',
  attempt: actions.getContactRequestsRefusedAttempt,
  ask: ({ start }: ReturnType<typeof actions.getContactRequestsRefused>) =>
    getContactRequests({ start, refused: true }),
  success: actions.getContactRequestsRefusedSuccess,
  failure: actions.getContactRequestsRefusedError,
  trouble: 'Has error while get contact requests!',
});

/** She takes him for unanswered, but has refused him on another device. */
function* wasRefusedElsewhere({ id }: ContactRequest): SagaIterator<boolean> {
  const isThis = (one: ContactRequest) => sameId(one.id, id);
  const state: ApplicationState = yield select();
  if (!selectReceivedInvitations(state)?.some(isThis)) return false;
  const refused: ContactRequest[] | Failure = yield call(() =>
    briefly(() => getContactRequests({ refused: true })).catch(fold),
  );
  return Array.isArray(refused) && refused.some(isThis);
}

const answer = serverWorker('updateContactRequest', {
  event: 'updateContactRequests',
  attempt: (isFetching, { item }) => actions.updateContactRequestAttempt(isFetching, item),
  *ask({ item, status }: ReturnType<typeof actions.updateContactRequest>): WorkerStep<ApiResponse> {
    const isAccepting = status === InvitationState.Accepted;
    // A refusal can be taken back, but not unknowingly.
    if (isAccepting && (yield call(wasRefusedElsewhere, item))) {
      yield put(actions.renewInvitations());
      return refusal('invitation_already_declined');
    }
    const send = (signal?: AbortSignal) =>
      updateContactRequest(item.id as number, status as 1 | 2, signal);
    // To refuse twice changes nothing, and brings the answer that got lost.
    const reply: ApiResponse = yield isAccepting
      ? call(send)
      : call(sendOrFind, `refusal ${item.id}`, () => send(), { findDone: send });
    if (reply?.errors ? !isAccepting : reply?.isSet) return reply;
    // The answer got lost, or another device was quicker: whether the two may write tells.
    const uuid = item.from?.uuid ?? 0;
    const rights: ApiResponse = yield call(() =>
      briefly(() => getCanSendMessage(uuid)).catch(fold),
    );
    if (rights.xmpp?.can) return { isSet: true, isTooLate: !isAccepting };
    // He may have taken it back: then it leaves the list.
    yield put(actions.renewInvitations());
    if (!isAccepting) return reply;
    const told = reply?.errors?.[0]?.message;
    return refusal(told && told !== INVALID_RESPONSE ? told : 'invitation_answer_lost');
  },
  *success({ threadId, isSet, isTooLate }, { item, status }): WorkerStep {
    if (isTooLate) {
      yield put(actions.updateContactRequestSuccess(item, InvitationState.Accepted));
      yield put(displayError('invitation_already_accepted'));
      yield put(renewThreads());
      return;
    }
    if (status !== InvitationState.Accepted) {
      yield put(actions.updateContactRequestSuccess(item, status));
      // Another device may have accepted it: only the server knows what was declined.
      if (!isSet) yield put(actions.getContactRequestsRefused(0));
      return;
    }
    yield put(updateStatistic('message', true, threadId));
    const accepted = threadId ? new ContactRequest({ ...item, threadId }) : item;
    yield put(actions.updateContactRequestSuccess(accepted, status));
    if (!threadId) {
      yield put(renewThreads());
      return;
    }
    // Whatever he wrote when he asked, the conversation begins now.
    const begun = { dateUpdated: localNow(), threadIsRead: !item.message };
    yield put(addLaterThreadIntoStore({ ...accepted, ...begun }));
  },
  failure: actions.updateContactRequestError,
  trouble: 'Has error while update contact request!',
  toasts: 'errors',
});

/** The chat server doesn't tell again what came while it was out of reach. */
function* catchUp(): SagaIterator {
  while (true) {
    yield take(disconnectToRealTime.type);
    yield take(connectToRealTime.type);
    yield put(actions.renewHighlightedInvitations());
  }
}

/** The server takes for seen whom it has listed. */
function* see(): SagaIterator {
  yield put(updateStatistic('contactRequest'));
  const { receivedInvitations }: ApplicationState = yield select();
  // In another order such a look would move all the others under her thumb.
  yield put(receivedInvitations.sort ? actions.meetNewcomers() : actions.renewInvitations());
}

/** The server counts nobody any more: they may have been answered on another device. */
function* followCount(): SagaIterator {
  let asked: unknown;
  while (true) {
    yield take(statisticResults.success.type);
    const state: ApplicationState = yield select();
    const { news } = state.receivedInvitations;
    const isCounted = toNumber(state.statistic.statistic.contactRequest) > 0;
    // A quiet look is counted, too: who is still there after one stays new.
    if (isCounted || news === asked || !selectHasNewcomers(state)) continue;
    asked = news;
    yield put(actions.renewInvitations());
  }
}

export function* contactRequestSaga(): SagaIterator {
  yield fork(catchUp);
  yield fork(followCount);
  yield latestAction(actions.seeInvitations.type, see);
  yield latestAction(actions.getContactRequestsRefused.type, loadRefused);
  yield latestAction(actions.renewInvitations.type, renewLists);
  yield latestAction([actions.renewInvitations.type, actions.meetNewcomers.type], meetNewcomers);
  // Screens see how one answer ends before the next begins: the slice holds a single one.
  yield orderedAction(actions.updateContactRequest.type, answer);
}
