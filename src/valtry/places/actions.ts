/*
 * Builds the requests for countries, towns, regions, origins and languages, and the actions that
 * carry the device's position. Most requests give `getData` a hook that turns the server's answer
 * into records and puts them into the store with `setReduxData`. Origins and languages are also
 * written to the device on the way.
 */
import { put } from 'redux-saga/effects';

import { serverAddress } from '@/platform/server';
import { settings } from '@/platform/settings';

import { buildList } from '../core/build-list';
import { ClientConfiguration } from '../core/config';
import type { ApiResponse } from '../core/http';
import { getData, resetReduxData, setReduxData } from '../core/request-actions';
import { actionsOf, nameTable } from '../core/state/action';
import type { WorkerStep } from '../core/state/worker-step';
import { buildRegionFromJson, City, Country, UserLanguage, UserOrigin } from './records';

/**
 * Anything but an array counts as an empty list, so a section that the answer lacks adds nothing
 * and stops nothing.
 */
const listOf = (value: unknown): object[] => (Array.isArray(value) ? value : []);

const buildPlaces = <Place extends { name: string }>(
  entries: object[],
  build: (entry: object) => Place,
) => buildList('places', entries, build, ({ name }) => name);

export const getCountries = () =>
  getData('countries', {
    *onSuccessHook({ CONTENT }): WorkerStep {
      // HERE goes first, then NEIGHBOUR, then ALL, and the entries are handed on in that order.
      const entries = [CONTENT?.HERE, CONTENT?.NEIGHBOUR, CONTENT?.ALL].flatMap((section) =>
        listOf(section?.countries),
      );
      yield put(
        setReduxData('countries', { data: buildPlaces(entries, (entry) => new Country(entry)) }),
      );
    },
  });

/** The towns of the sections, each once. */
function* storeCities(...sections: unknown[]): WorkerStep {
  const cities = new Map<string, City>();
  for (const city of buildPlaces(sections.flatMap(listOf), (entry) => new City(entry))) {
    // `City` gives a town without an id the id 0, so the id alone would merge such towns. With the
    // name, "0 Lyon" and "0 Nice" both stay, while a second "0 Lyon" is dropped in favour of the
    // first.
    const key = `${city.id} ${city.name}`;
    if (!cities.has(key)) cities.set(key, city);
  }
  yield put(setReduxData('cities', { data: [...cities.values()] }));
}

export const getCitiesForZipcode = (uriVariables: { country: string; zipcode: string }) =>
  getData('cities', {
    uriVariables,
    onSuccessHook: ({ CONTENT }) => storeCities(CONTENT?.cities),
  });

interface Place {
  latitude: number | string;
  longitude: number | string;
}

/**
 * The request has a key of its own, but its towns are stored under `cities`, as those found by
 * postcode or region are.
 */
export const getCitiesForGeoLocation = (position: Place) =>
  getData('geoCities', {
    uriQueries: { ...position, unit: 'DEG' },
    onSuccessHook: ({ CONTENT }) => storeCities(CONTENT?.cities),
  });

export const getCitiesForRegion = (uriVariables: { country: string; region: string | number }) =>
  getData('regionCities', {
    uriVariables,
    // BIGGEST comes before ALL because the map keeps the order of insertion: a town in both
    // sections stays at the place it has among the biggest.
    onSuccessHook: ({ CONTENT }) => storeCities(CONTENT?.BIGGEST?.cities, CONTENT?.ALL?.cities),
  });

export const getRegions = (country: string) =>
  getData('regions', {
    uriVariables: { country },
    *onSuccessHook({ CONTENT }): WorkerStep {
      yield put(
        setReduxData('regions', {
          data: buildPlaces(listOf(CONTENT?.regions), buildRegionFromJson),
        }),
      );
    },
  });
export const clearRegionData = () => resetReduxData('regions');

/** Answers that the server's lists lack. */
const KEEP_IT = { id: 999, code: 'keep_it_for_myself', country_code: 'SECRET' };
/**
 * This one is added to the origins alone, `KEEP_IT` to the languages as well.
 */
const NO_MATTER = { id: 888, code: 'no_matter', country_code: 'NO_MATTER' };

/** Profiles name their origin and languages by these lists, so the device keeps them. */
function* storeList(key: 'origins' | 'languages', data: object[]): WorkerStep {
  // The write to the device comes first: if it fails, the step ends here and the list is not put
  // into the store.
  yield ClientConfiguration.getInstance().getStorage().setItem(key, JSON.stringify(data));
  yield put(setReduxData(key, { data }));
}

export const getOriginsList = () =>
  getData('origins', {
    // Here the reply itself is the list, without a CONTENT around it. The added answers have no
    // name from the server, so their code serves as `default_name`.
    onSuccessHook: (reply: ApiResponse) =>
      storeList('origins', [
        ...buildList(
          'origins',
          listOf(reply),
          (entry) => new UserOrigin(entry),
          ({ id }) => id,
        ),
        new UserOrigin({ ...KEEP_IT, default_name: KEEP_IT.code }),
        new UserOrigin({
          ...NO_MATTER,
          default_name: NO_MATTER.code,
          flag_url: `${settings.staticFilesUrl ?? serverAddress}/flags/NO_MATTER.png`,
        }),
      ]),
  });

export const getLanguagesList = () =>
  getData('languages', {
    onSuccessHook: (reply: ApiResponse) =>
      storeList('languages', [
        ...buildList(
          'languages',
          listOf(reply),
          (entry) => new UserLanguage(entry),
          ({ id }) => id,
        ),
        new UserLanguage({ ...KEEP_IT, default_name: KEEP_IT.code }),
      ]),
  });

export const getCountryCode = () => getData('countryCodeFromIP');
export const getMeasurementSystem = () => getData('measurementSystem');

export const GeolocationActionsTypes = nameTable('SET_GEOLOCATION', 'SET_GEOLOCATION_SUCCESS');

const action = actionsOf(GeolocationActionsTypes);

/** Where the device is, as its position service says. */
export interface DevicePosition {
  coords: { latitude: number; longitude: number };
}

const withPosition = (position: DevicePosition) => ({ position });
/**
 * `storePosition` takes this up, and answers with the success action once the position is written.
 */
export const setGeolocation = action('SET_GEOLOCATION', withPosition);
/** The device has stored the position. */
export const setGeolocationSuccess = action('SET_GEOLOCATION_SUCCESS', withPosition);
