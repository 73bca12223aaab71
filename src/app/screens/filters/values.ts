import { hashKey } from '@tanstack/react-query';

import {
  DiscoveryCriteria,
  MAX_AGE,
  MIN_AGE,
  type Profession,
  type SavedFilter,
  type SearchValues,
} from '@dmrdev/valtry';
import { requireData } from '@/app/helpers/validators';
import { hasProps } from '@/app/helpers/values';

import { GROUP_KEYS, without, type Selection } from './criteria/selection';

/** In the forms and on the slider; requests and saved searches say 0. */
export const WHOLE_COUNTRY = 9999;

export const SEARCH_FORM = 'SearchFilterForm';

export type FilterId = SavedFilter['id'];

/** A city has a number, a country a letter code. */
export interface Place {
  id: number | string;
  name: string;
}

export interface Coordinates {
  latitude?: number;
  longitude?: number;
}

export type NearbyCity = Place & Coordinates;

/** What both forms hold. An absent value leaves that filter out. */
export type FilterValues = {
  online?: boolean;
  birthDay?: boolean;
  recentProfil?: boolean;
  pictures?: boolean;
  /** In kilometres. */
  distance?: number | '' | null;
  /** The city around which the distance is counted. */
  currentLocation?: NearbyCity | null;
  /** A saved search gives only the code. */
  country?: Place | string | null;
  city?: Place | '' | null;
  criteria_fields?: Selection | null;
  /** The values come from a saved search, and don't follow the profile. */
  isEdit?: boolean;
  translation?: { profession?: Profession | null };
  latitude?: number;
  longitude?: number;
};

export type Change = <Key extends keyof FilterValues>(key: Key, value: FilterValues[Key]) => void;

/** Equal at every depth, whatever the order of the keys. */
export const isSame = (a: unknown, b: unknown) => hashKey([a]) === hashKey([b]);

/** These only accompany a filter, and stay behind when it is removed. */
const NO_FILTERS = ['isEdit', 'currentLocation', 'translation', 'latitude', 'longitude'];

export const checkHasFilter = (values: object) =>
  Object.entries(values).some(([key, value]) => {
    if (NO_FILTERS.includes(key)) return false;
    if (key === 'age' && isSame(value, [MIN_AGE, MAX_AGE])) return false;
    if (key === 'criteria_fields') return hasProps(value);
    return Array.isArray(value) ? value.length > 0 : requireData(value);
  });

const codeOf = (country: FilterValues['country']) =>
  typeof country === 'object' ? country?.id.toString() : country;

function toSavedSearch(values: FilterValues): SearchValues {
  const { online, birthDay, recentProfil, pictures, latitude, longitude, distance, city } = values;
  return {
    ...{ online, birthDay, recentProfil, pictures, latitude, longitude },
    distance: distance === WHOLE_COUNTRY ? 0 : typeof distance === 'number' ? distance : undefined,
    country: codeOf(values.country),
    city: city ? { id: Number(city.id), name: city.name } : undefined,
  };
}

/** Measures from the city on the form; a saved search keeps none, and counts from the device. */
function toQuery(values: FilterValues, device: Coordinates): SearchValues {
  const { country, city, distance, currentLocation: chosen } = values;
  const { latitude, longitude } = chosen?.latitude && chosen.longitude ? chosen : device;
  return {
    ...toSavedSearch(values),
    ...(distance && { latitude, longitude }),
    ...(country === null && distance != null && { country: '' }),
    city: city ? Number(city.id) : undefined,
  };
}

export const toDiscoveryCriteria = (
  values: FilterValues,
  device: Coordinates,
): DiscoveryCriteria => ({
  ...new DiscoveryCriteria(),
  search: toQuery(values, device),
  criteria_fields: values.criteria_fields ?? undefined,
});

export const toCountRequest = (
  values: FilterValues,
  device: Coordinates,
): Partial<DiscoveryCriteria> => ({
  criteria_fields: values.criteria_fields ?? {},
  search: toQuery(values, device),
  start: 0,
  size: 50,
  countOnly: true,
});

/** The body that saves a search, or updates one. */
export const toSaveBody = (values: FilterValues, title?: string) => ({
  title,
  search: toSavedSearch(values),
  criteria_fields: values.criteria_fields ?? {},
});

export const toFormValues = ({ search, criteria_fields, translation }: SavedFilter) =>
  ({
    ...search,
    ...(search?.distance === 0 && { distance: WHOLE_COUNTRY }),
    criteria_fields,
    ...(hasProps(translation) && { translation }),
  }) as FilterValues;

/** Whether saving would store something else than there is. */
export function differsFrom(filter: SavedFilter, values: FilterValues) {
  const essence = (of: FilterValues) => {
    const { search, criteria_fields } = toSaveBody(of);
    return [Object.entries(search).filter(([, value]) => requireData(value)), criteria_fields];
  };
  return !isSame(essence(values), essence(toFormValues(filter)));
}

const CLEARED: FilterValues = {
  online: false,
  birthDay: false,
  recentProfil: false,
  pictures: false,
  city: null,
  distance: null,
  country: '',
};

/** Takes away what the chip with this key stands for. */
export function clearValue(key: string, { criteria_fields }: FilterValues, change: Change) {
  const field = key as keyof FilterValues;
  if (field in CLEARED) change(field, CLEARED[field]);
  else change('criteria_fields', without(criteria_fields, GROUP_KEYS[key] ?? [key]));
}
