import type { Language } from '../dictionaries';

export interface AppLanguage {
  id: string;
  name: string;
  /** The name in the language settings. */
  franceName: string;
  /** The flag, as an emoji. */
  code: string;
}

/** Each letter of a country code has a twin that flags are spelled with. */
export const getFlagEmoji = (country = '') =>
  [...country.toUpperCase()]
    .map((letter) => String.fromCodePoint(letter.charCodeAt(0) + 127397))
    .join('');

/** The names, and the country whose flag stands for the language where it has another code. */
const LANGUAGES: Record<Language, [name: string, franceName: string, country?: string]> = {
  bg: ['Bulgarian', 'Bulgare'],
  da: ['Danish', 'Danois', 'dk'],
  de: ['German', 'Allemand'],
  el: ['Greek', 'Grec', 'gr'],
  en: ['English', 'English', 'gb'],
  es: ['Spanish', 'Español'],
  fi: ['Finnish', 'Finlandais'],
  fr: ['French', 'Français'],
  it: ['Italian', 'italien'],
  nl: ['Dutch', 'Néerlandais'],
  sv: ['Swedish', 'Suédois', 'se'],
  tr: ['Turkish', 'Turc'],
};

/** The languages of the interface. */
export const listLanguages: AppLanguage[] = Object.entries(LANGUAGES).map(
  ([id, [name, franceName, country = id]]) => ({
    id,
    name,
    franceName,
    code: getFlagEmoji(country),
  }),
);

export const getListLanguage = () => listLanguages;

/** Whether the flag of `country` stands for `language`: of Sweden for "sv", not of El Salvador. */
export function mapLanguageFlag(language: string, country: string): boolean {
  const code = language.toLowerCase();
  return country.toLowerCase() === (LANGUAGES[code as Language]?.[2] ?? code);
}
