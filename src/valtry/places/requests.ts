import type { Id } from '../core/state/ids';
import { requestServer } from '../core/request-server';
import { ENDPOINTS } from '../core/endpoints';
import { send } from '../core/factory';
import { City } from './records';

export interface CitySearch {
  countryCode: string;
  search: string;
}

/** The cities of a country that match a text; an id that comes again is left out. */
export async function searchCity({ countryCode, search }: CitySearch): Promise<City[]> {
  const { CONTENT } = await send(ENDPOINTS.COUNTRY.SEARCH_CITY, {
    path: { country: countryCode, search },
    withToken: false,
  });
  const cities: City[] = (CONTENT?.ALL?.cities ?? []).map((city: object) => new City(city));
  return [...new Map(cities.map((city) => [city.id, city])).values()];
}

/** A city or a country; cities near a position say where they lie. */
export interface FoundPlace {
  id: Id;
  name: string;
  latitude?: number;
  longitude?: number;
}

const listOf = (rows: unknown) => (Array.isArray(rows) ? (rows as FoundPlace[]) : []);

/** The cities, then the countries, that match what is being typed. */
export async function findPlaces(input: string): Promise<FoundPlace[]> {
  const reply = await requestServer({ type: 'listLocations', uriQueries: { input } });
  const { cities, countries } = reply?.CONTENT?.ALL ?? {};
  return [...listOf(cities), ...listOf(countries)];
}

export async function findNearbyCities(position: {
  latitude?: number;
  longitude?: number;
}): Promise<FoundPlace[]> {
  const reply = await requestServer({ type: 'geoCities', uriQueries: position });
  return listOf(reply?.CONTENT?.cities);
}
