import { actionsOf, nameTable } from '../core/state/action';

export const SubscriptionModalActionsTypes = nameTable(
  'SHOW_SUBSCRIPTION_MODAL',
  'HIDE_SUBSCRIPTION_MODAL',
  'SHOW_SUBSCRIPTION_MODAL_SUCCESS',
);

/** The query of the offer list, and what the modal hands on to the payment. */
export interface OfferParams {
  deviceOS?: string;
  dataPayload?: unknown;
}

const withParams = (params: OfferParams = { deviceOS: 'web' }) => ({ params });

const modalAction = actionsOf(SubscriptionModalActionsTypes);

/** Asks for the modal; a worker decides whether the plan comparison opens in its place. */
export const showSubscriptionModal = modalAction('SHOW_SUBSCRIPTION_MODAL', withParams);
export const showSubscriptionModalSuccess = modalAction(
  'SHOW_SUBSCRIPTION_MODAL_SUCCESS',
  withParams,
);
export const hideSubscriptionModal = modalAction('HIDE_SUBSCRIPTION_MODAL');

export const SubscriptionComparisonTypes = nameTable(
  'SHOW_SUBSCRIPTION_COMPARISON',
  'HIDE_SUBSCRIPTION_COMPARISON',
);

const comparisonAction = actionsOf(SubscriptionComparisonTypes);

export const showSubscriptionComparison = comparisonAction(
  'SHOW_SUBSCRIPTION_COMPARISON',
  withParams,
);
export const hideSubscriptionComparison = comparisonAction('HIDE_SUBSCRIPTION_COMPARISON');
