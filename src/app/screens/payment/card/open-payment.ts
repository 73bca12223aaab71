import type { Store } from 'redux';

import { report, type ApplicationState } from '@dmrdev/valtry';

import { delay } from '@/app/helpers/values';
import { cardService } from '@/platform/card-payment';
import { storage } from '@/platform/storage';

import { finishPayment } from './after-payment';
import { orderOf, type PaymentInfo } from './order';
import { startCardService } from './use-card-service';

type AppStore = Store<ApplicationState>;

interface OpenPayment {
  info: PaymentInfo;
  /** Of the server's intent. None where the card is only saved. */
  id: string;
  secret: string;
  since: number;
}

/** No bank waits longer for a yes. */
const DAY = 86_400_000;

/** A card was tried, and may have been charged. That outlives the card screen, and a reload. */
export const keepPayment = (payment: Omit<OpenPayment, 'since'>) =>
  storage.setItem('openPayment', JSON.stringify({ ...payment, since: Date.now() }));

export const forgetPayment = () => storage.removeItem('openPayment');

async function readPayment() {
  const kept = await storage.getItem('openPayment');
  const payment = kept ? (JSON.parse(kept) as OpenPayment) : undefined;
  return payment && Date.now() < payment.since + DAY ? payment : undefined;
}

/** Whoever presses to pay may wait for two of these questions. */
const ANSWERED_WITHIN = 5000;

const isPaid = ({ secret }: OpenPayment) =>
  Promise.race([
    startCardService().then(() => cardService.hasSucceeded(secret)),
    delay(ANSWERED_WITHIN).then(() => false),
  ]).catch(report('looking after a payment', false));

let lastTurn: Promise<unknown> = Promise.resolve();

/** Whoever looks after the open payment waits until the one before has finished with it. */
export function inTurn<Result>(step: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(step);
  lastTurn = turn.catch(() => {});
  return turn;
}

/** Calls the open payment off, unless it has gone through. "open": nobody can say. */
export async function endPayment(
  store: AppStore,
  reason: string,
): Promise<'void' | 'paid' | 'checking' | 'open'> {
  const payment = await readPayment();
  if (!payment) return 'void';
  const { info, id } = payment;
  const reply = id ? await orderOf(store, info).update(id, { error: reason }) : undefined;
  if (reply?.paymentIntent?.canceled) {
    await forgetPayment();
    return 'void';
  }
  if (await isPaid(payment)) return 'paid';
  if (!id) return 'void';
  return reply?.errors ? 'open' : 'checking';
}

async function takePaid() {
  const payment = await readPayment();
  if (!payment || !(await isPaid(payment))) return undefined;
  // Another tab may have told of it meanwhile, or the member has signed out.
  if (!(await readPayment())) return undefined;
  await forgetPayment();
  return payment.info;
}

/**
 * Whoever has paid without the app's knowledge, or has left the form meanwhile, is told so. Until
 * then, and until a form for the same has closed, nobody pays.
 */
export const followPayment = (store: AppStore) =>
  inTurn(async () => {
    const info = await takePaid();
    if (info) await finishPayment(orderOf(store, info), true);
  });
