import type { Id } from '../core/state/ids';
import { or, recordOf, text, whenSet, yes, type Json } from '../helpers/fields';

/** Looked up among the member's answers, which hold numbers. */
const numericId = ({ id }: Json) => Number(id ?? 0);

/** A town. */
export class City extends recordOf({
  id: numericId,
  name: or('name', ''),
}) {}

export class Country extends recordOf({
  id: or('id', ''),
  name: or('name', ''),
  zipFormat: text('zipFormat'),
  /** What a postcode of the country looks like, as a regular expression. */
  zipRegex: text('zipRegex'),
  phonePrefix: whenSet<string>('phonePrefix'),
  flag_url: whenSet<string>('flag_url'),
  flag_url_high_quality: whenSet<string>('flag_url_2x'),
  flag_url_circle: whenSet<string>('flag_url_circle'),
  /** The French preposition before the name, and whether a blank follows it. */
  frenchPrefix: or('french_prefix', ''),
  frenchPrefixSpacing: yes('french_prefix_spacing'),
  highlight_countries: or<string[]>('highlight_countries', []),
}) {}

export class Region extends recordOf({ id: or<Id>('id', 0), name: or('name', '') }) {}
export const buildRegionFromJson = (json: object) => new Region(json);

const highlightCountries = ({ highlight_countries: codes }: Json): string[] =>
  Array.isArray(codes) ? codes : [];

const listEntry = {
  id: numericId,
  code: or('code', ''),
  country_code: or('country_code', ''),
  default_name: or('default_name', ''),
  /** Countries whose entries come first when this one is the member's own. */
  highlight_countries: highlightCountries,
};

/** An entry of the server's list of spoken languages. */
export class UserLanguage extends recordOf(listEntry) {}

/** An entry of the server's list of origins. */
export class UserOrigin extends recordOf({ ...listEntry, flag_url: or('flag_url', '') }) {}

/** The server's lists as the device keeps them. */
export interface StoredLists {
  origins?: UserOrigin[];
  languages?: UserLanguage[];
}
