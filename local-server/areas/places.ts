/*
 * Answers the pickers for countries, origins, languages, regions and towns from the lists of the
 * `world` modules, and changes no state. A region's id as `regionsOf` gives it is what the route
 * for a region's towns expects back as `:region`, so both must go on using `city.region`. Short
 * lists are cut from the front by `cityReplies`, which does not sort: "biggest" holds as long as
 * `citiesOf` lists the biggest towns first. Searches put the typed text and the names through
 * `plain`, so that both sides are compared in the same form.
 */
import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import type { CountriesReply, CountryReply, ListedPlace } from '../types';
import { citiesAround, citiesOf, countryName, lands, type City, type Land } from '../world/places';
import { spokenLanguages } from '../world/languages';
import { languageOf, type Area } from './area';

/** The countries beside one's own, which pickers list first. */
const neighbours: Record<string, string[]> = {
  FR: ['BE', 'CH', 'LU', 'DE', 'ES', 'IT', 'DZ', 'MA', 'TN'],
  GB: ['IE', 'FR', 'NL', 'BE', 'PK', 'BD'],
  DE: ['AT', 'CH', 'NL', 'FR', 'BE', 'TR'],
  US: ['CA', 'MX', 'GB'],
};

/**
 * Keyed by the country code in capitals. A country without an entry gets two empty strings from
 * `countryReply`, so the reply has both fields either way.
 */
const POSTCODES: Record<string, { zipFormat: string; zipRegex: string }> = {
  FR: { zipFormat: '99999', zipRegex: '^\\d{5}$' },
  BE: { zipFormat: '9999', zipRegex: '^\\d{4}$' },
  DE: { zipFormat: '99999', zipRegex: '^\\d{5}$' },
  CH: { zipFormat: '9999', zipRegex: '^\\d{4}$' },
};

type Country = { Params: { country: string } };

