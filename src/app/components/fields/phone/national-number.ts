import { parsePhoneNumberFromString } from 'libphonenumber-js';

import { countriesSupportFirstZero, formatInputPhone } from '@/app/helpers/phone';

/** Fills the nines of a mask with the digits of a text; whatever stands between them follows. */
function applyMask(text: string, mask: string) {
  const digits = text.replace(/\D/g, '');
  let used = 0;
  let masked = '';
  for (const sign of mask) {
    if (used === digits.length) break;
    masked += sign === '9' ? digits[used++] : sign;
  }
  return masked;
}

const ABROAD = /^\s*(\+|00)/;

/** What was typed or pasted, written as people in that country write their numbers. */
export function formatNationalNumber(text: string, countryCode = '', prefix = '') {
  // A pasted number may begin with the country's prefix, which stands beside the field already.
  const national = prefix
    ? text.replace(new RegExp(String.raw`^\s*(\+|00)\s*${prefix}`), '')
    : text;
  // Another country's, not yet whole: without its beginning it would pass for a number of this one.
  if (ABROAD.test(national)) return national;
  const { formatPhone } = formatInputPhone(countryCode);
  if (!countriesSupportFirstZero.includes(countryCode)) return applyMask(national, formatPhone);
  const digits = national.replace(/\D/g, '');
  return applyMask(digits && `0${digits.replace(/^0/, '')}`, `9${formatPhone}`);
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
