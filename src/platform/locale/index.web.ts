import type { PreferredLocale } from './types';

export type { PreferredLocale } from './types';

/** The member's languages, the dearest first. */
export const getPreferredLocales = (): PreferredLocale[] =>
  navigator.languages.map((tag) => new Intl.Locale(tag));

// Each request names it, and a browser takes its time to tell.
let timeZone: string | undefined;

/** Such as "Europe/Paris". */
export const getTimeZone = () => (timeZone ??= Intl.DateTimeFormat().resolvedOptions().timeZone);
