import { toNumber, type Utilisateur } from '@dmrdev/valtry';

const CYCLE = ['boost', 'incognito', 'superInvitation'] as const;

export type FeedPromo = (typeof CYCLE)[number];

/** A product's card comes after so many members. */
export const PROMO_EVERY = 15;

export const isBoosted = ({ boost, boostRemain }: Utilisateur) =>
  Boolean(boost) && toNumber(boostRemain) > 0;

const IS_HELD: Record<FeedPromo, (me: Utilisateur) => unknown> = {
  boost: (me) => isBoosted(me) || me.boostNumberRemain,
  incognito: (me) => me.canEditIncognito,
  superInvitation: (me) => toNumber(me.superInvitationRemain) > 0,
};

/** The next product of the cycle that the member doesn't have. */
export function getNextFeedPromo(me: Utilisateur, last?: FeedPromo) {
  const start = last ? CYCLE.indexOf(last) + 1 : 0;
  return [...CYCLE.slice(start), ...CYCLE.slice(0, start)].find((promo) => !IS_HELD[promo](me));
}

let lastShown: FeedPromo | undefined;

/** The cycle goes on for as long as the app runs. */
export function takeFeedPromo(me: Utilisateur) {
  const promo = getNextFeedPromo(me, lastShown);
  lastShown = promo ?? lastShown;
  return promo;
}