export const placesArea: Area = (app, world) => {
  // The brand alone decides the answer of `countryCodeByIP`: 'vindara' gives FR, any other brand
  // GB. The request's own address is not looked at.
  const home = world.brand === 'vindara' ? 'FR' : 'GB';

  app.get('/v4/atlas/countries', open, (request): CountriesReply => {
    const language = languageOf(request.headers);
    // Sorting comes after naming, since the order depends on the translated names and on the
    // collation of that language. `map` makes a new array, so the shared `lands` keeps its order.
    const countries = lands
      .map((land) => countryReply(land, language))
      .sort((a, b) => a.name.localeCompare(b.name, language));
    // Pickers show the three lists as one, under the letters in which they come.
    return {
      CONTENT: { HERE: { countries: [] }, NEIGHBOUR: { countries: [] }, ALL: { countries } },
    };
  });

  app.get('/v4/atlas/countryCodeByIP', open, () => ({ countryCode: home }));
  app.get('/v4/atlas/measurement-systems', open, () => ({ both: ['GB', 'CA'], imperial: ['US'] }));

  app.get('/v4/geonames/origins', open, (request): ListedPlace[] => {
    const language = languageOf(request.headers);
    return lands
      .map(({ id, code }) => ({
        id,
        code: code.toLowerCase(),
        country_code: code,
        default_name: countryName(code, language),
        flag_url: `/media/flags/${code.toLowerCase()}.png`,
        highlight_countries: neighbours[code] ?? [],
      }))
      .sort((a, b) => a.default_name.localeCompare(b.default_name, language));
  });

  app.get('/v4/geonames/languages', open, (request): ListedPlace[] => {
    const language = languageOf(request.headers);
    // `of` throws a RangeError on a code that is not well formed, so the entries of
    // `spokenLanguages` must be valid language codes. The set in the reply drops a repeated code:
    // 'fr' gives fr, ar, en, tr, ur, five codes and not six.
    const names = new Intl.DisplayNames([language], { type: 'language' });
    return spokenLanguages.map(({ id, code, country }) => ({
      id,
      code,
      country_code: country,
      default_name: names.of(code) ?? code,
      flag_url: `/media/flags/${country.toLowerCase()}.png`,
      // In this list they are codes of languages.
      highlight_countries: [...new Set([code, 'ar', 'en', 'fr', 'tr', 'ur'])],
    }));
  });

  app.get<Country>('/v4/atlas/:country/regions', open, (request) => ({
    CONTENT: { regions: regionsOf(request.params.country) },
  }));

  app.get<{ Params: { country: string; region: string } }>(
    '/v4/atlas/:country/:region/cities',
    open,
    (request) => {
      const { country, region } = request.params;
      // The region is compared as text, exactly as it came in the path. The filter keeps the order
      // of `citiesOf`, from which the ten BIGGEST are then taken.
      const cities = citiesOf(country).filter((city) => city.region === region);
      return {
        CONTENT: { BIGGEST: { cities: cityReplies(cities, 10) }, ALL: { cities: byName(cities) } },
      };
    },
  );

  app.get<Country & { Querystring: { input?: string } }>(
    '/v4/atlas/:country/cities',
    open,
    (request) => {
      // Typing 'saint-ét' becomes 'saint et', which begins 'saint etienne', the plain form of
      // 'Saint-Étienne'. Without input `wanted` is empty, every name starts with it, and the first
      // 50 towns of the country come back.
      const wanted = plain(request.query.input ?? '');
      const cities = citiesOf(request.params.country);
      const found = cities.filter((city) => plain(city.name).startsWith(wanted));
      return { CONTENT: { ALL: { cities: cityReplies(found, 50) } } };
    },
  );

  /** The place lists hold no postcodes: the country's biggest towns stand in. */
  app.get<Country>('/v4/atlas/:country/:zipcode/zipcode/cities', open, (request) => ({
    CONTENT: { cities: cityReplies(citiesOf(request.params.country), 12) },
  }));

  app.get<{ Querystring: { input?: string } }>('/v4/atlas/locations', open, (request) => {
    const wanted = plain(request.query.input ?? '');
    // Input with no letter or digit, such as '--', is empty once plain. It has to stop here,
    // because an empty start would match every country and every town.
    if (!wanted) return { CONTENT: { ALL: { cities: [], countries: [] } } };
    const language = languageOf(request.headers);
    const countries = lands
      .map(({ code }) => ({ id: code, name: countryName(code, language) }))
      .filter(({ name }) => plain(name).startsWith(wanted));
    // `flatMap` leaves the towns grouped by country, so they are sorted by population before the
    // cut to 20. Otherwise the countries that come first in `lands` could fill the whole list.
    const cities = lands
      .flatMap(({ code }) => citiesOf(code).filter(({ name }) => plain(name).startsWith(wanted)))
      .sort((a, b) => b.population - a.population);
    return { CONTENT: { ALL: { cities: cityReplies(cities, 20), countries } } };
  });

  type Position = { Querystring: { latitude?: string; longitude?: string } };
  app.get<Position>('/v4/atlas/location', open, (request) => {
    // A missing coordinate, or one written like '48,85', turns into NaN and is refused with 400
    // below, before `citiesAround` is asked.
    const latitude = Number(request.query.latitude);
    const longitude = Number(request.query.longitude);
    if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) {
      throw new Refusal(400, 'error_invalid_request');
    }
    // Keeps the first 20 in the order `citiesAround` gives. Inside `map` the names `latitude` and
    // `longitude` mean the town's own position, not the one asked for.
    const cities = citiesAround(latitude, longitude)
      .slice(0, 20)
      .map(({ id, name, latitude, longitude }) => ({ id, name, latitude, longitude }));
    return { CONTENT: { cities } };
  });
};

function countryReply({ code, phonePrefix }: Land, language: string): CountryReply {
  // For FR this is '/media/flags/fr': the flag is then 'fr.png' in both sizes and the round one
  // 'fr/round.png'.
  const flag = `/media/flags/${code.toLowerCase()}`;
  return {
    id: code,
    name: countryName(code, language),
    ...(POSTCODES[code] ?? { zipFormat: '', zipRegex: '' }),
    phonePrefix,
    flag_url: `${flag}.png`,
    flag_url_2x: `${flag}.png`,
    flag_url_circle: `${flag}/round.png`,
  };
}

/** Regions have no names in the place list: each is called after its biggest town. */
function regionsOf(country: string) {
  const regions = new Map<string, string>();
  for (const { region, name } of citiesOf(country)) {
    // The first town seen in a region names it, and later ones are passed over. Towns in the order
    // Lyon (region 84), Paris (11), Grenoble (84) give 84 Lyon and 11 Paris. This too needs the
    // biggest town first.
    if (!regions.has(region)) regions.set(region, name);
  }
  return [...regions]
    .map(([id, name]) => ({ id, name }))
    .sort((a, b) => a.name.localeCompare(b.name));
}

/**
 * A `count` beyond the length gives the whole list. The result is a new array, so callers may sort
 * it without touching the towns of the place list.
 */
const cityReplies = (cities: City[], count: number) =>
  cities.slice(0, count).map(({ id, name }) => ({ id, name }));

const byName = (cities: City[]) =>
  cityReplies(cities, cities.length).sort((a, b) => a.name.localeCompare(b.name));

/** As people type it: without accents, with one kind of i, and with blanks in place of hyphens and apostrophes. */
const plain = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/\p{M}/gu, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .toLowerCase()
    .replaceAll('ı', 'i')
    .trim();
