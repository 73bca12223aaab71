import { getExampleNumber, parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js';
import examples from 'libphonenumber-js/examples.mobile.json';

import { FORMAT_PHONE } from '../constants/tables';

/** Where members type their number with the leading zero. */
export const countriesSupportFirstZero = ['VN', 'FR'];

interface PhoneValue {
  countryCode?: string;
  /** Such as "+33". */
  areaCode?: string;
  valueInput?: string;
}

/** The typed number as "+33612345678"; empty when it is none. */
export function formatPhoneNumber(phone?: PhoneValue | null, text = '') {
  if (phone && !(phone.areaCode && phone.valueInput)) return '';
  const typed = phone ? `${phone.areaCode}${phone.valueInput}` : text;
  return parsePhoneNumberFromString(typed)?.number ?? '';
}

/** The groups that a number is written in abroad, without the country's own code. */
const getNationalPart = (phone?: ReturnType<typeof parsePhoneNumberFromString>) =>
  phone?.formatInternational().slice(`+${phone.countryCallingCode} `.length);

/** A mask with a "9" for each digit. */
export function formatInputPhone(countryCode?: string) {
  const example = getNationalPart(getExampleNumber(countryCode as CountryCode, examples));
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
