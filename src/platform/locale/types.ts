export interface PreferredLocale {
  /** Such as "fr". */
  language: string;
  /** Such as "FR"; absent when the member chose a language without a country. */
  region?: string;
}
