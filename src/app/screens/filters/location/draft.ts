import type { Country } from '@dmrdev/valtry';

import type { FilterValues, NearbyCity, Place } from '../values';

/** What the location page holds until "apply". */
export interface Draft {
  /** Set while "around me" is on. */
  distance?: number;
  /** The switch for another place; undefined as long as it has never been on. */
  isElsewhere?: boolean;
  place?: Place;
}

/** The country or the city of a search, by its name. */
export function readPlace({ country, city }: FilterValues, countries?: Country[] | null) {
  if (!country) return city || undefined;
  if (typeof country === 'object') return country;
  return { id: country, name: countries?.find(({ id }) => id === country)?.name ?? country };
}

export const canApply = ({ distance, isElsewhere, place }: Draft) =>
  Boolean(distance || (isElsewhere && place));

export const isCity = ({ id }: Place) => Number.isFinite(Number(id));

/** A distance and a place exclude each other. */
export function toPlaceValues(draft: Draft, centre?: NearbyCity): FilterValues {
  const { distance, isElsewhere, place } = draft;
  if (distance) {
    const country = isElsewhere === undefined ? '' : null;
    return { distance, currentLocation: centre ?? null, city: null, country };
  }
  const isInCity = place && isCity(place);
  return {
    city: isInCity ? place : null,
    country: isInCity ? null : place,
    distance: '',
    currentLocation: null,
  };
}
