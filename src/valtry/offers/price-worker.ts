/*
 * Loads the offers and the catalogue of products, and puts priced versions of them in the state.
 * Offers are priced anew when they arrive, when their request fails or when the viewed plan
 * changes; products are priced as soon as their catalogue is received. `priceSaga` ties these
 * steps to the actions that set them off.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { ClientConfiguration } from '../core/config';
import { everyAction, latestAction } from '../core/listeners';
import { resultType } from '../core/request-actions';
import { refusal, serverWorker } from '../core/server-worker';
import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import { MAN } from '../helpers/sides';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import { priceOffer, priceProducts } from './pricing';
import * as requests from './requests';

function* loadMissingOffers(): SagaIterator {
  const { offers }: ApplicationState = yield select();
  // Nothing is sent while a request is under way or standard offers are there already. A list that
  // was loaded but came back empty counts as missing and is asked for again.
  if (offers.offers.length || offers.isFetching) return;
  const { deviceOS } = ClientConfiguration.getInstance().getConfigs();
  yield put(actions.getOffers({ deviceOS }));
}

/** A man chooses among the offers of the plan that he looks at. */
function* listOffers(): SagaIterator {
  const isMan = Number(yield call(readStored, 'entity')) === MAN;
  const { offers, eliteOffers, isEliteForMan } = ((yield select()) as ApplicationState).offers;
  // A man on the elite plan gets the standard offers if there are no elite ones, rather than an
  // empty list.
  const listed = isMan && isEliteForMan && eliteOffers.length ? eliteOffers : offers;
  // An offer may discount one from the other list, so its base is looked for in both and not only
  // in the one shown.
  const all = [...offers, ...eliteOffers];
  yield put(actions.getIapSubscriptionSuccess(listed.map((offer) => priceOffer(offer, all))));
}

const loadCatalogue = serverWorker('getAllProductions', {
  event: 'allProductions',
  attempt: actions.getAllProductionsAttempt,
  async ask({ params }: ReturnType<typeof actions.getAllProductions>) {
    const reply = await requests.getAllProductions(params);
    // A reply with neither products nor errors becomes a refusal, so that `success` isn't given a
    // catalogue that is missing.
    return reply?.products || reply?.errors ? reply : refusal('error_try_again');
  },
  *success({ products }): WorkerStep {
    // Prices go first, so that whoever reacts to the end of the catalogue's request finds the
    // priced products already reported.
    yield put(actions.getIapProductSuccess(priceProducts(products)));
    yield put(actions.getAllProductionsSuccess(products));
  },
  failure: actions.getAllProductionsFail,
  trouble: 'Get All Productions error',
});

/** Loads what is on sale, and gives it its prices. */
export function* priceSaga(): SagaIterator {
  const { success, fail, choosePlan } = actions.offerResults;
  yield everyAction(actions.getMissingOffers.type, loadMissingOffers);
  yield everyAction(resultType('canExpressPay', 'SUCCESS'), loadMissingOffers);
  // A failure lists the offers too, because it turns `isEliteForMan` off while the earlier offers
  // stay in the state. The `error` result leaves the plan alone and starts no listing.
  yield latestAction([success.type, fail.type, choosePlan.type], listOffers);
  yield latestAction(actions.getAllProductions.type, loadCatalogue);
}
