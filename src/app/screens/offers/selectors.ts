/*
 * Reads the offers and the store subscription out of the state, with loading, failure and content
 * told apart.
 */
import type { ApplicationState, PricedOffer } from '@dmrdev/valtry';

/**
 * One shared array: a new `[]` on each call would make `useSelector` see a change after every
 * dispatch.
 */
const NO_OFFERS: PricedOffer[] = [];

export const selectIsElitePlan = ({ offers }: ApplicationState) => offers.isEliteForMan;

/** The offers that the member can choose from. */
export const selectOfferList = ({ iapSubscription }: ApplicationState) =>
  iapSubscription.data ?? NO_OFFERS;

export const selectIsLoadingOffers = ({ offers, iapSubscription }: ApplicationState) =>
  offers.isFetching || iapSubscription.isFetching;

/**
 * An error counts only when no fetch is running and no earlier offers are left to show.
 */
export const selectHasNoOffers = ({ offers }: ApplicationState) =>
  Boolean(offers.error) && !offers.isFetching && !offers.offers.length;
