import { explainCardError } from './card-errors';

test.each([
  [{ type: 'card_error', declineCode: 'insufficient_funds' }, 'stripe_insufficient_funds'],
  [{ type: 'card_error', localizedMessage: 'Declined.' }, 'Declined.'],
  [{ type: 'card_error' }, 'your_card_information_not_match'],
  // Nobody has looked at the card.
  [{ code: 'Failed' }, 'payment_failed'],
])('%j reads %s', (error, text) => {
  expect(explainCardError(error)).toBe(text);
});
