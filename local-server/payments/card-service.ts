/*
 * Plays the card company's interface and the bank's confirmation page on top of the intents in
 * `books`. The app reads an intent or confirms it with a card number; depending on the number, the
 * intent is settled, declined or left waiting for the bank. In the last case the reply carries the
 * address of the bank page, where accepting settles the intent and refusing sends it back for
 * another card. Each step finds the intent by id and secret together.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';

import { readSettings } from '../../build-settings';
import type { Area } from '../areas/area';
import { open } from '../http/server';
import { escapeHtml, htmlPage } from '../lab/html';
import { inLanguage } from '../world/texts';
import type { Intent } from './books';
import { wordPrice } from './currency';

/** Every other card is declined: no real one can pay here. */
export const TEST_CARDS = {
  pays: '4242 4242 4242 4242',
  declined: '4000 0000 0000 0002',
  insufficientFunds: '4000 0000 0000 9995',
  asksTheBank: '4000 0025 0000 3155',
};

const DECLINED = { en: 'Your card was declined.', fr: 'Votre carte a été refusée.' };
const NOT_APPROVED = {
  en: 'Your bank did not approve the payment.',
  fr: 'Votre banque n’a pas validé le paiement.',
};

/**
 * The secret may come in the query or in the body; `answer` comes from the form of the bank page.
 */
interface Fields {
  client_secret?: string;
  answer?: string;
  payment_method_data?: { card?: { number?: string } };
}
type Call = { Params: { id: string }; Querystring: Fields; Body: Fields };

const refuse = (reply: FastifyReply, status: number, code: string, message: string) =>
  reply.status(status).send({ error: { type: 'invalid_request_error', code, message } });

/** Stands in for the card company and the member's bank. It keeps nothing of a card. */
export const cardServiceArea: Area = (app, { books, brand }) => {
  // Keeps the settings whose name starts with `cardKey` and ends with the brand in any case, so
  // `cardKeySelvane` counts for `selvane`. They are stored as the whole header value, ready to be
  // compared.
  const keys = Object.entries(readSettings(process.env))
    .filter(([name]) => name.startsWith('cardKey') && name.toLowerCase().endsWith(brand))
    .map(([, key]) => `Bearer ${key}`);

  function intentOf({ params, query, body }: FastifyRequest<Call>) {
    const intent = books.intents.get(params.id);
    // A wrong secret gives the same result as an unknown id. The body goes before the query, and a
    // GET request has no body, hence the `?.`.
    return intent?.secret === (body?.client_secret ?? query.client_secret) ? intent : undefined;
  }

  // The field for the error depends on the kind of intent: ids with `pi` report a payment error,
  // those with `seti` a setup error. `next_action` is filled only while the bank's answer is
  // awaited.
  function describe({ id, secret, status, refusal }: Intent, request: FastifyRequest) {
    const url = `${request.protocol}://${request.host}/v1/bank/${id}?client_secret=${secret}`;
    return {
      id,
      status,
      [id.startsWith('pi') ? 'last_payment_error' : 'last_setup_error']: refusal,
      next_action: status === 'requires_action' ? { redirect_to_url: { url } } : null,
    };
  }

  type Handler = (intent: Intent, request: FastifyRequest<Call>, reply: FastifyReply) => unknown;
  // Wraps a handler so that it runs only with a known key and an existing intent of the right
  // kind. The key is checked first, so without one nobody learns whether an intent exists.
  const checked =
    (prefix: string, handle: Handler) => (request: FastifyRequest<Call>, reply: FastifyReply) => {
      if (!keys.includes(request.headers.authorization ?? ''))
        return refuse(reply, 401, 'api_key_invalid', 'Invalid API key.');
      const intent = intentOf(request);
      // An intent that only saves a card is not found under the path for payments, nor the other
      // way round.
      if (!intent?.id.startsWith(prefix))
        return refuse(reply, 404, 'resource_missing', 'No such intent.');
      return handle(intent, request, reply);
    };

  const confirm: Handler = (intent, request, reply) => {
    // `Books.open` marks intents of amount 0 as announced from the start; the others need the
    // announcement first. Refusing settled ones keeps a repeated request from selling twice, and
    // canceled ones include passes that another purchase made needless.
    if (!intent.isAnnounced || intent.status === 'succeeded' || intent.status === 'canceled')
      return refuse(reply, 400, 'intent_unexpected_state', 'This intent cannot be confirmed.');
    const number = request.body.payment_method_data?.card?.number;
    // The test cards are written with spaces but compared without them, so `4242424242424242`
    // pays. A missing number matches none and is declined.
    const is = (card: string) => card.replaceAll(' ', '') === number;
    // Clears what an earlier attempt left, or a later success would still be described with the
    // old error.
    intent.refusal = undefined;
    if (is(TEST_CARDS.pays)) books.settle(intent);
    else if (is(TEST_CARDS.asksTheBank)) intent.status = 'requires_action';
    else {
      // The intent stays open, so the member can try again with another card.
      intent.status = 'requires_payment_method';
      intent.refusal = {
        type: 'card_error',
        code: 'card_declined',
        decline_code: is(TEST_CARDS.insufficientFunds) ? 'insufficient_funds' : 'generic_decline',
        message: inLanguage(DECLINED, intent.member.language),
      };
      return reply.status(402).send({ error: intent.refusal });
    }
    // `settle` changes the intent itself, so the description already shows the new status.
    return describe(intent, request);
  };

  for (const [path, prefix] of [
    ['/v1/payment_intents/:id', 'pi'],
    ['/v1/setup_intents/:id', 'seti'],
  ]) {
    app.get<Call>(path, open, checked(prefix, describe));
    app.post<Call>(`${path}/confirm`, open, checked(prefix, confirm));
  }

  // GET shows the question and POST takes the answer at the same address. The route goes without
  // `checked` because a browser that opens the page sends no key; the secret in the address
  // identifies the intent.
  app.route<Call>({
    ...open,
    method: ['GET', 'POST'],
    url: '/v1/bank/:id',
    handler(request, reply) {
      const intent = intentOf(request);
      const answer = request.body?.answer;
      // Settling ends the `requires_action` status, so sending the form a second time sells
      // nothing more.
      if (intent?.status === 'requires_action' && answer === 'accept') books.settle(intent);
      else if (intent?.status === 'requires_action' && answer) {
        intent.status = 'requires_payment_method';
        const message = inLanguage(NOT_APPROVED, intent.member.language);
        intent.refusal = { type: 'card_error', code: 'authentication_failure', message };
      }
      // The page is built after the answer has been applied, so whoever has just answered reads
      // that nothing is left to do.
      return reply.type('text/html').send(htmlPage('Test bank', bankPage(intent), ''));
    },
  });
};

function bankPage(intent?: Intent) {
  // An unknown intent, a wrong secret and an answered question all end up here.
  if (intent?.status !== 'requires_action') return '<h1>Test bank</h1><p>Nothing left to do.</p>';
  // An amount of 0 only saves the card, so there is no price to word.
  const question = intent.amount
    ? `pay ${wordPrice(intent.member, intent.amount)}`
    : 'save your card for later payments';
  // The form names no address, so it posts back to the current one and keeps the secret in its
  // query.
  return `<h1>Test bank</h1><p>${escapeHtml(intent.member.name)}, do you want to ${question}?</p>
    <form method="post" class="choices">
      <button name="answer" value="accept">Accept</button>
      <button name="answer" value="refuse">Refuse</button>
    </form>`;
}
