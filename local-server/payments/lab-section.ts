/*
 * Builds the HTML that lists what to type in when trying out payments: test cards, promo codes and
 * the promotions that need no code. The rows come from the price list and the code table, so an
 * entry added there appears here too.
 */
import { TEST_CARDS } from './card-service';
import { PROMOTIONS } from './price-list';
import { PROMO_CODES } from './promo-codes';

/**
 * The key type makes a card without a label a compile error.
 */
const CARDS: Record<keyof typeof TEST_CARDS, string> = {
  pays: 'Pays',
  declined: 'Is declined',
  insufficientFunds: 'Lacks the funds',
  asksTheBank: 'Asks for the bank’s page',
};

const rows = [
  ...Object.entries(TEST_CARDS).map(([name, number]) => [number, CARDS[name as 'pays']]),
  ...Object.entries(PROMO_CODES).map(([code, { en }]) => [code, `Promo code: ${en}`]),
  ...PROMOTIONS.filter(({ code }) => !code).map(({ id, discount, months }) => [
    `subscription/${id}`,
    `As the target of a message’s button, above: ${discount}% off ${months === 1 ? 'the first month' : `${months} months`}`,
  ]),
];

export const PAYMENT_SECTION = `<h2>Paying</h2>
  <p>Any date to come and any three digits go with these cards. Every other card is declined.</p>
  <table>${rows.map(([what, effect]) => `<tr><td>${what}<td>${effect}</tr>`).join('')}</table>`;
