/*
 * Lets a member open, change, cancel and check a payment intent, for passes and for packs alike.
 * Each order is read from the request and priced afresh before `books` opens an intent or an open
 * one is altered. The confirm routes only report whether an intent has already succeeded; no route
 * here sets that status. Free trials go through the set-up routes, as intents with an amount of 0.
 */
import { done, type Area } from '../areas/area';
import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import type { Intent } from './books';
import { findPack, findPlan } from './price-list';

interface Order {
  Body: {
    pass?: string;
    product_id?: string;
    offerid?: string;
    promo_code?: string;
    payment_intent_id?: string;
    to_confirm?: string;
    cancel?: string;
  };
}

const reply = ({ id, secret, item, status }: Intent) => ({
  paymentIntent: {
    id,
    client_secret: secret,
    pass_id: item.id,
    ...(status === 'canceled' && { canceled: true }),
  },
});

/** The service's side of a payment. None of it grants anything: only the card service does. */
export const intentArea: Area = (app, { books }) => {
  function readOrder(member: Member, body: Order['Body']) {
    const promoCode = body.promo_code ?? '';
    // A plan wins over a pack when both are named, and `pass` over `offerid`.
    const plan = findPlan(body.pass ?? body.offerid);
    const item = plan ?? findPack(body.product_id);
    const isHeld = plan && member.premium && books.passOf(member)?.planId === plan.id;
    // Plan 31 without SALAAM is refused, while plan 11 has no code of its own, so a stray promo
    // code does not stop it.
    if (!item || isHeld || (plan?.code && plan.code !== promoCode))
      throw new Refusal(400, 'promo_not_available');
    return { member, item, promoCode, amount: books.priceFor(member, item) };
  }

  function intentOf(member: Member, id = '') {
    const intent = books.intents.get(id);
    // Another member's intent, and a trial's with its amount of 0, are refused just like an
    // unknown id.
    if (intent?.member !== member || !intent.amount) throw new Refusal(400, 'payment_failed');
    return intent;
  }

  for (const [area, update] of [
    ['payment', 'update'],
    ['product-payment', 'update-intent'],
  ]) {
    app.post<Order>(`/v4/${area}/create-intent`, ({ member, body }) =>
      reply(books.open(readOrder(member, body))),
    );

    app.post<Order>(`/v4/${area}/${update}`, ({ member, body }) => {
      const intent = intentOf(member, body.payment_intent_id);
      // A finished intent is returned as it stands, so a late cancel cannot undo a payment.
      if (intent.status === 'succeeded' || intent.status === 'canceled') return reply(intent);
      // Otherwise the same object takes the new order and keeps its id and secret. An update
      // without `to_confirm` takes an earlier announcement back.
      if (body.cancel) intent.status = 'canceled';
      else Object.assign(intent, readOrder(member, body), { isAnnounced: body.to_confirm === '1' });
      return reply(intent);
    });

    app.post<Order>(`/v4/${area}/confirm`, ({ member, body }) => {
      if (intentOf(member, body.payment_intent_id).status !== 'succeeded')
        throw new Refusal(400, 'payment_failed');
      return done('payment_success');
    });
  }

  app.post<Order>('/v4/subscribe/setup-intent', ({ member, body }) => {
    const order = readOrder(member, body);
    if (!('freeTrial' in order.item) || books.hasBought(member, order.item))
      throw new Refusal(400, 'promo_not_available');
    return { setupIntent: { client_secret: books.open({ ...order, amount: 0 }).secret } };
  });

  app.get('/v4/subscribe/setup-intent', ({ member }) => {
    // A Map keeps the order of insertion, so the last match is the newest set-up.
    const last = [...books.intents.values()].findLast(
      (one) => one.member === member && !one.amount,
    );
    return { setupIntent: last && { status: last.status } };
  });
};
