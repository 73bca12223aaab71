/*
 * Runs the server calls behind a member's payment: it creates an intent, changes it and confirms
 * it, and reports each step through the payment actions. `startPayment` and `changePayment` pick a
 * prepared worker by `isProduct`, whose `ask` adds the store country and, on creation, the
 * alternative billing token. When a subscription's start is refused, the member's current
 * subscription is looked up before the refusal is reported. After a confirmed payment, or when the
 * pass turns out to be held already, the session's token is renewed.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { getMySubscription } from '../account/subscription-actions';
import { globalFireEvent } from '../core/events';
import { INVALID_RESPONSE, type ApiResponse } from '../core/http';
import { onOutcome, TRY_AGAIN } from '../core/outcome';
import { refusal, serverWorker } from '../core/server-worker';
import type { ApplicationState } from '../vindara/root-reducer';
import type { WorkerStep } from '../core/state/worker-step';
import { sameId } from '../core/state/ids';
import { renewToken } from '../session/actions';
import { readStored } from '../core/stored-session';
import { tellFailure } from '../core/tell-failure';
import { displaySuccess } from '../core/toast-actions';
import { getMyProfile } from '../me/actions';
import * as actions from './actions';
import * as requests from './requests';

type StartAction = ReturnType<typeof actions.createPaymentIntent>;
type ChangeAction = ReturnType<typeof actions.updatePaymentIntent>;

/** The country of the member's account with the app store. */
const readCountry = async () => (await readStored('countryCodeGoogleAccount')) ?? undefined;

/**
 * Takes the token and the country as they are at this moment, not as they were when the screen
 * opened. Both may be undefined; the request then sends the country as an empty text.
 */
function* askForIntent({ params }: StartAction): WorkerStep<ApiResponse> {
  const { externalTransactionToken }: ApplicationState['stripePaymentAlternativeBilling'] =
    yield select((state: ApplicationState) => state.stripePaymentAlternativeBilling);
  const store_country: string | undefined = yield call(readCountry);
  return yield call(requests.createPaymentIntent, {
    ...params,
    store_country,
    externalTransactionToken,
  });
}

/**
 * Both the message of the refusal and the mark by which `startPayment` recognises it, so the two
 * places must share this constant.
 */
const HAS_PASS = 'active_abon_already_exist';

/** The pass that the member holds is refused, too: another tab may have bought it. */
function* askForPass(action: StartAction): WorkerStep<ApiResponse> {
  const reply: ApiResponse = yield* askForIntent(action);
  // A reply without errors needs no check, and one whose first error is INVALID_RESPONSE is passed
  // on as it is. The subscription is looked up only after other refusals.
  if (!reply.errors || reply.errors[0]?.message === INVALID_RESPONSE) return reply;
  const question = getMySubscription(true);
  // The listener is registered before the question is put, so that even an outcome that comes at
  // once finds it.
  const answer = new Promise((resolve) => onOutcome(question, resolve));
  yield put(question);
  yield answer;
  // Read only after the answer, so that the state can hold what the question brought. If the
  // subscription's id and the pass are both 12, the refusal becomes HAS_PASS; otherwise the
  // server's own reply goes on.
  const { subscription }: ApplicationState = yield select();
  return sameId(subscription.data?.id, action.params.pass) ? refusal(HAS_PASS) : reply;
}

/**
 * A change sends the country anew but not the billing token, which goes with the creation only.
 */
const askForChange = async ({ params }: ChangeAction) =>
  requests.updatePaymentIntent({ ...params, store_country: await readCountry() });

/**
 * `start` takes only `trouble` from here, without `toasts`: its failures are told by
 * `startPayment`.
 */
const shared = { trouble: 'Error', toasts: 'errors' } as const;

/**
 * Only the subscription goes through `askForPass`; a product's errors reach `startPayment` without
 * that extra look at the current subscription.
 */
const start = {
  subscription: serverWorker('createPaymentIntent', {
    trouble: shared.trouble,
    event: 'stripePayment',
    attempt: actions.createPaymentIntentAttempt,
    ask: askForPass,
    success: actions.createPaymentIntentSuccess,
    failure: actions.createPaymentIntentError,
  }),
  product: serverWorker('createPaymentIntent', {
    trouble: shared.trouble,
    event: 'stripePayment',
    attempt: actions.createPaymentIntentProductionAttempt,
    ask: askForIntent,
    success: actions.createPaymentIntentProductionSuccess,
    failure: actions.createPaymentIntentProductionError,
  }),
};

const change = {
  subscription: serverWorker('updatePaymentIntent', {
    ...shared,
    event: 'stripePayment',
    attempt: actions.updatePaymentIntentAttempt,
    ask: askForChange,
    success: actions.updatePaymentIntentSuccess,
    failure: actions.updatePaymentIntentError,
  }),
  product: serverWorker('updatePaymentIntent', {
    ...shared,
    event: 'stripePaymentProduction',
    attempt: actions.updatePaymentIntentProductionAttempt,
    ask: askForChange,
    success: actions.updatePaymentIntentProductionSuccess,
    failure: actions.updatePaymentIntentProductionError,
  }),
};

/**
 * `isProduct` is optional, and a missing one counts as a subscription.
 */
const subjectOf = ({ params }: StartAction | ChangeAction) =>
  params.isProduct ? 'product' : 'subscription';

/** Without an intent the card screen has nothing to show, and closes: never without a word. */
export function* startPayment(action: StartAction): SagaIterator {
  // The reply may be undefined, which counts as a failure: the reason then falls back to
  // TRY_AGAIN, as it does for an empty message.
  const reply: ApiResponse | undefined = yield* start[subjectOf(action)](action);
  if (reply && !reply.errors) return;
  const reason = reply?.errors?.[0]?.message || TRY_AGAIN;
  // The member has what was asked for, so this is shown as a success, and the token and the
  // profile are loaded anew to catch up with it.
  if (reason === HAS_PASS) {
    const { sharedInfo }: ApplicationState = yield select();
    yield put(displaySuccess(HAS_PASS));
    yield put(renewToken());
    yield put(getMyProfile(Number(sharedInfo.uuid)));
  } else yield call(tellFailure, reason);
  // Reached for a pass already held as well as for other failures, but not after a success, which
  // has returned above.
  globalFireEvent(reply, 'createPaymentIntent', true);
}

/**
 * Hands back the chosen worker's iterator, and adds no message of its own after a failure, unlike
 * `startPayment`.
 */
export const changePayment = (action: ChangeAction): SagaIterator =>
  change[subjectOf(action)](action);

export const confirmPayment = serverWorker('confirmPaymentMethod', {
  ...shared,
  event: 'confirmPaymentStripe',
  attempt: actions.confirmPaymentAttempt,
  ask: ({ referer, payment_intent_id, isProduction }: ReturnType<typeof actions.confirmPayment>) =>
    requests.confirmPayment(referer, payment_intent_id, isProduction),
  *success(reply): WorkerStep {
    // The success goes first, so that the reply is reported before the token's renewal begins.
    yield put(actions.confirmPaymentSuccess(reply));
    // The member's roles have changed.
    yield put(renewToken());
  },
  failure: actions.confirmPaymentError,
});
