export type Field = 'number' | 'expiration' | 'cvc' | 'country' | 'postalCode';
export type Card = Record<Field, string>;

export const digitsOf = (text: string) => text.replace(/\D/g, '');

const inGroups = (text: string, size: number, most: number, separator: string) =>
  (
    digitsOf(text)
      .slice(0, most)
      .match(new RegExp(`.{1,${size}}`, 'g')) ?? []
  ).join(separator);

/** What a field shows of what was typed. */
export const TIDY: Record<Field, (text: string) => string> = {
  number: (text) => inGroups(text, 4, 19, ' '),
  expiration: (text) =>
    inGroups(text.replace(/^([2-9]|1(?=\/))/, '0$1').replace(/\/20(?=\d\d)/, '/'), 2, 4, '/'),
  cvc: (text) => digitsOf(text).slice(0, 4),
  country: (text) =>
    text
      .replace(/[^a-z]/gi, '')
      .slice(0, 2)
      .toUpperCase(),
  postalCode: (text) => text.toUpperCase(),
};

export const needsPostalCode = (country: string) => ['GB', 'UK', 'US', 'CA'].includes(country);

function hasCheckDigit(digits: string) {
  const weighted = [...digits].reverse().map((digit, place) => Number(digit) * (1 + (place % 2)));
  return weighted.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

/** A card is good until its month is over. */
function isToCome(expiration: string, now: Date) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(expiration) ?? [];
  return new Date(2000 + Number(year), Number(month)) > now;
}

export function findWrongFields(card: Card, now = new Date()): Field[] {
  const number = digitsOf(card.number);
  const isRight: Record<Field, boolean> = {
    number: number.length >= 14 && hasCheckDigit(number),
    expiration: isToCome(card.expiration, now),
    cvc: card.cvc.length >= 3,
    country: card.country.length === 2,
    postalCode: !needsPostalCode(card.country) || card.postalCode.trim().length >= 3,
  };
  return (Object.keys(isRight) as Field[]).filter((field) => !isRight[field]);
}
