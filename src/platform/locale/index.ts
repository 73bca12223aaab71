import { getCalendars, getLocales } from 'expo-localization';

import type { PreferredLocale } from './types';

export type { PreferredLocale } from './types';

/** The member's languages, the dearest first. */
export const getPreferredLocales = (): PreferredLocale[] =>
  getLocales().flatMap(({ languageCode, languageRegionCode, regionCode }) =>
    languageCode
      ? { language: languageCode, region: languageRegionCode ?? regionCode ?? undefined }
      : [],
  );

/** Such as "Europe/Paris". */
export const getTimeZone = () => getCalendars()[0]?.timeZone ?? 'UTC';
