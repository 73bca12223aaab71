import axios from 'axios';

import { serviceAddress } from '../../service-link/address';
import type { CardError, CardSetup, CardTexts } from '../types';
import { digitsOf, type Card } from './card';

interface WireError {
  type?: string;
  code?: string;
  decline_code?: string;
  message?: string;
}

interface Reply {
  status?: string;
  next_action?: { redirect_to_url?: { url: string } } | null;
  error?: WireError;
  last_payment_error?: WireError;
  last_setup_error?: WireError;
}

export interface BankPage {
  url: string;
  texts: CardTexts;
}

/** The form that is shown. It alone holds the card. */
export interface OpenForm {
  card: Card;
  showBankPage(page?: BankPage): void;
  /** Neither closed by the member nor gone with its screen. */
  showsBankPage(): boolean;
}

const ASK_EVERY = 1000;
const TIMEOUT = 30_000;
/** Nobody waits longer for a payment that is being processed. */
const MOST_ASKS = 60;

let setup: CardSetup;
let openForm: (() => OpenForm) | undefined;

export async function init(given: CardSetup) {
  if (!given.publishableKey || !serviceAddress) throw new Error('There is no card service');
  setup = given;
}

export function registerForm(read: () => OpenForm) {
  openForm = read;
  return () => {
    if (openForm === read) openForm = undefined;
  };
}

/** Nothing where no answer came. The failure itself holds the card, and so goes no further. */
const ask = (path: string, form?: URLSearchParams) =>
  axios<Reply>(`${serviceAddress}/v1/${path}`, {
    method: form ? 'POST' : 'GET',
    data: form?.toString(),
    headers: {
      Authorization: `Bearer ${setup.publishableKey}`,
      ...(form && { 'Content-Type': 'application/x-www-form-urlencoded' }),
    },
    timeout: TIMEOUT,
    validateStatus: (status) => status < 500,
  }).then(
    ({ data }) => data,
    () => undefined,
  );

function formOf(secret: string, country: string, card: Card) {
  const [month, year] = card.expiration.split('/');
  return new URLSearchParams({
    client_secret: secret,
    return_url: setup.urlScheme,
    'payment_method_data[type]': 'card',
    'payment_method_data[card][number]': digitsOf(card.number),
    'payment_method_data[card][exp_month]': month,
    'payment_method_data[card][exp_year]': `20${year}`,
    'payment_method_data[card][cvc]': card.cvc,
    'payment_method_data[billing_details][address][country]': country,
    'payment_method_data[billing_details][address][postal_code]': card.postalCode,
  });
}

/** Only the card's own faults have a type: a screen shows any other type as it is. */
function toOutcome(reply: Reply | undefined, code = 'Failed'): { error?: CardError } {
  if (reply?.status === 'succeeded') return {};
  const error = reply?.error ?? reply?.last_payment_error ?? reply?.last_setup_error;
  if (error?.type !== 'card_error')
    return { error: { code, localizedMessage: setup.texts[reply ? 'failed' : 'noConnection'] } };
  const { type, decline_code: declineCode, message: localizedMessage } = error;
  return { error: { type, code: error.code, declineCode, localizedMessage } };
}

const pause = () => new Promise((resolve) => setTimeout(resolve, ASK_EVERY));

function pathOf(secret: string) {
  const [id] = secret.split('_secret_');
  return `${id.startsWith('seti') ? 'setup' : 'payment'}_intents/${id}`;
}

const lookAt = (secret: string) =>
  ask(`${pathOf(secret)}?client_secret=${encodeURIComponent(secret)}`);

export const hasSucceeded = async (secret: string) =>
  (await lookAt(secret))?.status === 'succeeded';

export async function confirm(secret: string, country: string) {
  const form = openForm?.();
  if (!form) return toOutcome({}, 'Canceled');
  const look = () => lookAt(secret);

  let reply = await ask(`${pathOf(secret)}/confirm`, formOf(secret, country, form.card));
  // It may have gone through all the same, now or at an earlier try.
  if (!reply?.status && reply?.error?.type !== 'card_error') reply = await look();

  const url = reply?.status === 'requires_action' && reply.next_action?.redirect_to_url?.url;
  if (url) {
    form.showBankPage({ url, texts: setup.texts });
    do {
      await pause();
      // Asked first: an answer given just before the page was closed still counts.
      const wasClosed = !form.showsBankPage();
      reply = await look();
      if (wasClosed && reply?.status === 'requires_action') return toOutcome(reply, 'Canceled');
      if (wasClosed) break;
    } while (!reply || reply.status === 'requires_action');
    form.showBankPage(undefined);
  }

  for (let asks = 0; reply?.status === 'processing' && asks < MOST_ASKS; asks++) {
    await pause();
    reply = await look();
  }
  return toOutcome(reply);
}
