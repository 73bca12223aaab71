import { parseDigits, parsePhoneNumberFromString } from 'libphonenumber-js';

import {
  ABROAD,
  countriesSupportFirstZero,
  formatInputPhone,
  getExamplePhone,
  readPhone,
} from '@/app/helpers/phone';

/** Most countries write their numbers with a 0 in front at home, a few with an 8 or 06. */
function getMask(digits: string, countryCode: string) {
  const example = getExamplePhone(countryCode);
  const atHome = example?.formatNational() ?? '';
  const isAtHome = digits[0] === atHome[0] && digits[0] !== example?.nationalNumber[0];
  return isAtHome ? atHome.replace(/\d/g, '9') : formatInputPhone(countryCode).formatPhone;
}

/** Groups digits as the nines of a mask are; those beyond it follow the last group. */
function applyMask(digits: string, mask: string) {
  let used = 0;
  let masked = '';
  for (const sign of mask) {
    if (used === digits.length) break;
    masked += sign === '9' ? digits[used++] : sign;
  }
  return masked + digits.slice(used);
}

/** What was typed or pasted, written as people in that country write their numbers. */
export function formatNationalNumber(text: string, countryCode = '', prefix = '') {
  // A pasted number may begin with the country's prefix, which stands beside the field already.
  const national = prefix
    ? text.replace(new RegExp(String.raw`^\s*(\+|00)\s*${prefix}`), '')
    : text;
  // Another country's, not yet whole: without its beginning it would pass for a number of this one.
  if (ABROAD.test(national)) return national;
  let digits = parseDigits(national);
  const phone = readPhone({ countryCode, areaCode: prefix && `+${prefix}`, valueInput: digits });
  // It may also come without its "+".
  if (phone?.isValid() && digits.replace(/^0/, '') === prefix + phone.nationalNumber)
    digits = phone.nationalNumber;
  if (digits && countriesSupportFirstZero.includes(countryCode))
    digits = `0${digits.replace(/^0/, '')}`;
  return applyMask(digits, getMask(digits, countryCode));
}

/** A whole number with its country's prefix, such as "+33 6 12 34 56 78". */
export function readInternationalNumber(text: string) {
  const phone = ABROAD.test(text) && parsePhoneNumberFromString(text.replace(ABROAD, '+'));
  if (!phone || !phone.country || !phone.isValid()) return undefined;
  return {
    countryCode: phone.country as string,
    areaCode: `+${phone.countryCallingCode}`,
    valueInput: formatNationalNumber(phone.nationalNumber, phone.country),
  };
}
