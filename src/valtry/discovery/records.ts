import { id, raw, readFields, text, type Json } from '../helpers/fields';
import type { SearchValues } from './search-values';

export * from './old-saved-search';
export * from './search-values';

/** A search for members. */
export class DiscoveryCriteria {
  order = 'DEFAULT';
  start = 0;
  size = 10;
  search?: SearchValues;
  /** The advanced criteria, by their server keys. */
  criteria_fields?: Record<string, unknown>;
  countOnly?: boolean;
}

const isCity = (value: unknown) => {
  const { id, name } = Object(value) as Json;
  return Boolean(id && name);
};

function readSearchValue([key, value]: [string, unknown]): [string, unknown] {
  if (['distance', 'latitude', 'longitude'].includes(key)) return [key, Number(value)];
  if (key === 'country') return [key, String(value)];
  return [key, key === 'city' && isCity(value) ? value : Boolean(value)];
}

const filterFields = {
  id: id('id'),
  title: text('title'),
  createdAt: text('created_at'),
  updatedAt: text('updated_at'),
  criteria_fields: raw<Record<string, unknown>>('criteria_fields'),
  search: ({ search }: Json) =>
    search
      ? (Object.fromEntries(
          Object.entries(search)
            .filter(([, value]) => value != null)
            .map(readSearchValue),
        ) as SearchValues)
      : undefined,
  /** Labels of criteria that the app can't name itself, such as a profession. */
  translation: raw<Record<string, unknown>>('translation'),
};

/** A search that the member has saved. */
export type SavedFilter = ReturnType<typeof buildFilter>;
export const buildFilter = (json: object) => readFields(filterFields, json);
