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
