/*
 * Defines the action creators through which a payment is asked for, changed, confirmed and
 * forgotten. Subscriptions and single products have parallel sets with the same payload builders,
 * so that two state slices can follow them apart, while confirmation has one set for both. A
 * request to create or change carries `params`; the attempt, success and failure actions report
 * how the server call went, success with the reply under `data`. The token for alternative billing
 * has a pair of actions of its own, and the payment worker adds it when it creates an intent.
 */
import type { ApiResponse } from '../core/http';
import { actionsOf, failed, fetching, nameTable } from '../core/state/action';

/**
 * A request such as CREATE_PAYMENT_INTENT comes with the suffixes ATTEMPT, SUCCESS and FAIL: the
 * bare name starts the work, and the suffixed ones report on it.
 */
export const StripePaymentActionsTypes = nameTable(
  'CREATE_PAYMENT_INTENT',
  'CREATE_PAYMENT_INTENT_FAIL',
  'CREATE_PAYMENT_INTENT_ATTEMPT',
  'CREATE_PAYMENT_INTENT_SUCCESS',
  'UPDATE_STATE_PACKAGE_PAYMENT',
  'UPDATE_CREATE_PAYMENT_INTENT',
  'UPDATE_CREATE_PAYMENT_INTENT_FAIL',
  'UPDATE_CREATE_PAYMENT_INTENT_ATTEMPT',
  'UPDATE_CREATE_PAYMENT_INTENT_SUCCESS',
  'RESET_PAYMENT_INTENT',
  'CONFIRM_PAYMENT',
  'RESET_CONFIRM_PAYMENT',
  'CONFIRM_PAYMENT_FAIL',
  'CONFIRM_PAYMENT_ATTEMPT',
  'CONFIRM_PAYMENT_SUCCESS',
  'CREATE_PAYMENT_INTENT_PRODUCTION',
  'CREATE_PAYMENT_INTENT_PRODUCTION_FAIL',
  'CREATE_PAYMENT_INTENT_PRODUCTION_ATTEMPT',
  'CREATE_PAYMENT_INTENT_PRODUCTION_SUCCESS',
  'RESET_PAYMENT_INTENT_PRODUCTION',
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION',
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION_FAIL',
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION_ATTEMPT',
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION_SUCCESS',
  'UPDATE_EXTERNAL_TRANSACTION_TOKEN',
  'RESET_EXTERNAL_TRANSACTION_TOKEN',
);

const action = actionsOf(StripePaymentActionsTypes);

/** The server's record of a payment under way, for one offer or product. */
export interface PaymentReply extends ApiResponse {
  /**
   * Optional, so a reader must check for it before using `id` or `client_secret`.
   */
  paymentIntent?: {
    id: string;
    client_secret: string;
    pass_id?: number | string;
    canceled?: boolean;
  };
}

/**
 * Shared by the success actions of creation, change and confirmation, so that the reply lies under
 * `data` in each of them.
 */
const answered = (data: PaymentReply) => ({ data });

/**
 * What starts a payment. `isProduct` picks the worker's set of actions, the endpoint and the field
 * in which `pass` is sent, so it must agree with the kind of id given.
 */
export interface NewPayment {
  /** The offer's id, or with `isProduct` that of a single product. */
  pass: string;
  referer: string;
  promo_code?: string;
  isProduct?: boolean;
}

/**
 * Changes a payment that exists already, named by `payment_intent_id`. `pass` and `isProduct` must
 * again describe what is being bought, since the worker and the request choose by them.
 */
export interface ChangedPayment {
  pass: string;
  payment_intent_id: string;
  promo_code?: string;
  isProduct?: boolean;
}

/**
 * Wraps the details in `params`, where the worker looks for `isProduct`.
 */
const withNewPayment = (params: NewPayment) => ({ params });
const withChangedPayment = (params: ChangedPayment) => ({ params });

// Subscriptions

