/*
 * Decides what opens when the subscription modal is asked for, and ties the payment actions to
 * their workers. A request ends either in the plan comparison or in the success action, which
 * carries its params on. The comparison's own action is heard here too, and has the offers fetched
 * if the store holds none.
 */
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';

import { everyAction, latestAction } from '../core/listeners';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import { changePayment, confirmPayment, startPayment } from './payment-worker';

type ModalAction = ReturnType<typeof actions.showSubscriptionModal>;

/** Where there are elite offers, the comparison of the plans opens first. */
function* openSubscription({ params }: ModalAction): SagaIterator {
  const state: ApplicationState = yield select();
  const { offers, subscriptionModal, subscriptionComparisonModal } = state;
  const isOpen = subscriptionModal.open || subscriptionComparisonModal.open;
  // The comparison is put without params, so a request with a `dataPayload` goes on to the modal,
  // which gets the payload. With two elite offers and both modals closed the comparison opens;
  // with either of them open it does not.
  if (offers.eliteOffers.length && !isOpen && !params.dataPayload) {
    yield put(actions.showSubscriptionComparison());
    return;
  }
  yield put(actions.showSubscriptionModalSuccess(params));
  if (!offers.offers.length && subscriptionModal.open) yield put(actions.getOffers(params));
}

function* loadMissingOffers({ params }: ModalAction): SagaIterator {
  const { offers }: ApplicationState = yield select();
  if (!offers.offers.length) yield put(actions.getOffers(params));
}

export function* subscriptionModalSaga(): SagaIterator {
  yield everyAction(actions.showSubscriptionModal.type, openSubscription);
  yield everyAction(actions.showSubscriptionComparison.type, loadMissingOffers);
}

export function* paymentIntentSaga(): SagaIterator {
  yield latestAction(actions.createPaymentIntent.type, startPayment);
  yield latestAction(actions.createPaymentIntentProduction.type, startPayment);
  yield latestAction(actions.updatePaymentIntent.type, changePayment);
  yield latestAction(actions.updatePaymentIntentProduction.type, changePayment);
  yield latestAction(actions.confirmPayment.type, confirmPayment);
}
