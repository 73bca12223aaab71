import {
  getExampleNumber,
  parseDigits,
  parsePhoneNumberFromString,
  type CountryCode,
} from 'libphonenumber-js';
import examples from 'libphonenumber-js/examples.mobile.json';

import { FORMAT_PHONE } from '../constants/tables';

/** Where members type their number with the leading zero. */
export const countriesSupportFirstZero = ['VN', 'FR'];

/** A number begins so that brings its country's prefix. */
export const ABROAD = /^\s*(\+|00)/;

interface PhoneValue {
  countryCode?: string;
  /** Such as "+33". */
  areaCode?: string;
  valueInput?: string;
}

export const getExamplePhone = (countryCode = '') =>
  getExampleNumber(countryCode as CountryCode, examples);

/** What a phone field means. The one reading of it, for checks and for the server alike. */
export function readPhone({ countryCode, areaCode, valueInput }: PhoneValue) {
  if (!areaCode || !valueInput) return undefined;
  if (ABROAD.test(valueInput)) return parsePhoneNumberFromString(valueInput.replace(ABROAD, '+'));
  // Given the prefix, the library itself takes off what is dialled only inside the country.
  const phone = parsePhoneNumberFromString(areaCode + valueInput);
  if (phone?.isValid()) return phone;
  // The prefix again, without its "+". What is too short behind it is an unfinished number.
  const abroad = parsePhoneNumberFromString(`+${parseDigits(valueInput).replace(/^0/, '')}`);
  const { length } = getExamplePhone(countryCode)?.nationalNumber ?? '';
  const isRepeated =
    abroad?.isValid() &&
    `+${abroad.countryCallingCode}` === areaCode &&
    abroad.nationalNumber.length >= length;
  return isRepeated ? abroad : phone;
}

export const isPhone = (phone: PhoneValue) =>
  Boolean(phone.countryCode && readPhone(phone)?.isValid());

/** The typed number as "+33612345678"; empty when it is none. */
export const formatPhoneNumber = (phone?: PhoneValue | null, text = '') =>
  (phone ? readPhone(phone) : parsePhoneNumberFromString(text))?.number ?? '';

/** The groups that a number is written in abroad, without the country's own code. */
const getNationalPart = (phone?: ReturnType<typeof parsePhoneNumberFromString>) =>
  phone?.formatInternational().slice(`+${phone.countryCallingCode} `.length);

/** A mask with a "9" for each digit. */
export function formatInputPhone(countryCode?: string) {
  const example = getNationalPart(getExamplePhone(countryCode));
  return {
    formatPhone: example?.replace(/\d/g, '9') || FORMAT_PHONE,
    placeHolder: example?.replace(/\s/g, '-') || '1-23-45-67-89',
  };
}

export function formatDisplaySmsCode(number: string) {
  const phone = parsePhoneNumberFromString(number);
  const national = getNationalPart(phone);
  return phone && national ? `(+${phone.countryCallingCode}) ${national}` : number;
}