export const createPaymentIntent = action('CREATE_PAYMENT_INTENT', withNewPayment);
export const createPaymentIntentAttempt = action('CREATE_PAYMENT_INTENT_ATTEMPT', fetching);
export const createPaymentIntentSuccess = action('CREATE_PAYMENT_INTENT_SUCCESS', answered);
export const createPaymentIntentError = action('CREATE_PAYMENT_INTENT_FAIL', failed);
export const updatePaymentIntent = action('UPDATE_CREATE_PAYMENT_INTENT', withChangedPayment);
export const updatePaymentIntentAttempt = action('UPDATE_CREATE_PAYMENT_INTENT_ATTEMPT', fetching);
export const updatePaymentIntentSuccess = action('UPDATE_CREATE_PAYMENT_INTENT_SUCCESS', answered);
export const updatePaymentIntentError = action('UPDATE_CREATE_PAYMENT_INTENT_FAIL', failed);
/**
 * Clears a subscription's payment only; a product's has `resetPaymentIntentProduction`, and a
 * confirmation `resetConfirmPayment`.
 */
export const resetPaymentIntent = action('RESET_PAYMENT_INTENT');
/**
 * The secret comes before the intent's id, and both are strings, so the compiler doesn't notice if
 * a caller swaps them.
 */
export const updateStatePaymentPackage = action(
  'UPDATE_STATE_PACKAGE_PAYMENT',
  (packageId: number, client_secret: string, paymentIntentId: string, selected?: unknown) => ({
    packageId,
    client_secret,
    paymentIntentId,
    selected,
  }),
);

// Single products

export const createPaymentIntentProduction = action(
  'CREATE_PAYMENT_INTENT_PRODUCTION',
  withNewPayment,
);
/**
 * The product set repeats the subscription set under its own names, so that a product's payment
 * doesn't overwrite the state of a subscription's.
 */
export const createPaymentIntentProductionAttempt = action(
  'CREATE_PAYMENT_INTENT_PRODUCTION_ATTEMPT',
  fetching,
);
export const createPaymentIntentProductionSuccess = action(
  'CREATE_PAYMENT_INTENT_PRODUCTION_SUCCESS',
  answered,
);
export const createPaymentIntentProductionError = action(
  'CREATE_PAYMENT_INTENT_PRODUCTION_FAIL',
  failed,
);
export const updatePaymentIntentProduction = action(
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION',
  withChangedPayment,
);
export const updatePaymentIntentProductionAttempt = action(
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION_ATTEMPT',
  fetching,
);
export const updatePaymentIntentProductionSuccess = action(
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION_SUCCESS',
  answered,
);
export const updatePaymentIntentProductionError = action(
  'UPDATE_CREATE_PAYMENT_INTENT_PRODUCTION_FAIL',
  failed,
);
export const resetPaymentIntentProduction = action('RESET_PAYMENT_INTENT_PRODUCTION');

// Confirmation

export const confirmPayment = action(
  'CONFIRM_PAYMENT',
  (referer: string, payment_intent_id: string, isProduction?: boolean) => ({
    referer,
    payment_intent_id,
    isProduction,
  }),
);
/**
 * Confirmation reports through this one set whether `isProduction` was given or not; the flag only
 * picks the endpoint.
 */
export const confirmPaymentAttempt = action('CONFIRM_PAYMENT_ATTEMPT', fetching);
export const confirmPaymentSuccess = action('CONFIRM_PAYMENT_SUCCESS', answered);
export const confirmPaymentError = action('CONFIRM_PAYMENT_FAIL', failed);
export const resetConfirmPayment = action('RESET_CONFIRM_PAYMENT');

/** A token that the store demands when another company takes the payment. */
export const updateExternalTransactionToken = action(
  'UPDATE_EXTERNAL_TRANSACTION_TOKEN',
  (externalTransactionToken: string, products: unknown[]) => ({
    externalTransactionToken,
    products,
  }),
);
/**
 * Empties the stored token and products. Until then the token goes along with new payment intents,
 * because the worker reads it from the state at each creation.
 */
export const resetExternalTransactionToken = action('RESET_EXTERNAL_TRANSACTION_TOKEN');
