import { Offer, parseMoney, priceOffer, writeAmount } from '@dmrdev/valtry';

import { formatPricePer, getCutWeeklyPrice, getDisplayPeriod } from './prices';

test.each([
  ['week', 'month', 40, 'EUR', '€9.99'],
  ['month', 'year', 119.88, 'EUR', '€9.99'],
  ['day', 'month', 19.99, 'EUR', '€0.67'],
  ['year', 'week', 1.1, 'GBP', '£57.2'],
  ['month', 'month', 10, '', '€10'],
  ['month', 'month', 0, 'EUR', ''],
])('per %s, a %s at %d %s reads "%s"', (period, periodicity, pricePerPeriod, currency, shown) => {
  expect(formatPricePer(period, { periodicity, pricePerPeriod, currency })).toBe(shown);
});

test('offers are compared in the shortest period, and a weekly price is never rounded up', () => {
  const periods = (...names: string[]) => names.map((periodicity) => ({ periodicity }));
  expect(getDisplayPeriod(periods('month', 'week', 'season'))).toBe('week');
  expect(getDisplayPeriod(periods('season'))).toBe('year');
  expect(getCutWeeklyPrice({ periodicity: 'month', pricePerPeriod: 14.99 })).toBe(3.74);
});

test.each([
  ['59,99€', '€59.99', '€20'],
  ['59,99', '€59.99', '€20'],
  ['US$59.99', 'US$59.99', 'US$20'],
  ['CA$59.99', 'CA$59.99', 'CA$20'],
  ['599,90 kr.', '599.90 kr.', '199.97 kr.'],
  // Canadian ones, say.
  ['59,99 $', '$59.99', '$20'],
  ['459,50 лв.', '459.50 лв.', '153.17 лв.'],
  ['59,90 zł', '59.90 zł', '19.97 zł'],
  ['15 000 F CFA', '15,000 F CFA', '5,000 F CFA'],
  ['15 000 XOF', 'F CFA 15,000', 'F CFA 5,000'],
  ['15,000 IQD', 'IQD 15,000', 'IQD 5,000'],
  ['SEK 599.90', 'SEK 599.90', 'SEK 199.97'],
  ['59,990 DT', 'TND 59.990', 'TND 20'],
  ['R$59.99', 'R$59.99', 'R$20'],
])('a pass for %s keeps its currency: %s, %s a month', (total, whole, monthly) => {
  const offer = priceOffer({ ...new Offer(), total, month: 3 });
  const plain = (text?: string) => text?.replace(/\s/g, ' ');
  expect(plain(offer.localizedPrice)).toBe(whole);
  expect(plain(formatPricePer('month', offer))).toBe(monthly);
});

test.each([
  ['59,99€', { integer: '59', decimals: ',99', unit: '€', value: 59.99 }],
  ['$1,299.00', { integer: '1,299', decimals: '.00', unit: '$', value: 1299 }],
  ['1\u202f299,5\u00a0kr.', { integer: '1\u202f299', decimals: ',5', unit: 'kr.', value: 1299.5 }],
  ['59,990\u00a0DT', { integer: '59', decimals: ',990', unit: 'DT', value: 59.99 }],
  ['TND 1,259.990', { integer: '1,259', decimals: '.990', unit: 'TND', value: 1259.99 }],
  ['USD 5', { integer: '5', decimals: '', unit: 'USD', value: 5 }],
  ['free', null],
])('reads the amount %s', (text, money) => {
  expect(parseMoney(text)).toEqual(money);
});

test.each([
  ['€49.99', '49.99\u00a0€'],
  ['49,99 €', '49,99\u00a0€'],
  ['CA$1,299.00', '1,299.00\u00a0CA$'],
  ['TND 59.990', '59.990\u00a0TND'],
  ['59.99', '59.99'],
  ['free', 'free'],
])('sentences show the amount %s as %s', (text, shown) => expect(writeAmount(text)).toBe(shown));

test('a price says what it is a discount of, also where ids and months come as texts', () => {
  const month = new Offer({ id: 7, total: '30 €', month: '1' });
  const half = new Offer({ id: 8, total: '15 €', month: '1', base_from_offerid: '7' });
  const priced = priceOffer(half, [month, half]);
  expect(priced).toMatchObject({ periodNumber: 1, pricePerPeriod: 15 });
  expect(parseMoney(priced.localizedBasePrice)?.value).toBe(30);
  const whole = new Offer({ total: '30 €', regular_total: '30 €', discount: '0' });
  expect(priceOffer(whole).localizedBasePrice).toBe('');
});
