import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { offerResults as results, type OfferList } from './offer-actions';

interface OffersState extends OfferList {
  isFetching: boolean;
  data: null;
  error: string;
  /** The plan that a man looks at: elite, or the standard one. */
  isEliteForMan: boolean;
}

export const initialOfferListState: OffersState = {
  data: null,
  isFetching: false,
  offers: [],
  benefits: [],
  error: '',
  canCreditCard: false,
  isEliteForMan: true,
  eliteOffers: [],
  supportAlternativeBilling: false,
};

/** The subscriptions on offer; they stay when a later request finds none. */
export const OffersReducer = slice(initialOfferListState)
  .on(results.attempt, { isFetching: true })
  .on(results.success, ({ data }) => ({ ...done, ...data }))
  .on(results.fail, ({ error }) => ({ error, isFetching: false, isEliteForMan: false }))
  .on(results.error, ({ error }) => ({ error, isFetching: false }))
  .on(results.choosePlan, ({ isEliteForMan }) => ({ isEliteForMan }));
