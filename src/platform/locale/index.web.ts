import type { PreferredLocale } from './types';

export type { PreferredLocale } from './types';

/** The member's languages, the dearest first. */
export const getPreferredLocales = (): PreferredLocale[] =>
  navigator.languages.map((tag) => new Intl.Locale(tag));

// Each request names it. Only older browsers are asked through `Intl`, whose first date format
// takes a slow phone a tenth of a second.
const askTimeZone = () =>
  globalThis.Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;

let timeZone: string | undefined;

/** Such as "Europe/Paris". */
export const getTimeZone = () => (timeZone ??= askTimeZone());
