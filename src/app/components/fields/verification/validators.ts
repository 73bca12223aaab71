/*
 * Checks the values of the verification forms and returns, per field, a dictionary key for the
 * error or an empty string if there is none.
 */
import { isEmail } from '@dmrdev/valtry/helpers/validators';
import { isPhone } from '@/app/helpers/phone';
import { checkPasswordSigns, minLength } from '@/app/helpers/validators';

import type { CodeInputValue } from '../InputCode';
import type { PhoneInputValue } from '../phone/InputPhone';

export type TargetValues = { email?: string; phoneNumber?: PhoneInputValue };
export type CodeValues = { checkCode?: CodeInputValue };
export type PasswordValues = { password?: string; confirmPassword?: string };

/**
 * Emptiness is tested before trimming, so '  ' is reported as invalid.
 */
function getEmailError(email?: string) {
  if (!email) return 'please_enter_your_email';
  return isEmail(email.trim()) ? '' : 'error_email_is_not_valid';
}

export function getPhoneError(phone?: PhoneInputValue) {
  if (!phone?.valueInput) return 'error_empty_phone_number';
  return isPhone(phone) ? '' : 'please_enter_a_valid_phone_number';
}

/**
 * Both fields are checked, whichever one is on show.
 */
export const validatePhone = ({ email, phoneNumber }: TargetValues) => ({
  email: getEmailError(email),
  phoneNumber: getPhoneError(phoneNumber),
});

/** The four digits; nothing while one is missing. */
export function readCode(value?: CodeInputValue) {
  const code = value
    ? value.inputText1 + value.inputText2 + value.inputText3 + value.inputText4
    : '';
  // Boxes '1', '2', '' and '4' join to '124', which is too short and gives ''.
  return code.length === 4 ? code : '';
}

export const validateInputCode = ({ checkCode }: CodeValues) => ({
  checkCode: readCode(checkCode) ? '' : 'please_enter_valid_code',
});

/**
 * A mismatch comes first and marks both fields, but only once both are filled. Until then each is
 * judged alone, by length and then by its signs: 'abcd efgh' with no confirmation gets the space
 * error, and the empty field the length error.
 */
export function validateChangePass({ password, confirmPassword }: PasswordValues) {
  function getError(own?: string) {
    if (password && confirmPassword && password !== confirmPassword)
      return 'two_pass_not_identical';
    if (!minLength(own, 8)) return 'error_newpassword_too_short';
    return checkPasswordSigns(own);
  }
  return { password: getError(password), confirmPassword: getError(confirmPassword) };
}
