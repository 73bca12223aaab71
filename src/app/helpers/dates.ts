import dayjs from 'dayjs';
import bg from 'dayjs/locale/bg';
import da from 'dayjs/locale/da';
import de from 'dayjs/locale/de';
import el from 'dayjs/locale/el';
import en from 'dayjs/locale/en';
import es from 'dayjs/locale/es';
import fi from 'dayjs/locale/fi';
import fr from 'dayjs/locale/fr';
import it from 'dayjs/locale/it';
import nl from 'dayjs/locale/nl';
import sv from 'dayjs/locale/sv';
import tr from 'dayjs/locale/tr';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

import type { Language } from '@dmrdev/valtry/dictionaries';
import { getTimeZone } from '@/platform/locale';

import { i18n } from '../i18n';

import type { Translate } from './dictionary';
import { capitalize } from './text';

dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

/** How each language writes its dates. */
const DATES: Record<Language, ILocale> = { bg, da, de, el, en, es, fi, fr, it, nl, sv, tr };

type DateInput = string | number | Date | null | undefined;

const DAY = 'YYYY-MM-DD';

/** A day as "YYYY-MM-DD"; month and day may have one digit. */
export const parseDay = (text: string) => dayjs(text.replace(/\b\d\b/g, '0$&'), DAY, true);

/** Not a number for a date that can't be read or lies ahead. */
export function ageInYears(birthday: string, now = Date.now()) {
  const date = parseDay(birthday);
  return date.isValid() && !date.isAfter(now) ? dayjs(now).diff(date, 'year') : NaN;
}

export const fromNow = (date: string, pattern = 'YYYYMMDDHHmmss') =>
  dayjs(date, pattern).locale(DATES[i18n.locale]).fromNow();

/** When something happened, in the shortest words that are still exact. */
export function fromNowAtTime(
  time: string,
  translate: Translate,
  isDateOnly: boolean,
  today: number,
) {
  const date = dayjs(time).locale(DATES[i18n.locale]);
  const now = dayjs(today);
  const clock = date.format('HH:mm');
  if (date.isSame(now, 'day')) return `${translate('today')}, ${clock}`;
  if (date.isSame(now.subtract(1, 'day'), 'day')) return `${translate('yesterday')}, ${clock}`;
  if (now.isSame(date, 'week')) return `${capitalize(date.format('dddd'))}, ${clock}`;
  // The library's English writes the month first, the rest of the app the day.
  const day = i18n.locale === 'en' ? 'DD/MM/YYYY' : 'L';
  return date.format(isDateOnly ? day : `${day}, HH:mm`);
}

export const formatDate = (date: DateInput, pattern?: string) =>
  date && pattern ? dayjs(date).format(pattern) : '';

export const formatDateLocale = (
  date: DateInput,
  pattern?: string,
  language?: string,
  inputPattern?: string,
) =>
  date && pattern && language ? dayjs(date, inputPattern).locale(language).format(pattern) : '';

/** "01:05"; from an hour on "01:02:05". */
export function formatTimeCall(ms: number) {
  const seconds = Math.floor(ms / 1000);
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts
    .slice(parts[0] ? 0 : 1)
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

export const getCountryFromLanguage = (language?: string) =>
  language && /^[a-z]{2}-[A-Z]{2}/.test(language) ? language.split('-')[0] : (language ?? '');

// No screen uses these at the moment.

export const caculateAge = ageInYears;

export function diffTimeFromNow(date: string) {
  const ms = Math.abs(Date.now() - new Date(date).getTime());
  if (Number.isNaN(ms)) throw new Error('Invalid date string provided');
  return {
    diffInSeconds: Math.floor(ms / 1000),
    diffInMinutes: Math.floor(ms / 60_000),
    diffInHours: Math.floor(ms / 3_600_000),
  };
}

/** The first time zone of the country that has the language's code; phones may not know it. */
export function getZone(): string | undefined {
  const region = getCountryFromLanguage(i18n.locale);
  if (!region) return getTimeZone();
  return 'Locale' in Intl ? new Intl.Locale('und', { region }).getTimeZones?.()?.[0] : undefined;
}
