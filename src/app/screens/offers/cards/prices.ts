import { formatMoney, toNumber, type PricedOffer } from '@dmrdev/valtry';

import {
  getDailyPrice,
  getMonthlyPrice,
  getWeeklyPrice,
  getYearlyPrice,
  type Period,
} from '@/app/helpers/prices';

type Priced = Pick<PricedOffer, 'periodicity' | 'pricePerPeriod' | 'currency'>;

/** From the shortest period to the longest. */
const PRICE_PER = {
  day: getDailyPrice,
  week: getWeeklyPrice,
  month: getMonthlyPrice,
  year: getYearlyPrice,
};

/** Prices are compared in the shortest period that is on offer. */
export const getDisplayPeriod = (offers: Priced[]) =>
  (Object.keys(PRICE_PER) as Period[]).find((period) =>
    offers.some(({ periodicity }) => periodicity === period),
  ) ?? 'year';

/** In these a whole amount is shown as one cent less. */
const NEVER_WHOLE = ['USD', 'EUR', 'GBP'];

/** Empty where there is no price. */
export function formatPricePer(period: string, offer: Priced) {
  const { pricePerPeriod, periodicity = '', currency = '' } = offer;
  const price = PRICE_PER[period as Period]?.(toNumber(pricePerPeriod), periodicity);
  if (!price) return '';
  const shown = NEVER_WHOLE.includes(currency) && Number.isInteger(price) ? price - 0.01 : price;
  const digits = { minimumFractionDigits: 0, maximumFractionDigits: 2 };
  return formatMoney(Number((shown * 100).toFixed(2)) / 100, currency, digits);
}

/** Cut off after the cents, not rounded. */
export const getCutWeeklyPrice = ({ pricePerPeriod, periodicity = '' }: Priced) =>
  Math.floor(getWeeklyPrice(toNumber(pricePerPeriod), periodicity) * 100) / 100;
