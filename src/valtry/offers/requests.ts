/*
 * Sends the requests about products, payments and promotions to the server, and shapes their
 * fields on the way. The payment calls choose between a subscription's and a product's endpoint by
 * a flag from the caller. The product and payment calls hand their failures to `foldMessages`,
 * whereas `checkPromoCode` and the setup calls have no such handler, so a rejection there reaches
 * the caller.
 */
import { Offer } from './records';
import { isOn } from '../helpers/received';
import { requestServer } from '../core/request-server';
import { ENDPOINTS } from '../core/endpoints';
import { foldMessages, send, withoutEmpty } from '../core/factory';
import type { ChangedPayment, NewPayment } from './payment-actions';

const { STRIPE_PAYMENT, PROMO_CODE } = ENDPOINTS;

export const getAllProductions = (query?: object) =>
  send(ENDPOINTS.PROFIL.ALL_PRODUCTIONS, { query }).catch(foldMessages);

/**
 * The server takes a product's id and an offer's under different names, and just one of the two
 * fields is sent.
 */
const subjectOf = ({ pass, isProduct }: NewPayment | ChangedPayment) =>
  isProduct ? { product_id: pass } : { pass };

interface StoreDetails {
  store_country?: string;
  externalTransactionToken?: string;
}

/**
 * An unknown country or promotion code is sent as an empty text, whereas the token stays undefined
 * without alternative billing. `isProduct` itself isn't sent; it shows only in the endpoint and in
 * the name of the id's field.
 */
export const createPaymentIntent = (payment: NewPayment & StoreDetails) =>
  send(
    payment.isProduct
      ? STRIPE_PAYMENT.CREATE_PAYMENT_PRODUCTION_INTENT
      : STRIPE_PAYMENT.CREATE_PAYMENT_INTENT,
    {
      about: payment.pass,
      form: {
        ...subjectOf(payment),
        referer: payment.referer,
        store_country: payment.store_country ?? '',
        google_alternative_billing_token: payment.externalTransactionToken,
        promo_code: payment.promo_code ?? '',
      },
    },
  ).catch(foldMessages);

/**
 * With neither `to_confirm` nor `error`, the call only changes details of the payment, such as its
 * promotion code.
 */
interface PaymentUpdate extends ChangedPayment {
  store_country?: string;
  /** The card is about to be charged. */
  to_confirm?: boolean;
  /** Why the card was refused; it cancels the payment. */
  error?: string;
}

/** Milliseconds. Whoever pays anew waits until the payment before is cancelled. */
const LONGEST_CANCELLING = 10_000;

/**
 * `error` turns the change into a cancellation: with "declined" the form gets that text and a true
 * `cancel`, and the timeout becomes 10 seconds. Otherwise the timeout is left undefined. A true
 * `to_confirm` goes out as 1. The optional fields pass through `withoutEmpty`, but the country
 * doesn't, and is sent as an empty text if unknown.
 */
export const updatePaymentIntent = (payment: PaymentUpdate) =>
  send(
    payment.isProduct
      ? STRIPE_PAYMENT.UPDATE_PAYMENT_PRODUCTION_INTENT
      : STRIPE_PAYMENT.UPDATE_PAYMENT_INTENT,
    {
      about: payment.payment_intent_id,
      timeout: payment.error ? LONGEST_CANCELLING : undefined,
      form: {
        ...subjectOf(payment),
        payment_intent_id: payment.payment_intent_id,
        store_country: payment.store_country ?? '',
        ...withoutEmpty({
          to_confirm: payment.to_confirm && 1,
          error: payment.error,
          cancel: Boolean(payment.error),
          promo_code: payment.promo_code,
        }),
      },
    },
  ).catch(foldMessages);

/**
 * `referer` and `payment_intent_id` are both strings, so the compiler doesn't catch a swap of the
 * two.
 */
export const confirmPayment = (referer: string, payment_intent_id: string, isProduct?: boolean) =>
  send(isProduct ? STRIPE_PAYMENT.CONFIRM_PAYMENT_PRODUCTION : STRIPE_PAYMENT.CONFIRM_PAYMENT, {
    about: payment_intent_id,
    form: { referer, payment_intent_id },
  }).catch(foldMessages);

/** With `confirm` the code is applied, without it only checked. */
export const checkPromoCode = (form: { code: string; store_country?: string; confirm?: unknown }) =>
  send(PROMO_CODE.CHECK_PROMO_CODE, { form });

/** Registers a card for an offer that costs nothing now. */
export const createSetupIntent = (form: object) => send(PROMO_CODE.SETUP_INTENT, { form });
export const checkSetupIntent = (query: object) => send(PROMO_CODE.COMFIRM_SETUP_INTENT, { query });

/** The offer behind a promotion's code, and whether the member has had it before. */
export async function findPromotion(code: string, store_country?: string) {
  const uriQueries = { code, store_country };
  const reply = await requestServer({ type: 'promotion', uriQueries });
  // Takes the first offer and ignores further ones. If a level of the reply is missing, the empty
  // list leaves `found` undefined.
  const [found] = reply?.CONTENT?.offers?.offer ?? [];
  // Without a find, `offer` stays undefined instead of becoming an `Offer` full of defaults, so
  // callers can test for it. `isUsed` is read on its own and may be true even then.
  return { offer: found && new Offer(found), isUsed: isOn(reply?.CONTENT?.promo_used) } as {
    offer?: Offer;
    isUsed: boolean;
  };
}
