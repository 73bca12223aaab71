import { getData } from '@dmrdev/valtry';

import { LogService } from '@/app/service/log-service';
import { cardService, type CardError } from '@/platform/card-payment';

import { explainCardError, explainDecline, isCancelled, reportCardError } from './card-errors';
import { endPayment, forgetPayment, keepPayment } from './open-payment';
import { isPass, type Order } from './order';

/**
 * How a press on the pay button ended. "checking": this payment, or the one before, may have gone
 * through; "late": the one before has, or this one after its form was left; "held": the member got a
 * pass elsewhere meanwhile, and nothing was charged.
 */
export type Outcome = 'paid' | 'checking' | 'late' | 'held' | { error: string };

export const NO_ERROR = { error: '' };

/** A card service that breaks has declined, as far as we know. */
const errorOf = (confirmation: Promise<{ error?: CardError }>) =>
  confirmation.then(
    ({ error }) => error,
    (): CardError => ({ code: 'Failed' }),
  );

/**
 * One visit to the card screen. An intent can be charged only once, so one that has met a card is
 * kept until the server says that it is cancelled: that is what rules a second charge out.
 */
export class Checkout {
  /** A card was tried, and may have been charged. */
  isInDoubt = false;
  private isOpen = true;
  private movedTo?: string;
  private setup?: { offer: string; secret: Promise<string | undefined> };

  close() {
    this.isOpen = false;
  }

  /** Sees to it that there is an intent, and that it is for this offer. */
  async prepare(order: Order) {
    this.isOpen = true;
    const { id, price } = order.info;
    const { data, error, isFetching } = order.slice();
    if (isFetching) return;
    if (price === 0) return void this.getSetup(order);
    if (error) return;
    if (!data) return order.restart();

    const intent = data.paymentIntent;
    const [from, to] = [Number(intent?.pass_id), Number(id)];
    if (!intent?.id || !from || !to || from === to || this.movedTo === id) return;
    this.movedTo = id;
    const reply = await order.update(intent.id);
    if (!this.isOpen) return;
    if (reply && !reply.errors) order.keep(reply);
    else if (!this.isInDoubt) order.restart();
  }

  async pay(order: Order, country: string): Promise<Outcome> {
    // An intent in doubt tells by itself.
    if (!this.isInDoubt) {
      const former = await endPayment(order.store, 'Canceled');
      if (former !== 'void') return former === 'paid' ? 'late' : 'checking';
      if (isPass(order.info) && (await order.findsNewPass())) return 'held';
    }
    if (!this.isOpen) return NO_ERROR;
    return order.info.price === 0 ? this.saveCard(order, country) : this.charge(order, country);
  }

  private async charge(order: Order, country: string): Promise<Outcome> {
    const { id = '', client_secret } = order.slice().data?.paymentIntent ?? {};
    const payload = { payment_intent_id: id, offerId: order.info.id };
    const quietly = { dontShowError: true, dontShowSucess: true, dontAtempt: true };
    order.store.dispatch(getData('confirmCardPayment', { payload, ...quietly }));
    if (!id || !client_secret) {
      order.create();
      return NO_ERROR;
    }

    const announced = await order.update(id, { to_confirm: true });
    if (!this.isOpen) return NO_ERROR;
    const isVoid = announced?.paymentIntent?.canceled;
    if (announced?.errors || isVoid) {
      if (isVoid || !this.isInDoubt) this.startAnew(order);
      return { error: explainDecline(announced?.errors?.[0]?.message) || 'payment_failed' };
    }
    const newSecret = announced?.paymentIntent?.client_secret;
    if (newSecret) order.keep(announced);

    return this.useCard(order, newSecret || client_secret, country, id);
  }

  private async useCard(order: Order, secret: string, country: string, id = ''): Promise<Outcome> {
    this.isInDoubt = true;
    await keepPayment({ info: order.info, id, secret });
    const failure = await errorOf(cardService.confirm(secret, country));
    const declined = { error: failure ? explainCardError(failure) : '' };
    if (failure && isCancelled(failure)) return declined;

    const end = failure ? await endPayment(order.store, reportCardError(failure)) : 'paid';
    // Whoever has left the form is told as of any open payment.
    if (end === 'paid' && !this.isOpen) return 'late';
    if (end === 'paid') await forgetPayment();
    if (end === 'paid' || end === 'checking') return end;
    if (id && end === 'void') this.startAnew(order);
    if (id) void LogService.sendLogPaymentErrorEvent();
    return declined;
  }

  private startAnew(order: Order) {
    this.isInDoubt = false;
    if (this.isOpen) order.restart();
  }

  private async saveCard(order: Order, country: string): Promise<Outcome> {
    let secret = await this.getSetup(order);
    if (!secret) {
      this.setup = undefined;
      secret = await this.getSetup(order);
    }
    if (!secret || !this.isOpen) return { error: 'error_service_unavailable' };
    return this.useCard(order, secret, country);
  }

  private getSetup({ info, createSetup }: Order) {
    if (this.setup?.offer !== info.id) this.setup = { offer: info.id, secret: createSetup() };
    return this.setup.secret;
  }
}
