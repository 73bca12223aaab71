import type { Country } from '@dmrdev/valtry';
import { beginningFirst, searchData } from '@/app/helpers/search';
import { normalize } from '@/app/helpers/text';
import { i18n } from '@/app/i18n';

/** A letter, or a country under it. */
export type CountryRow = string | Country;

/** Each letter stands where it first comes up: the server sends the countries nearby first. */
export function groupDataCountry(countries: Country[]): CountryRow[] {
  const { locale } = i18n;
  const { compare } = new Intl.Collator(locale, { sensitivity: 'base' });
  const groups = new Map<string, Country[]>();
  for (const country of countries) {
    const first = country.name.charAt(0);
    const plain = normalize(first).toLocaleUpperCase(locale);
    // É stands under E in French; Ç is a letter of its own in Turkish.
    const letter = compare(first, plain) ? first : plain;
    groups.set(letter, [...(groups.get(letter) ?? []), country]);
  }
  return [...groups].flatMap(([letter, group]) => [letter, ...group]);
}

/** The countries whose name holds what was typed, whatever the case and the accents. */
export function findCountries(countries: Country[], typed: string) {
  const wanted = normalize(typed);
  return beginningFirst(
    countries.filter(({ name }) => searchData(wanted, normalize(name))),
    ({ name }) => normalize(name).startsWith(wanted),
  );
}
