/*
 * Judges single form values such as texts, birthdays and card numbers, and keeps no state between
 * calls. A birthday has two separate checks, one for the shape of the text and one for the
 * calendar; the age check calls only the second and also reads the present time.
 */
import dayjs from 'dayjs';

/** 0, false and the empty text are values too. */
export const isHasValue = <Value>(value: Value): value is NonNullable<Value> => value != null;

export const isString = (value: unknown): value is string =>
  typeof value === 'string' && value !== '';

export const isNumeric = (value: unknown) => Boolean(value) && !Number.isNaN(Number(value));

export const minLength = (text: string, min: number) => text.length >= min;
export const minMaxValue = (text: string, min: number, max: number) =>
  text.length >= min && text.length <= max;

export const substringNullSafe = (value: unknown, start: number, end?: number) =>
  isString(value) ? value.substring(start, end) : '';

/**
 * Other characters may stand between the digits: 'a1b2c3' passes, '12' doesn't.
 */
export const hasMoreThanTwoDigits = (text: string) => /(\d\D*){3}/.test(text);

/** Looks for an address anywhere in the text. */
export const isEmail = (value: unknown) =>
  isString(value) && /[\w.-]+@[\w.-]+\.[a-z]+/i.test(value);

export const isBirthdayFormat = (value: unknown) =>
  typeof value === 'string'
    ? /^\d{4}[/-](0?[1-9]|1[0-2])[/-](0?[1-9]|[12]\d|3[01])$/.test(value)
    : null;

/**
 * A birthday must come back from dayjs as this very text: 2001-02-30 rolls over to 2001-03-02 and
 * so fails.
 */
const ISO_DATE = 'YYYY-MM-DD';

/** The day exists in the calendar. */
export const isBirthdayValid = (date: string) => dayjs(date).format(ISO_DATE) === date;

/** Not the birthday of somebody between 18 and 99. */
export function notOlderEnough(date: string): boolean {
  const age = dayjs().diff(date, 'year');
  // An invalid date makes the age NaN, for which both comparisons are false, so the calendar check
  // has to stand beside them.
  return !isBirthdayValid(date) || age < 18 || age > 99;
}

/** The first that matches decides. */
const CARD_TYPES: [RegExp, string][] = [
  [/^4/, 'Visa'],
  [
    /^(5[1-5]\d{4}|222[1-9]\d\d|22[3-9]\d{3}|2[3-6]\d{4}|27[01]\d{3}|2720\d\d)\d{10}$/,
    'Mastercard',
  ],
  [/^3[47]/, 'AMEX'],
  [/^(6011|65|622(12[6-9]|1[3-9]\d|[2-8]\d\d|9[01]\d|92[0-5]))/, 'Discover'],
  [/^36/, 'Diners'],
  [/^5[1-5]/, 'mastercard'],
  [/^30[0-5]/, 'Diners - Carte Blanche'],
  [/^35(2[89]|[3-8]\d)/, 'JCB'],
];

/**
 * Gives '' where no row matches. A half-typed 51 falls past the 16-digit row to the later prefix
 * row.
 */
export const GetCardType = (number: string) =>
  CARD_TYPES.find(([prefix]) => prefix.test(number))?.[1] ?? '';

export const checkCbNumber = (value: unknown) => Boolean(value) && String(value).length <= 16;
export const checkCVVbNumber = (value: unknown) => Boolean(value) && String(value).length <= 4;
