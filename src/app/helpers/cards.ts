type Brands = [name: string, begins: RegExp][];

const PREFIXES: Brands = [
  ['Visa', /^4/],
  ['Mastercard', /^5[1-5]|^(222[1-9]|22[3-9]\d|2[3-6]\d\d|27[01]\d|2720)\d{12}$/],
  ['AMEX', /^3[47]/],
  ['Discover', /^(6011|65|622(12[6-9]|1[3-9]\d|[2-8]\d\d|9[01]\d|92[0-5]))/],
  ['Diners', /^36/],
  ['Diners - Carte Blanche', /^30[0-5]/],
  ['JCB', /^35(2[89]|[3-8]\d)/],
];

const CHECKED_PREFIXES: Brands = [
  ['VISA', /^4\d{5}/],
  ['MASTERCARD', /^5[1-5]\d{4}/],
  ['AMEX', /^3[47]\d{3}/],
  ['MAESTRO', /^(5[0678]\d{4}|6\d{5})/],
];

const RUPAY = [
  [508500, 508999],
  [606985, 607984],
  [608001, 608500],
  [652150, 653149],
];

const findBrand = (brands: Brands, text: string) =>
  brands.find(([, begins]) => begins.test(text))?.[0] ?? '';

/** The brand that the first digits tell, while the number is still being typed. */
export const GetCardType = (text: string) => findBrand(PREFIXES, text);

function hasCheckDigit(text: string) {
  const digits = Array.from(text.replace(/\D/g, ''), Number).reverse();
  const sum = digits.reduce((total, digit, i) => {
    const value = i % 2 ? digit * 2 : digit;
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

export { checkCbNumber, checkCVVbNumber } from '@dmrdev/valtry/helpers/validators';

// No screen uses this at the moment.

/** The brand of a complete number; empty when its check digit is wrong. */
export function getCardType(text: string) {
  if (!/^[\d\s-]+$/.test(text) || !hasCheckDigit(text)) return '';
  const head = /^\d{6}/.test(text) ? Number(text.slice(0, 6)) : 0;
  if (RUPAY.some(([from, to]) => head >= from && head <= to)) return 'RUPAY';
  return findBrand(CHECKED_PREFIXES, text);
}
