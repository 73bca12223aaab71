/*
 * Turns the server's offers and products into entries with numeric and localized prices. An
 * offer's price is a text with its unit and has to be parsed, while a product has its amount and
 * currency in separate fields. An offer whose price can't be read stays in the list unpriced, but
 * a product without a usable price is dropped.
 */
import { sameId } from '../core/state/ids';
import { toNumber } from '../helpers/received';
import { buildList } from '../core/build-list';
import { currencyOf, formatMoney, parseMoney } from './money';
import type {
  PricedOffer,
  PricedProduct,
  PricedProducts,
  Product,
  ProductCatalogue,
} from './product-actions';
import type { Offer } from './records';

/**
 * Turns a fraction of a month into weeks: a `month` of 0.25 gives 1 week, and 0.5 gives 2.
 */
const WEEKS_A_MONTH = 4;

/** A price in the server's words, as the device writes it; empty if it is none. */
export function localizePrice(text?: string) {
  const money = parseMoney(text);
  return money ? formatMoney(money.value, currencyOf(money.unit)) : '';
}

/** `others` may hold the offer that this one is a discount of. */
export function priceOffer(offer: Offer, others: Offer[] = []): PricedOffer {
  // The id becomes a text even if no price is found, as `PricedOffer` demands.
  const plain = { ...offer, id: String(offer.id) };
  const money = parseMoney(offer.total);
  if (!money) return plain;
  const currency = currencyOf(money.unit);
  const months = toNumber(offer.month);
  const isWeekly = months < 1;
  // A total of 30 for 3 months gives 10 a month; a total of 8 with a `month` of 0.5 gives 8 / 2 =
  // 4 a week.
  const periodNumber = isWeekly ? months * WEEKS_A_MONTH : months;
  const pricePerPeriod = money.value / periodNumber;
  // Undefined if the base offer isn't among `others`. The price before the discount then comes
  // from `regularTotal`, provided that `discount` isn't 0.
  const base = others.find(({ id }) => sameId(id, offer.baseFromOfferId));
  return {
    ...plain,
    price: money.value,
    currency,
    localizedPrice: formatMoney(money.value, currency),
    periodNumber,
    periodicity: isWeekly ? 'week' : 'month',
    pricePerPeriod,
    localizedPricePerPeriod: formatMoney(pricePerPeriod, currency),
    localizedBasePrice: localizePrice(
      base?.total ?? (toNumber(offer.discount) ? offer.regularTotal : ''),
    ),
  };
}

/**
 * Returns a list of one or none, so that `priceAll` can flatten away the packs without a price.
 */
function priceProduct({ id, name, number, ...cost }: Product): PricedProduct[] {
  const price = toNumber(cost.price);
  // Nobody is asked to pay a price that isn't known.
  if (!(price > 0)) return [];
  const currency = cost.currency || 'EUR';
  // A missing, zero or unreadable number counts as one piece, so the division below never meets 0.
  // A pack of 5 for 20 has a unit price of 4, which is also written out; for a single piece that
  // text stays empty.
  const count = Number(number) || 1;
  return [
    {
      id: String(id),
      name,
      count,
      price,
      currency,
      localizedPrice: formatMoney(price, currency),
      unitPrice: price / count,
      localizedUnitPrice: count > 1 ? formatMoney(price / count, currency) : '',
    },
  ];
}

/**
 * A group that is undefined in the catalogue becomes an empty list through the default.
 */
const priceAll = (products: Product[] = []) =>
  buildList('products', products, priceProduct, (priced) => priced.length).flat();

/**
 * Names the groups one by one, so the result has all four even if the catalogue has fewer. A new
 * group must be added here as well.
 */
export const priceProducts = (catalogue: ProductCatalogue): PricedProducts => ({
  back_profile: priceAll(catalogue.back_profile),
  boost_profile: priceAll(catalogue.boost_profile),
  incognito: priceAll(catalogue.incognito),
  super_invitation: priceAll(catalogue.super_invitation),
});
