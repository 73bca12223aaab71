import { Refusal } from '../http/refusal';
import type { OfferReply } from '../types';
import type { Member } from '../world/member';
import type { World } from '../world/world';
import type { Area } from './area';

interface Plan {
  id: number;
  months: number;
  price: number;
  popular?: boolean;
}

const plus: Plan[] = [
  { id: 11, months: 1, price: 29.99 },
  { id: 12, months: 3, price: 59.99, popular: true },
  { id: 13, months: 6, price: 89.99 },
];
const elite: Plan[] = plus.map((plan) => ({ ...plan, id: plan.id + 10, price: plan.price + 20 }));

const products = {
  back_profile: [5, 20],
  boost_profile: [1, 5, 10],
  incognito: [1],
  super_invitation: [3, 10, 25],
};
type Product = keyof typeof products;

const PROMO_CODES: Record<string, number> = { SALAAM: 30 };

/** Plans, products and their payment. No money moves: a confirmed payment counts as paid. */
export const offerArea: Area = (app, world) => {
  const payments = new Map<string, { member: Member; bought: string }>();

  type List = { Querystring: { type?: string; code?: string } };
  app.get<List>('/v4/offers/list', ({ member, query }) => {
    const isPromo = query.type === 'promo';
    const discount = isPromo ? 30 : 0;
    return {
      CONTENT: {
        offers: {
          offer: (isPromo ? plus.slice(1, 2) : plus).map((plan) =>
            offer(plan, member.language, discount),
          ),
        },
        elite_offers: isPromo ? [] : elite.map((plan) => offer(plan, member.language)),
        benefits: benefits(member),
        can_credit_card: true,
        support_alternative_billing: false,
        ...(isPromo && { promo_used: false, promo_benefits: [] }),
      },
    };
  });

  app.get('/v4/payment/can', ({ member }) => ({
    CONTENT: { force_reset_token: world.isOn(member, 'forceResetToken') },
  }));

  app.get<{ Querystring: { product_id?: string } }>('/v4/appstore/products', ({ query }) => {
    const catalogue = Object.fromEntries(
      Object.entries(products).map(([name, counts]) => [
        name,
        counts.map((number) => ({ id: `${name}_${number}`, name, number })),
      ]),
    );
    const product = Object.values(catalogue)
      .flat()
      .find(({ id }) => id === query.product_id);
    return query.product_id ? { product, can_credit_card: true } : { products: catalogue };
  });

  app.get('/v4/account/all', ({ member }) => ({
    META: { params: { result: member.premium ? { abonnement: subscription(world, member) } : {} } },
  }));

  type Intent = { Body: { pass?: string; product_id?: string } };
  const create = (member: Member, bought = '') => {
    const id = `pi_${world.nextId()}`;
    payments.set(id, { member, bought });
    return { paymentIntent: { id, client_secret: `${id}_secret`, pass_id: bought } };
  };
  app.post<Intent>('/v4/payment/create-intent', ({ member, body }) => create(member, body.pass));
  app.post<Intent>('/v4/product-payment/create-intent', ({ member, body }) =>
    create(member, body.product_id),
  );

  type Change = { Body: { payment_intent_id?: string; cancel?: string } } & Intent;
  const paymentOf = (member: Member, id = '') => {
    const payment = payments.get(id);
    if (payment?.member !== member) throw new Refusal(400, 'payment_failed');
    return payment;
  };
  for (const path of ['/v4/payment/update', '/v4/product-payment/update-intent']) {
    app.post<Change>(path, ({ member, body }) => {
      const payment = paymentOf(member, body.payment_intent_id);
      payment.bought = body.pass || body.product_id || payment.bought;
      const id = body.payment_intent_id;
      const canceled = body.cancel === 'true';
      return { paymentIntent: { id, client_secret: `${id}_secret`, canceled } };
    });
  }
  for (const path of ['/v4/payment/confirm', '/v4/product-payment/confirm']) {
    app.post<Change>(path, ({ member, body }) => {
      const { bought } = paymentOf(member, body.payment_intent_id);
      payments.delete(body.payment_intent_id as string);
      handOver(world, member, bought);
      return { success: { message: 'payment_success' } };
    });
  }

  type Code = { Body: { code?: string; confirm?: string } };
  app.post<Code>('/v4/subscribe/check-code', ({ body }) => {
    const code = body.code?.toUpperCase() ?? '';
    if (!(code in PROMO_CODES)) throw new Refusal(400, 'promo_not_available');
    const percent = `-${PROMO_CODES[code]}%`;
    return {
      details: {
        promo_code: code,
        offer_id: plus[1].id,
        heading: percent,
        sub_heading: '',
        benefits: [],
        policy: '',
        confirm: body.confirm === 'true',
        require_payment: true,
      },
      processPromo: { free_trial: '' },
    };
  });

  app.post('/v4/subscribe/setup-intent', () => ({
    setupIntent: { client_secret: `seti_${world.nextId()}_secret` },
  }));

  app.get('/v4/subscribe/setup-intent', () => ({ setupIntent: { status: 'succeeded' } }));

  type FreeOffer = { Params: { type: string } };
  app.post<FreeOffer>('/v4/offer-free/:type', ({ member }) => {
    member.boostsLeft += 3;
    member.superInvitationsLeft += 5;
    return { success: { message: '' } };
  });
};

