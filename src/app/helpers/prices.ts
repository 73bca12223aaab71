export type Period = 'day' | 'week' | 'month' | 'year';

/** How many shorter periods a longer one holds; a month counts as four weeks. */
const COUNTS: Partial<Record<string, Partial<Record<string, number>>>> = {
  week: { day: 7 },
  month: { day: 30, week: 4 },
  year: { day: 365, week: 52, month: 12 },
};

const pricePer =
  (target: Period) =>
  (price: number | undefined, period: string): number => {
    if (!price) return 0;
    const shorter = COUNTS[period]?.[target];
    return shorter ? price / shorter : price * (COUNTS[target]?.[period] ?? 1);
  };

export const getDailyPrice = pricePer('day');
export const getWeeklyPrice = pricePer('week');
export const getMonthlyPrice = pricePer('month');
export const getYearlyPrice = pricePer('year');

const DAYS_A_MONTH = 30.436875;
const DAYS_OF_LETTER = { D: 1, W: 7, M: DAYS_A_MONTH };
const DAYS_OF_UNIT: Partial<Record<string, number>> = { day: 1, week: 7, month: DAYS_A_MONTH };

/** How long a trial such as "7D", "2W" or "1M" lasts; a longer unit that has begun counts whole. */
export function getFreeTrialPeriod(code?: string | null, unit = 'day') {
  const [, count, letter] = /^(\d+)([DWM])$/.exec(code?.toUpperCase() ?? '') ?? [];
  const [from, to] = [DAYS_OF_LETTER[letter as keyof typeof DAYS_OF_LETTER], DAYS_OF_UNIT[unit]];
  if (!from || !to) return 0;
  return (from < to ? Math.ceil : Math.round)((Number(count) * from) / to);
}

// No screen uses these at the moment.

const CURRENCY = '[$\u00a2-\u00a5₩\u20a0-\u20cf]+';

export const getCurrencySymbol = (price: string) => price.replace(/[\d,. ]/g, '');

export function extractMoney(price?: string) {
  const amount = price?.match(/\d+([.,]\d+)?/)?.[0];
  const currency = amount && price?.replace(amount, '');
  return currency ? { amount, currency } : null;
}

/** Cuts a price, in whatever way a store or a server writes it, into the parts of an offer card. */
export function splitPrice(price?: string) {
  const text = price?.trim() ?? '';
  const symbol = text.match(`^${CURRENCY}`)?.[0] ?? text.match(`${CURRENCY}$`)?.[0] ?? '€';
  const digits = text.replace(/[^\d.,]/g, '').replace(/(\d)[.,](?=\d{3})/g, '$1');
  const at = Math.max(digits.lastIndexOf('.'), digits.lastIndexOf(','));
  const separator = digits[at] === ',' ? ',' : '.';
  const integer = at < 0 ? digits : digits.slice(0, at);
  return {
    integer: integer.replace(/\D/g, '') || '0',
    decimal: (at < 0 ? '' : digits.slice(at + 1)).padEnd(2, '0').slice(0, 2),
    separator,
    thousandsSeparator: separator === ',' ? '.' : ',',
    symbol,
  };
}

/** The sign that parts whole units from the rest. */
export const detectDelimiter = (price: string) =>
  price.match(/[.,]/)?.[0] ?? price.match(/[^\da-z]/i)?.[0] ?? ',';
