/** All that is on sale, with its price in euros. The app never names an amount. */

export interface Plan {
  id: number;
  months: number;
  price: number;
  isElite?: boolean;
  popular?: boolean;
  /** Percent off the first payment, once for each member. */
  discount?: number;
  /** Presented as "the first month at…". */
  isFirstMonth?: boolean;
  /** Sold only with this promo code. */
  code?: string;
  /** Such as "7D": the card is saved, and nothing is charged yet. */
  freeTrial?: string;
}

export const PLUS: Plan[] = [
  { id: 11, months: 1, price: 29.99 },
  { id: 12, months: 3, price: 59.99, popular: true },
  { id: 13, months: 6, price: 89.99 },
];
export const ELITE: Plan[] = [
  { id: 21, months: 1, price: 49.99, isElite: true },
  { id: 22, months: 3, price: 79.99, isElite: true, popular: true },
  { id: 23, months: 6, price: 109.99, isElite: true },
];

/** What comes with each pass. */
export const INCLUDED = {
  plus: { superInvitations: 2, boosts: 1 },
  elite: { superInvitations: 10, boosts: 5 },
};

export const HALF_PRICE: Plan = { id: 43, months: 1, price: 29.99, discount: 50 };

/** Looked up by their id in Base64, as links and promo codes give it. */
export const PROMOTIONS: Plan[] = [
  { id: 31, months: 3, price: 59.99, discount: 30, code: 'SALAAM' },
  { id: 32, months: 1, price: 29.99, freeTrial: '7D', code: 'TRIAL7' },
  { id: 41, months: 3, price: 59.99, discount: 20 },
  { id: 42, months: 1, price: 29.99, discount: 40, isFirstMonth: true },
  HALF_PRICE,
];

export const findPlan = (id: unknown) =>
  [...PLUS, ...ELITE, ...PROMOTIONS].find((plan) => String(plan.id) === id);

/** The price of each pack, by the pieces in it; for incognito, by its months. */
const PACKS = {
  back_profile: { 5: 2.99, 20: 7.99 },
  boost_profile: { 1: 4.99, 5: 19.99, 10: 29.99 },
  incognito: { 1: 9.99, 3: 21 },
  super_invitation: { 3: 5.99, 10: 14.99, 25: 29.99 },
};

export interface Pack {
  id: string;
  group: keyof typeof PACKS;
  count: number;
  price: number;
}

export const PRODUCTS: Pack[] = Object.entries(PACKS).flatMap(([group, prices]) =>
  Object.entries(prices).map(([count, price]) => ({
    id: `${group}_${count}`,
    group: group as Pack['group'],
    count: Number(count),
    price,
  })),
);

export const findPack = (id: unknown) => PRODUCTS.find((pack) => pack.id === id);
