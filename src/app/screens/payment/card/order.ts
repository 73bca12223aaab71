import type { Store } from 'redux';

import {
  createPaymentIntent,
  createPaymentIntentProduction,
  getMySubscription,
  onOutcome,
  report,
  resetPaymentIntent,
  resetPaymentIntentProduction,
  sameId,
  updatePaymentIntentProductionSuccess,
  updatePaymentIntentSuccess,
  type ApplicationState,
  type PaymentReply,
} from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';

import type { CardPaymentParams } from '@/app/navigation/params';

import { readStoreCountry } from '../store-country';

export type PaymentInfo = CardPaymentParams['paymentInfo'];

export const isPass = ({ type }: PaymentInfo) => type === 'subs' || type === 'subscription';

const PASS = {
  slice: 'stripePayment',
  create: createPaymentIntent,
  keep: updatePaymentIntentSuccess,
  reset: resetPaymentIntent,
} as const;
const PRODUCT = {
  slice: 'stripePaymentProduction',
  create: createPaymentIntentProduction,
  keep: updatePaymentIntentProductionSuccess,
  reset: resetPaymentIntentProduction,
} as const;

export const selectIntent = (state: ApplicationState, info: PaymentInfo) =>
  state[(isPass(info) ? PASS : PRODUCT).slice];

const referer = 'android';

/** What the server knows of one purchase, and the requests that change it. */
export function orderOf(store: Store<ApplicationState>, info: PaymentInfo) {
  const { create, keep, reset } = isPass(info) ? PASS : PRODUCT;
  const client = VindaraClient.getInstance();
  const promo = () => ({ promo_code: store.getState().appliedPromoCode.code });
  const subject = () => ({ pass: info.id, isProduct: !isPass(info), ...promo() });
  const createIntent = () => void store.dispatch(create({ ...subject(), referer }));

  return {
    info,
    store,
    slice: () => selectIntent(store.getState(), info),
    create: createIntent,
    restart() {
      store.dispatch(reset());
      createIntent();
    },
    keep: (reply: PaymentReply) => void store.dispatch(keep(reply)),
    update: async (
      payment_intent_id: string,
      change?: { to_confirm: true } | { error: string },
    ): Promise<PaymentReply | undefined> =>
      client.updatePaymentIntent({
        ...subject(),
        ...change,
        payment_intent_id,
        store_country: await readStoreCountry(),
      }),
    /** Whether the member holds a pass of which the app hadn't heard. */
    async findsNewPass() {
      const readPass = () => store.getState().subscription.data?.id;
      const known = readPass();
      const question = getMySubscription(true);
      const answer = new Promise((resolve) => onOutcome(question, resolve));
      store.dispatch(question);
      await answer;
      return Boolean(readPass()) && !sameId(readPass(), known);
    },
    /** The secret with which the card is saved for a free offer, if the server gives one. */
    async createSetup(): Promise<string | undefined> {
      const form = { offerid: info.id, referer, store_country: await readStoreCountry() };
      const reply = await client
        .createSetupIntent({ ...form, ...promo() })
        .catch(report('preparing a free offer', null));
      return reply?.setupIntent?.client_secret;
    },
  };
}

export type Order = ReturnType<typeof orderOf>;
