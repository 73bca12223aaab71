/** The values of the search form. */
export interface SearchValues {
  /**
   * These four switches are sent as 1 when on and left out when off.
   */
  online?: boolean;
  pictures?: boolean;
  recentProfil?: boolean;
  birthDay?: boolean;
  /** In kilometres around the position; 0 stands for the whole country. */
  distance?: number;
  latitude?: number;
  longitude?: number;
  unit?: string;
  country?: string;
  city?: number | { id: number; name: string };
}

/**
 * Drops 0, false, the empty text and nothing: `{ online: 1, pictures: undefined }` becomes `{
 * online: 1 }`.
 */
const onlySet = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value)) as Partial<Values>;

/**
 * Names its four keys, so anything else left among the switches, such as `unit`, goes no further.
 */
const readSwitches = ({ online, pictures, recentProfil, birthDay }: SearchValues) =>
  onlySet({
    online: online && 1,
    pictures: pictures && 1,
    recentProfil: recentProfil && 1,
    birthDay: birthDay && 1,
  });

/** Keeps the search values that the lists of members take. */
export function buildParamsToGetDiscovery<Criteria extends { search?: SearchValues }>(
  criteria: Criteria,
) {
  const { distance, latitude, longitude, country, city, ...switches } = criteria.search ?? {};
  // The type test lets a distance of 0 through, which a test for truth would drop. The position
  // goes along only with a distance: `{ online: true, distance: 0, latitude: 48, longitude: 2 }`
  // keeps all four, with `online` as 1.
  return {
    ...criteria,
    search: {
      ...readSwitches(switches),
      ...(typeof distance === 'number' && { distance, latitude, longitude }),
      ...(typeof country === 'string' && { country }),
      ...onlySet({ city }),
    },
  };
}

interface SearchToSave {
  title?: string;
  criteria_fields?: object;
  search?: SearchValues;
}

export function buildParamsToSaveSearch({ title, criteria_fields, search = {} }: SearchToSave) {
  const { distance, latitude, longitude, country, city, ...switches } = search;
  // Here the position doesn't depend on a distance, and an empty country is left out.
  return {
    title,
    criteria_fields,
    search: {
      ...readSwitches(switches),
      ...(typeof distance === 'number' && { distance }),
      ...onlySet({ latitude, longitude, country, city }),
    },
  };
}
