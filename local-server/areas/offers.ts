/*
 * Answers what can be bought and what a member already has: passes, single packs, the running
 * subscription and the table of benefits. Prices come from the price list and from `books`, are
 * converted to the member's currency and then put into words for display. `offer` and `product`
 * shape one item each and share `counted` for names such as "3 months". Buying is not done here;
 * the routes only describe, except for the free offer, which raises the member's balances
 * directly.
 */
import { currencyOf, toCurrency, wordPrice } from '../payments/currency';
import {
  ELITE,
  INCLUDED,
  PLUS,
  PRODUCTS,
  PROMOTIONS,
  findPack,
  type Pack,
  type Plan,
} from '../payments/price-list';
import type { OfferReply } from '../types';
import type { Member } from '../world/member';
import { inLanguage, type Words } from '../world/texts';
import { DAY } from '../world/time';
import type { World } from '../world/world';
import type { Area } from './area';

/** Dictionary keys. */
const PROMO_BENEFITS = ['unlimited_conversations', 'access_advanced_filters', 'be_seen_first'];

/** What is on sale. `payments/` takes the money. */
export const offerArea: Area = (app, world) => {
  type List = { Querystring: { type?: string; code?: string } };
  app.get<List>('/v4/offers/list', ({ member, query }) => {
    // Each plan is priced for this member, so the same list can read differently for two members.
    const list = (plans: Plan[]) => plans.map((plan) => offer(world, member, plan));
    const payment = { can_credit_card: true, support_alternative_billing: false };
    if (query.type === 'promo') {
      // The code of a promotion is its plan id in base64: "MTI=" decodes to "12" and selects the
      // plan with id 12. Ids are compared as text, and a code that matches nothing gives an empty
      // offer list.
      const id = Buffer.from(query.code ?? '', 'base64').toString();
      const found = PROMOTIONS.filter((plan) => String(plan.id) === id);
      // True as soon as the member has bought one of the plans found.
      const promo_used = found.some((plan) => world.books.hasBought(member, plan));
      const offers = { offer: list(found) };
      return { CONTENT: { offers, promo_used, promo_benefits: PROMO_BENEFITS, ...payment } };
    }
    // The switch shortens the choice to the first two Plus plans and no Elite ones.
    const hasTwo = world.isOn(member, 'twoOffers');
    return {
      CONTENT: {
        offers: { offer: list(hasTwo ? PLUS.slice(0, 2) : PLUS) },
        elite_offers: list(hasTwo ? [] : ELITE),
        benefits: benefits(member),
        ...payment,
      },
    };
  });

  app.get('/v4/payment/can', ({ member }) => ({
    CONTENT: { force_reset_token: world.isOn(member, 'forceResetToken') },
  }));

  type Catalogue = { Querystring: { product_id?: string } };
  app.get<Catalogue>('/v4/appstore/products', ({ member, query }) => {
    const pack = findPack(query.product_id);
    // With a product id the answer is that one product, and an id that names no pack leaves
    // `product` undefined. Without an id the whole catalogue is returned, grouped.
    if (query.product_id) return { product: pack && product(member, pack), can_credit_card: true };
    const products: Record<string, object[]> = {};
    // Creates the list of a group when its first pack turns up, so groups without packs do not
    // appear.
    for (const one of PRODUCTS) (products[one.group] ??= []).push(product(member, one));
    return { products };
  });

  // Without a pass, `result` is an empty object and not null.
  app.get('/v4/account/all', ({ member }) => ({
    META: { params: { result: member.premium ? { abonnement: subscription(world, member) } : {} } },
  }));

  type FreeOffer = { Params: { type: string } };
  app.post<FreeOffer>('/v4/offer-free/:type', ({ member }) => {
    // Adds to what the member has left instead of setting it: 2 boosts become 5.
    member.boostsLeft += 3;
    member.superInvitationsLeft += 5;
    return { success: { message: '' } };
  });
};

/**
 * Singular first, then plural, the order that `counted` expects.
 */
const MONTHS: [Words, Words] = [
  { en: 'month', fr: 'mois' },
  { en: 'months', fr: 'mois' },
];
/**
 * A single entry serves for all counts, because `counted` falls back to the first form when there
 * is no second.
 */
const PIECES: Record<Pack['group'], [one: Words, more?: Words]> = {
  back_profile: [{ en: 'second chances', fr: 'secondes chances' }],
  boost_profile: [
    { en: 'boost', fr: 'boost' },
    { en: 'boosts', fr: 'boosts' },
  ],
  incognito: MONTHS,
  super_invitation: [{ en: 'super invitations', fr: 'super invitations' }],
};

/**
 * Only a count of exactly 1 takes the first form: 1 gives "1 month", 3 gives "3 months".
 */
const counted = (member: Member, count: number, [one, more = one]: [Words, Words?]) =>
  `${count} ${inLanguage(count === 1 ? one : more, member.language)}`;

const product = (member: Member, { id, group, count, price }: Pack) => ({
  id,
  name: counted(member, count, PIECES[group]),
  number: count,
  price: toCurrency(member, price),
  currency: currencyOf(member),
});

