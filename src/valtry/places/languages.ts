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

/** Languages whose flag belongs to a country with another code. */
const FLAG_COUNTRIES: Record<string, string> = { en: 'gb', da: 'dk', el: 'gr', sv: 'se' };

const NAMES = [
  ['bg', 'Bulgarian', 'Bulgare'],
  ['da', 'Danish', 'Danois'],
  ['de', 'German', 'Allemand'],
  ['el', 'Greek', 'Grec'],
  ['en', 'English', 'English'],
  ['es', 'Spanish', 'Español'],
  ['fi', 'Finnish', 'Finlandais'],
  ['fr', 'French', 'Français'],
  ['it', 'Italian', 'italien'],
  ['nl', 'Dutch', 'Néerlandais'],
  ['sv', 'Swedish', 'Suédois'],
  ['tr', 'Turkish', 'Turc'],
] as const;

/** The languages of the interface. */
export const listLanguages: AppLanguage[] = NAMES.map(([id, name, franceName]) => ({
  id,
  name,
  franceName,
  code: getFlagEmoji(FLAG_COUNTRIES[id] ?? id),
}));

export const getListLanguage = () => listLanguages;

/** Whether the flag of `country` stands for `language`: of Sweden for "sv", not of El Salvador. */
export function mapLanguageFlag(language: string, country: string): boolean {
  const code = language.toLowerCase();
  return country.toLowerCase() === (FLAG_COUNTRIES[code] ?? code);
}