function offer(plan: Plan, language: string, discount = 0): OfferReply {
  const { id, months, price, popular = false } = plan;
  const total = (price * (100 - discount)) / 100;
  const { format: euros } = new Intl.NumberFormat(language, { style: 'currency', currency: 'EUR' });
  const unit = language === 'fr' ? 'mois' : months === 1 ? 'month' : 'months';
  return {
    id,
    title: `${months} ${unit}`,
    headline: '',
    catcher: '',
    periodicity: 'month',
    amount: euros(total / months),
    total: euros(total),
    month: months,
    popular,
    semi_popular: months === 6,
    regular_total: euros(price),
    discount,
    discount_percent: discount ? `-${discount}%` : '',
    free_trial: '',
    short_desc: '',
    base_from_offerid: 0,
  };
}

/** A bought plan or product reaches the account, and the app hears of its new rights. */
function handOver(world: World, member: Member, bought: string) {
  const [, name, count] = /^(\w+)_(\d+)$/.exec(bought) ?? [];
  const product = name as Product | undefined;
  if (product === 'boost_profile') member.boostsLeft += Number(count);
  else if (product === 'super_invitation') member.superInvitationsLeft += Number(count);
  else if (!product) {
    member.premium = true;
    member.elite = elite.some(({ id }) => String(id) === bought);
    world.post.control(member.uuid, { type: 'reset_token', flash_msg: '', reloadapp: false });
  }
}

const DAY = 24 * 3600;

function subscription(world: World, member: Member) {
  const now = Math.floor(Date.now() / 1000);
  const isPaused = world.isOn(member, 'pausedSubscription');
  return {
    abo_name: member.elite ? 'Elite' : 'Plus',
    abonnement: 12,
    date_rebill: new Date((now + 20 * DAY) * 1000).toISOString().slice(0, 10),
    date_start: new Date((now - 70 * DAY) * 1000).toISOString().slice(0, 10),
    subscription_title: member.elite ? 'Elite' : 'Plus',
    type: world.isOn(member, 'storeSubscription') ? 'google' : 'stripe',
    stateDesabo: member.account.unsubscribed ?? false,
    unit: 'M',
    can_pause_subscription: !isPaused,
    can_resume_subscription: isPaused && !world.isOn(member, 'freshPause'),
    ...(isPaused && {
      date_pause_subscription: now - 2 * DAY,
      date_end_pause_subscription: now + 12 * DAY,
      days_paused_subscription: 14,
      days_can_resume_sub: 12,
    }),
  };
}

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
  super_invitation: { en: 'Super invitations', fr: 'Super invitations', plus: 2, elite: 10 },
  boost_profile: { en: 'Boosts', fr: 'Boosts', plus: 1, elite: 5 },
  incognito: { en: 'Incognito', fr: 'Mode incognito', plus: false, elite: true },
  badge_vip: { en: 'Badge', fr: 'Badge', plus: false, elite: true },
};

function benefits({ entity, language }: Member) {
  return Object.fromEntries(
    Object.entries(BENEFITS).map(([key, { plus: inPlus, elite: inElite, ...title }]) => [
      key,
      {
        title: title[language === 'fr' ? 'fr' : 'en'],
        subtitle: '',
        ...(entity === 1
          ? { plus: inPlus, elite: inElite, plus_week: inPlus, elite_week: inElite }
          : { basic: false, premium: inPlus, elite: inElite }),
      },
    ]),
  );
}