function offer({ books }: World, member: Member, plan: Plan): OfferReply {
  const { id, months, price, popular = false, discount = 0 } = plan;
  const total = books.priceFor(member, plan);
  const regular = toCurrency(member, price);
  // The first plan of the line, Elite or Plus, is the yardstick for one month, so the order of
  // those lists matters.
  const monthly = toCurrency(member, (plan.isElite ? ELITE : PLUS)[0].price);
  // A discounted plan is compared with its own regular price, any other with paying the yardstick
  // for as many months. With 10 a month and 24 for 3 months this is 100 - 2400 / 30 = 20, shown as
  // "Save 20%". A result of 0 leaves the text empty.
  const saved = Math.round(100 - (100 * total) / (discount ? regular : monthly * months));
  return {
    id,
    title: counted(member, months, MONTHS),
    headline: discount
      ? inLanguage({ en: 'Just for you', fr: 'Rien que pour vous' }, member.language)
      : '',
    catcher: '',
    periodicity: 'month',
    amount: wordPrice(member, total / months),
    total: wordPrice(member, total),
    month: months,
    popular,
    semi_popular: months === 6,
    regular_total: wordPrice(member, regular),
    discount,
    discount_percent: saved
      ? `${inLanguage({ en: 'Save', fr: 'Économisez' }, member.language)} ${saved}%`
      : '',
    discount_onemonth: Boolean(plan.isFirstMonth),
    free_trial: plan.freeTrial ?? '',
    short_desc: inLanguage({ en: 'No commitment', fr: 'Sans engagement' }, member.language),
    base_from_offerid: 0,
  };
}

function subscription(world: World, member: Member) {
  // Entity 2 has a single kind of pass; for others the `elite` field decides between two names.
  const title = member.entity === 2 ? 'Premium' : member.elite ? 'Elite' : 'Plus';
  const isPaused = world.isOn(member, 'pausedSubscription');
  const { start, end } = world.books.periodOf(member);
  // Unix time in whole seconds, that many days from now; a negative number lies in the past.
  const inDays = (days: number) => Math.floor((Date.now() + days * DAY) / 1000);
  // The pause fields are present only while paused and fit together: begun 2 days ago and ending
  // in 12 makes the 14 days stated. A fresh pause counts as paused but cannot be resumed yet, so
  // both `can_` flags are then false. Dates are cut to their first ten characters, year to day.
  return {
    abo_name: title,
    abonnement: world.books.passOf(member)?.planId ?? 12,
    date_rebill: end.toISOString().slice(0, 10),
    date_start: start.toISOString().slice(0, 10),
    subscription_title: title,
    type: world.isOn(member, 'storeSubscription') ? 'google' : 'stripe',
    stateDesabo: member.account.unsubscribed ?? false,
    unit: 'M',
    can_pause_subscription: !isPaused,
    can_resume_subscription: isPaused && !world.isOn(member, 'freshPause'),
    ...(isPaused && {
      date_pause_subscription: inDays(-2),
      date_end_pause_subscription: inDays(12),
      days_paused_subscription: 14,
      days_can_resume_sub: 12,
    }),
  };
}

/**
 * One row of the comparison table per key. A column holds true or false, or the number of pieces
 * included, and the numbers are taken from `INCLUDED` so that the table follows the price list.
 */
const BENEFITS = {
  invitation: { en: 'Invitations', fr: 'Invitations', plus: true, elite: true },
  advance_search: { en: 'Detailed search', fr: 'Recherche avancée', plus: true, elite: true },
  reaction_waiting: {
    en: 'No waiting between hearts',
    fr: 'Aucune attente entre deux cœurs',
    plus: true,
    elite: true,
  },
  invitation_sorting: {
    en: 'Sort your invitations',
    fr: 'Tri des invitations',
    plus: false,
    elite: true,
  },
  super_invitation: {
    en: 'Super invitations',
    fr: 'Super invitations',
    plus: INCLUDED.plus.superInvitations,
    elite: INCLUDED.elite.superInvitations,
  },
  boost_profile: {
    en: 'Boosts',
    fr: 'Boosts',
    plus: INCLUDED.plus.boosts,
    elite: INCLUDED.elite.boosts,
  },
  incognito: { en: 'Incognito', fr: 'Mode incognito', plus: false, elite: true },
  badge_vip: { en: 'Badge', fr: 'Badge', plus: false, elite: true },
};

/**
 * Taking the two columns out leaves just the words in `title`. Entity 1 compares Plus with Elite,
 * and the week columns repeat the same values. Others compare having no pass with having one:
 * `incognito`, false for Plus and true for Elite, becomes basic false, premium true and elite
 * true.
 */
function benefits({ entity, language }: Member) {
  return Object.fromEntries(
    Object.entries(BENEFITS).map(([key, { plus: inPlus, elite: inElite, ...title }]) => [
      key,
      {
        title: inLanguage(title, language),
        subtitle: '',
        ...(entity === 1
          ? { plus: inPlus, elite: inElite, plus_week: inPlus, elite_week: inElite }
          : // Women invite whom they like without a pass.
            { basic: key === 'invitation', premium: inPlus || inElite, elite: inElite }),
      },
    ]),
  );
}
