import { getPreferredLocales } from '@/platform/locale';

/** A written amount, cut into what is drawn apart. */
export interface Money {
  /** With its sign and its group separators. */
  integer: string;
  /** With their separator: ",99". */
  decimals: string;
  /** The symbol, or else the three-letter code. */
  unit: string;
  value: number;
}

const AMOUNT = /^(-?)([^\d\s-]*)\s*(-?)(\d+(?:[\s.,'’]\d{3})*)([.,]\d{1,2})?\s*([^\d\s]*)$/;
const DIRECTION_MARKS = /[\u200e\u200f\u061c]/g;

/** Reads "59,99€", "$1,299.00" and "USD 5"; null for a text that is no amount. */
export function parseMoney(text = ''): Money | null {
  const match = AMOUNT.exec(text.replace(DIRECTION_MARKS, '').trim());
  if (!match) return null;
  const [, minus, before, innerMinus, digits, decimals = '', after] = match;
  const sign = minus || innerMinus;
  const value = Number(`${sign}${digits.replace(/\D/g, '')}.${decimals.slice(1)}`);
  return { integer: sign + digits, decimals, unit: before || after, value };
}

const CURRENCIES: Partial<Record<string, string>> = { $: 'USD', '£': 'GBP', '₺': 'TRY' };

export const currencyOf = (unit: string) =>
  /^[A-Z]{3}$/.test(unit) ? unit : (CURRENCIES[unit] ?? 'EUR');

let deviceLocale: string | undefined;

function readLocale() {
  const [first] = getPreferredLocales();
  return first ? [first.language, first.region].filter(Boolean).join('-') : 'fr-FR';
}

/** As the device writes amounts, but always in digits that `parseMoney` can read. */
export const formatMoney = (value: number, currency?: string, digits?: Intl.NumberFormatOptions) =>
  new Intl.NumberFormat((deviceLocale ??= readLocale()), {
    style: 'currency',
    currency: currency || 'EUR',
    numberingSystem: 'latn',
    ...digits,
  }).format(value);
