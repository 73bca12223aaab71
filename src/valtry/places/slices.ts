/*
 * Sets up the part of the store that holds places, with generic slices for what the server sends
 * and one of its own for the device's position. That one moves between two actions:
 * `setGeolocation` empties the position and marks it as being fetched, and `setGeolocationSuccess`
 * fills in the coordinates.
 */
import { genericSlice } from '../core/state/generic-slice';
import { slice } from '../core/state/slice';
import { setGeolocation, setGeolocationSuccess } from './actions';
import type { City, Country, Region, UserLanguage, UserOrigin } from './records';

interface Position {
  latitude: number;
  longitude: number;
}

interface GeolocationState {
  isFetching: boolean;
  /**
   * Partial because it is empty at the start and while a new position is being stored;
   * `selectLocation` then gives undefined.
   */
  geolocation: Partial<Position>;
  error: string;
  data: null;
}

export const initialGeolocationState: GeolocationState = {
  isFetching: false,
  geolocation: {},
  error: '',
  data: null,
};

export const placeSlices = {
  countries: genericSlice<Country[]>('countries'),
  cities: genericSlice<City[]>('cities'),
  regions: genericSlice<Region[]>('regions'),
  origins: genericSlice<UserOrigin[]>('origins'),
  languages: genericSlice<UserLanguage[]>('languages'),
  countryCodeFromIP: genericSlice<{ countryCode?: string }>('countryCodeFromIP'),
  measurementSystem: genericSlice<{ both: string[]; imperial: string[] }>('measurementSystem'),
  geolocation: slice(initialGeolocationState)
    .on(setGeolocation, { geolocation: {}, error: '', isFetching: true })
    .on(setGeolocationSuccess, ({ position: { coords } }) => ({
      geolocation: { latitude: coords.latitude, longitude: coords.longitude },
      isFetching: false,
      error: '',
    })),
};
