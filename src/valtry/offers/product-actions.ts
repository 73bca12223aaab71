/*
 * Defines the types and actions for what a member can buy: opening and closing the purchase
 * modals, loading the product catalogue, and handing on products and offers with their prices. The
 * raw catalogue and the priced data travel in separate actions, so that the state keeps the
 * server's records beside what pricing made of them. Of these actions only `getAllProductions`
 * sets off the price worker; the priced successes carry what that worker computed.
 */
import { actionsOf, failed, nameTable } from '../core/state/action';
import type { Offer } from './records';

/**
 * Each of the four modals has a show and a hide name. The last name closes them all, so the slice
 * of a new modal has to listen to it too.
 */
export const PurchaseModalActionsTypes = nameTable(
  'SHOW_BUY_BACK_MODAL',
  'HIDE_BUY_BACK_MODAL',
  'SHOW_BUY_SUPER_INVITATION_MODAL',
  'HIDE_BUY_SUPER_INVITATION_MODAL',
  'SHOW_BUY_INCOGNITO_MODE_MODAL',
  'HIDE_BUY_INCOGNITO_MODE_MODAL',
  'SHOW_BUY_BOOST_MODAL',
  'HIDE_BUY_BOOST_MODAL',
  'HIDE_ALL_PURCHASE_MODALS',
);

const modalAction = actionsOf(PurchaseModalActionsTypes);

export const showBuyBackModal = modalAction('SHOW_BUY_BACK_MODAL');
export const hideBuyBackModal = modalAction('HIDE_BUY_BACK_MODAL');
/** `name`: whom the super invitation is for. */
export const showBuySuperInvitationModal = modalAction(
  'SHOW_BUY_SUPER_INVITATION_MODAL',
  (name?: string) => ({ name }),
);
export const hideBuySuperInvitationModal = modalAction('HIDE_BUY_SUPER_INVITATION_MODAL');
export const showBuyIncognitoModeModal = modalAction('SHOW_BUY_INCOGNITO_MODE_MODAL');
export const hideBuyIncognitoModeModal = modalAction('HIDE_BUY_INCOGNITO_MODE_MODAL');
export const showBuyBoostModal = modalAction('SHOW_BUY_BOOST_MODAL');
export const hideBuyBoostModal = modalAction('HIDE_BUY_BOOST_MODAL');
export const hideAllPurchaseModals = modalAction('HIDE_ALL_PURCHASE_MODALS');

export const PurchaseActionsTypes = nameTable(
  'GET_ALL_PRODUCTIONS',
  'GET_ALL_PRODUCTIONS_ATTEMPT',
  'GET_ALL_PRODUCTIONS_SUCCESS',
  'GET_ALL_PRODUCTIONS_FAIL',
  'GET_IAP_PRODUCT_ATTEMPT',
  'GET_IAP_PRODUCT_SUCCESS',
  'GET_IAP_PRODUCT_FAIL',
  'GET_IAP_SUBSCRIPTION_ATTEMPT',
  'GET_IAP_SUBSCRIPTION_SUCCESS',
  'GET_IAP_SUBSCRIPTION_FAIL',
  'CLEAR_IAP_SUBSCRIPTION',
  'SAVE_DATA_FOR_SEND_EVENT_ANALYTIC',
  'CLEAR_DATA_FOR_SEND_EVENT_ANALYTIC',
);

const action = actionsOf(PurchaseActionsTypes);

/**
 * Pricing and the selectors list these groups one by one, so a new group needs a change in both.
 */
export type ProductGroup = 'back_profile' | 'boost_profile' | 'incognito' | 'super_invitation';

/** A pack of the server's catalogue; `number` says how many pieces it holds. */
export interface Product {
  id: string;
  name: string;
  /**
   * Pricing counts 0 or an unreadable number as one piece.
   */
  number: number;
  /**
   * May come as a text. A pack whose price is missing or not above 0 is left out of the priced
   * products.
   */
  price?: number | string;
  /**
   * Pricing takes EUR if this is missing or empty.
   */
  currency?: string;
}

/**
 * Groups may be absent here; the selectors then give an empty list.
 */
export type ProductCatalogue = Partial<Record<ProductGroup, Product[]>>;

/**
 * `params` goes to the server as the query and may be left out.
 */
export const getAllProductions = action(
  'GET_ALL_PRODUCTIONS',
  (params?: Record<string, string | number>) => ({ params }),
);
export const getAllProductionsAttempt = action('GET_ALL_PRODUCTIONS_ATTEMPT');
/**
 * Carries the packs as the server sent them; the priced ones go with `getIapProductSuccess`, which
 * the worker puts just before.
 */
export const getAllProductionsSuccess = action(
  'GET_ALL_PRODUCTIONS_SUCCESS',
  (data: ProductCatalogue) => ({ data }),
);
export const getAllProductionsFail = action('GET_ALL_PRODUCTIONS_FAIL', failed);

/** A pack with its price in the member's currency. */
export interface PricedProduct {
  id: string;
  name: string;
  price: number;
  currency: string;
  localizedPrice: string;
  unitPrice: number;
  /**
   * Empty for a pack of one, where it would only repeat `localizedPrice`.
   */
  localizedUnitPrice: string;
  count: number;
}

/**
 * Unlike in `ProductCatalogue`, the four groups must be present, if only as empty lists.
 */
export type PricedProducts = Record<ProductGroup, PricedProduct[]> & { other?: PricedProduct[] };

export const getIapProductAttempt = action('GET_IAP_PRODUCT_ATTEMPT');
export const getIapProductSuccess = action('GET_IAP_PRODUCT_SUCCESS', (data: PricedProducts) => ({
  data,
}));
export const getIapProductFail = action('GET_IAP_PRODUCT_FAIL', failed);

/** An offer with its price; without a known price it has the offer's own fields only. */
export type PricedOffer = Omit<Offer, 'id' | 'periodicity'> & {
  id: string;
  localizedPrice?: string;
  price?: number;
  currency?: string;
  /**
   * Counted in the unit that `periodicity` names: a `month` of 0.5 becomes 2 with "week", and one
   * of 3 stays 3 with "month".
   */
  periodNumber?: number;
  periodicity?: string;
  pricePerPeriod?: number;
  localizedPricePerPeriod?: string;
  /**
   * The price before a discount; an empty text if the offer is priced but no such price is known.
   */
  localizedBasePrice?: string;
};

export const getIapSubscriptionAttempt = action('GET_IAP_SUBSCRIPTION_ATTEMPT');
export const getIapSubscriptionSuccess = action(
  'GET_IAP_SUBSCRIPTION_SUCCESS',
  (data: PricedOffer[]) => ({ data }),
);
export const getIapSubscriptionFail = action('GET_IAP_SUBSCRIPTION_FAIL', failed);
/**
 * Drops the priced offers only. The `offers` slice keeps the server's own, from which they can be
 * made again.
 */
export const clearIapSubscription = action('CLEAR_IAP_SUBSCRIPTION');

/** Remembers where a payment began, until it is done. */
export const saveDataForSendEventAnalytic = action(
  'SAVE_DATA_FOR_SEND_EVENT_ANALYTIC',
  (data: { fromSortInvitationOption?: boolean }) => ({ data }),
);
export const clearDataForSendEventAnalytic = action('CLEAR_DATA_FOR_SEND_EVENT_ANALYTIC');
