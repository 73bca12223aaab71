/*
 * Builds the state for offers, promotions, purchase modals and payments, as a map from state key
 * to reducer. Workers and screens put the actions, and these slices turn them into the data,
 * errors and flags that are read back. Raw and priced data lie side by side, and a subscription's
 * payment apart from a product's. The keys matter: the payment worker finds the billing token, and
 * the selectors the catalogue, by their names here.
 */
import { initialRequestApiState, type RequestApiState } from '../core/request-state';
import { genericSlice } from '../core/state/generic-slice';
import { openSlice, requestSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import * as actions from './actions';
import type {
  PaymentReply,
  PricedOffer,
  PricedProducts,
  Product,
  ProductCatalogue,
} from './actions';
import { OffersReducer } from './offer-slice';
import type { Offer } from './records';

/**
 * What a promotion holds beside the usual state of its request; a product's promotion takes
 * `canCreditCard` alone.
 */
interface PromoExtras {
  canCreditCard: boolean;
  promoUsed: boolean;
  promoBenefits: string[];
  /** "BatchTracking" or "ServiceMessage": what led to the promotion. */
  fromScreen: string;
}

/**
 * `dataPayload` can be filled while `open` is still false, because the first show action stores
 * only the payload.
 */
interface SubscriptionModal {
  open: boolean;
  dataPayload?: unknown;
}

/**
 * Hiding the modal returns to this state, so the payload goes with it.
 */
const initialSubscriptionModalState: SubscriptionModal = { open: false, dataPayload: null };
/**
 * Hiding sets `open` alone; `name` is replaced at the next show, and becomes undefined if that one
 * gives none.
 */
const closedSuperInvitation: { open: boolean; name?: string } = { open: false };

/**
 * One action fills both fields and one empties them, so they change together. The payment worker
 * reads only the token.
 */
interface AlternativeBilling {
  externalTransactionToken?: string;
  products?: unknown[];
}

/**
 * The state at the start and after a reset; a payment intent created then has no token.
 */
const noBillingToken: AlternativeBilling = {};

/**
 * `subscriptionModal` opens in two steps: the first action stores the payload, and only the
 * success action sets `open`. The four purchase modals close on their own hide action and on the
 * shared one. `stripePayment` follows both creation and change, so the two report into one state;
 * `stripePaymentProduction` does the same for products. `confirmPaymentStripe` adds its own
 * handler for a failure, which sets `data` to null, so that the reply of an earlier confirmation
 * doesn't stand beside the new error.
 */
export const offerSlices = {
  offers: OffersReducer,
  promotion: genericSlice<Offer, PromoExtras>('promotion', {
    canCreditCard: false,
    promoUsed: false,
    promoBenefits: [],
    fromScreen: '',
  }),
  promotionProduction: genericSlice<Product, Pick<PromoExtras, 'canCreditCard'>>(
    'promotionProduction',
  ),
  canExpressPay: genericSlice<{ force_reset_token?: unknown }>('canExpressPay'),
  appliedPromoCode: slice({ code: '' }).on(actions.setAppliedPromoCode, ({ code }) => ({ code })),

  subscriptionModal: slice(initialSubscriptionModalState)
    .on(actions.showSubscriptionModal, ({ params }) => ({ dataPayload: params.dataPayload }))
    .on(actions.showSubscriptionModalSuccess, ({ params }) => ({
      open: true,
      dataPayload: params.dataPayload,
    }))
    .reset(actions.hideSubscriptionModal),
  subscriptionComparisonModal: openSlice(
    actions.showSubscriptionComparison,
    actions.hideSubscriptionComparison,
  ),
  buyBackModal: openSlice(
    actions.showBuyBackModal,
    actions.hideBuyBackModal,
    actions.hideAllPurchaseModals,
  ),
  buySuperInvitationModal: slice(closedSuperInvitation)
    .on(actions.showBuySuperInvitationModal, ({ name }) => ({ open: true, name }))
    .on([actions.hideBuySuperInvitationModal, actions.hideAllPurchaseModals], { open: false }),
  buyIncognitoModeModal: openSlice(
    actions.showBuyIncognitoModeModal,
    actions.hideBuyIncognitoModeModal,
    actions.hideAllPurchaseModals,
  ),
  buyBoostModal: openSlice(
    actions.showBuyBoostModal,
    actions.hideBuyBoostModal,
    actions.hideAllPurchaseModals,
  ),

  allProductions: requestSlice<ProductCatalogue>({
    attempt: actions.getAllProductionsAttempt,
    success: actions.getAllProductionsSuccess,
    failure: actions.getAllProductionsFail,
  }),
  iapProduct: requestSlice<PricedProducts>({
    attempt: actions.getIapProductAttempt,
    success: actions.getIapProductSuccess,
    failure: actions.getIapProductFail,
  }),
  iapSubscription: requestSlice<PricedOffer[]>({
    attempt: actions.getIapSubscriptionAttempt,
    success: actions.getIapSubscriptionSuccess,
    failure: actions.getIapSubscriptionFail,
    clear: actions.clearIapSubscription,
  }),
  saveDataForSendEventAnalytic: slice<RequestApiState<{ fromSortInvitationOption?: boolean }>>(
    initialRequestApiState,
  )
    .on(actions.saveDataForSendEventAnalytic, ({ data }) => ({ data }))
    .reset(actions.clearDataForSendEventAnalytic),

  stripePayment: requestSlice<PaymentReply>({
    attempt: [actions.createPaymentIntentAttempt, actions.updatePaymentIntentAttempt],
    success: [actions.createPaymentIntentSuccess, actions.updatePaymentIntentSuccess],
    failure: [actions.createPaymentIntentError, actions.updatePaymentIntentError],
    clear: actions.resetPaymentIntent,
  }),
  stripePaymentProduction: requestSlice<PaymentReply>({
    attempt: [
      actions.createPaymentIntentProductionAttempt,
      actions.updatePaymentIntentProductionAttempt,
    ],
    success: [
      actions.createPaymentIntentProductionSuccess,
      actions.updatePaymentIntentProductionSuccess,
    ],
    failure: [
      actions.createPaymentIntentProductionError,
      actions.updatePaymentIntentProductionError,
    ],
    clear: actions.resetPaymentIntentProduction,
  }),
  confirmPaymentStripe: requestSlice<PaymentReply>({
    attempt: actions.confirmPaymentAttempt,
    success: actions.confirmPaymentSuccess,
    failure: actions.confirmPaymentError,
    clear: actions.resetConfirmPayment,
  }).on(actions.confirmPaymentError, ({ error }) => ({ error, isFetching: false, data: null })),
  stripePaymentAlternativeBilling: slice(noBillingToken)
    .on(actions.updateExternalTransactionToken, ({ externalTransactionToken, products }) => ({
      externalTransactionToken,
      products,
    }))
    .reset(actions.resetExternalTransactionToken),
};
