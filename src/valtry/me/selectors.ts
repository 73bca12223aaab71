import { createSelector } from 'reselect';

import { toNumber } from '../helpers/received';
import { MAN, WOMAN } from '../helpers/sides';
import { readUtc } from '../helpers/time';
import { DistanceUnit, LengthUnit } from '../helpers/units';
import type { Utilisateur } from '../members/records';
import type { ApplicationState } from '../vindara/root-reducer';

/** The countries that use imperial units, alone or beside the metric ones. */
interface MeasurementSystems {
  both: string[];
  imperial: string[];
}

/** The part of the state tree that is read here. */
interface State {
  measurementSystem: { data: MeasurementSystems | null };
  monprofil: { monprofil: Utilisateur | null };
}

/** The member's own profile; it has no `uuid` until it is loaded. */
export const selectMe = ({ monprofil }: ApplicationState) => monprofil.monprofil;

/** A boost runs, or is left to be started: nobody buys more of what they still have. */
export const hasBoost = ({ boost, boostRemain, boostNumberRemain }: Partial<Utilisateur>) =>
  (boost === 1 && toNumber(boostRemain) > 0) || toNumber(boostNumberRemain) > 0;

const DAY = 86_400_000;

/** Of the half-price offer, in milliseconds; not a number for one without dates. */
const getPromotionEnd = (me: Partial<Utilisateur>) =>
  readUtc(me.androidPromoStarttime) + toNumber(me.androidPromoDisplayDay) * DAY;

export const isPromotionRunning = (me: Partial<Utilisateur>) => getPromotionEnd(me) > Date.now();

/** One without dates holds as long as the profile names it. */
export const isPromotionOver = (me: Partial<Utilisateur>) =>
  !me.hasAndroidPromo || getPromotionEnd(me) <= Date.now();

// The session knows these before the profile has come.
const selectSide = (state: ApplicationState) => selectMe(state).entity || state.sharedInfo.entity;
const selectPass = (state: ApplicationState) => selectMe(state).premium ?? state.sharedInfo.premium;

export const selectIsMan = (state: ApplicationState) => selectSide(state) === MAN;
export const selectIsWoman = (state: ApplicationState) => selectSide(state) === WOMAN;
export const selectIsPremium = (state: ApplicationState) => Boolean(selectPass(state));

/** A man has it with a pass; a woman unless the server says that she hasn't. */
export function selectHasFullAccess(state: ApplicationState) {
  const { isElite = true } = selectMe(state);
  return selectIsWoman(state) ? Boolean(isElite) : selectIsPremium(state);
}

/**
 * Undefined as long as it isn't known: then the server decides. More than a day brings was told while
 * there still was a pass.
 */
export const selectInvitationsLeft = ({ statistic }: ApplicationState) => {
  const { invitations_remain: left, freeInvitation: daily = Infinity } = statistic.statistic;
  return left === undefined || Number(left) > Number(daily) ? undefined : Number(left);
};

const selectSystems = (state: State) => state.measurementSystem.data;
const selectCountry = (state: State) => state.monprofil.monprofil?.signupCountry;
const selectChoice = (state: State) => state.monprofil.monprofil?.measurementSystem;

const isListed = (list: string[] | undefined, country?: string) =>
  Boolean(country && list?.includes(country));

/** The unit in which the member sees heights. */
export const selectLengthMetricUnit = createSelector(
  [selectSystems, selectCountry],
  (systems, country) => {
    if (isListed(systems?.both, country)) return LengthUnit.Both;
    return isListed(systems?.imperial, country) ? LengthUnit.Feet : LengthUnit.Meter;
  },
);

/** The unit in which the member sees distances: the one chosen, else that of the country. */
export const selectDistanceUnit = createSelector(
  [selectSystems, selectCountry, selectChoice],
  (systems, country, choice) => {
    const isImperial = isListed(systems?.both, country) || isListed(systems?.imperial, country);
    return choice === 1 || (choice === null && isImperial)
      ? DistanceUnit.Miles
      : DistanceUnit.Kilometer;
  },
);

/** "email" or "phone" as long as the account has to be verified that way. */
export const selectRequireValidateBy = (state: State) =>
  state.monprofil.monprofil?.requireValidateBy;
