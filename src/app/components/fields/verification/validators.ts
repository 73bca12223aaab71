import { isValidPhoneNumber, type CountryCode } from 'libphonenumber-js';

import { isEmail } from '@dmrdev/valtry/helpers/validators';
import { checkPasswordSigns, minLength } from '@/app/helpers/validators';

import type { CodeInputValue } from '../InputCode';
import type { PhoneInputValue } from '../phone/InputPhone';

export type TargetValues = { email?: string; phoneNumber?: PhoneInputValue };
export type CodeValues = { checkCode?: CodeInputValue };
export type PasswordValues = { password?: string; confirmPassword?: string };

function getEmailError(email?: string) {
  if (!email) return 'please_enter_your_email';
  return isEmail(email.trim()) ? '' : 'error_email_is_not_valid';
}

function getPhoneError({ valueInput, areaCode, countryCode }: Partial<PhoneInputValue> = {}) {
  if (!valueInput) return 'error_empty_phone_number';
  const isValid =
    areaCode &&
    countryCode &&
    isValidPhoneNumber(areaCode + valueInput, countryCode as CountryCode);
  return isValid ? '' : 'please_enter_a_valid_phone_number';
}

export const validatePhone = ({ email, phoneNumber }: TargetValues) => ({
  email: getEmailError(email),
  phoneNumber: getPhoneError(phoneNumber),
});

/** The four digits; nothing while one is missing. */
export function readCode(value?: CodeInputValue) {
  const code = value
    ? value.inputText1 + value.inputText2 + value.inputText3 + value.inputText4
    : '';
  return code.length === 4 ? code : '';
}

export const validateInputCode = ({ checkCode }: CodeValues) => ({
  checkCode: readCode(checkCode) ? '' : 'please_enter_valid_code',
});

export function validateChangePass({ password, confirmPassword }: PasswordValues) {
  function getError(own?: string) {
    if (password && confirmPassword && password !== confirmPassword)
      return 'two_pass_not_identical';
    if (!minLength(own, 8)) return 'error_newpassword_too_short';
    return checkPasswordSigns(own);
  }
  return { password: getError(password), confirmPassword: getError(confirmPassword) };
}
