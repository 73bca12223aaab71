/*
 * Checks a promo code and describes what it brings, in the member's language. A code that belongs
 * to a promotion only leads to an order, placed through the payment routes with the `offer_id`
 * given here. A code without a plan is a gift, handed over on the spot once the member confirms.
 */
import type { Area } from '../areas/area';
import { isYes } from '../http/form';
import { inLanguage, type Words } from '../world/texts';
import { PROMOTIONS } from './price-list';

/** A code that no plan of the price list names gives a pass without a card. */
export const PROMO_CODES: Record<string, Words> = {
  SALAAM: { en: '30% off three months', fr: '30 % de réduction sur trois mois' },
  TRIAL7: { en: 'One week for free', fr: 'Une semaine offerte' },
  GIFT24: { en: 'Your 24h pass, on us', fr: 'Votre pass 24h offert' },
};

const TEXTS = {
  unknown: { en: 'This code is not valid.', fr: 'Ce code n’est pas valide.' },
  used: { en: 'You have already used this code.', fr: 'Vous avez déjà utilisé ce code.' },
  subHeading: { en: 'Your code is valid', fr: 'Votre code est valide' },
  policy: {
    en: '<first_poli>. By continuing, you accept our <cgu_link> and our <policy_link>.',
    fr: '<first_poli>. En continuant, vous acceptez nos <cgu_link> et notre <policy_link>.',
  },
};

const BENEFITS = [
  { en: 'Unlimited invitations and chats', fr: 'Invitations et discussions illimitées' },
  { en: 'Detailed search', fr: 'Recherche avancée' },
];

export const promoCodeArea: Area = (app, { books }) => {
  type Check = { Body: { code?: string; confirm?: string } };
  app.post<Check>('/v4/subscribe/check-code', ({ member, body }, reply) => {
    const say = (words: Words) => inLanguage(words, member.language);
    const refuse = (words: Words) => reply.status(400).send({ message: say(words) });
    // The table's keys are in capitals, so "gift24" is found as well.
    const code = body.code?.toUpperCase() ?? '';
    if (!Object.hasOwn(PROMO_CODES, code)) return refuse(TEXTS.unknown);
    const plan = PROMOTIONS.find((one) => one.code === code);
    // Member and code together, so that each member can use the same gift once.
    const use = `${member.uuid} ${code}`;
    // A plan's code is used up by buying the plan, a gift's by redeeming it.
    if (plan ? books.hasBought(member, plan) : books.redeemed.has(use)) return refuse(TEXTS.used);
    // Without `confirm` the gift is only described and the code stays unused.
    if (!plan && isYes(body.confirm)) {
      books.redeemed.add(use);
      books.giveDayPass(member);
    }
    // SALAAM gives offer 31 and asks for payment; TRIAL7 gives offer 32 with "7D" and no payment;
    // GIFT24 has no offer and asks for `confirm`.
    return {
      details: {
        promo_code: code,
        offer_id: plan?.id,
        heading: say(PROMO_CODES[code]),
        sub_heading: say(TEXTS.subHeading),
        benefits: BENEFITS.map(say),
        policy: say(TEXTS.policy),
        confirm: !plan,
        require_payment: Boolean(plan && !plan.freeTrial),
      },
      processPromo: { free_trial: plan?.freeTrial },
    };
  });
};
