import { parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js';

import type { Credentials } from '@dmrdev/valtry';
import type { PhoneInputValue } from '@/app/components/fields/phone/InputPhone';
import type { LOGIN_TYPES } from '@/app/constants/tables';
import type { FormErrors, FormValues } from '@/app/forms/types';
import { checkPasswordSigns } from '@/app/helpers/validators';

export type LoginType = keyof typeof LOGIN_TYPES;

export interface LoginValues extends FormValues {
  /** The e-mail address. */
  username?: string;
  phone_number?: PhoneInputValue;
  password?: string;
}

const parsePhone = ({ areaCode, valueInput, countryCode }: PhoneInputValue) =>
  parsePhoneNumberFromString(`${areaCode}${valueInput}`, countryCode as CountryCode);

function findPhoneError(phone?: PhoneInputValue) {
  if (!phone?.valueInput) return 'error_empty_phone_number';
  return parsePhone(phone)?.isValid() ? '' : 'please_enter_a_valid_phone_number';
}

/** In the order in which the member should mend them; only the fields on show count. */
export const validateLogin = (values: LoginValues): FormErrors => ({
  username: values.username?.trim() ? '' : 'error_email_can_not_be_empty',
  phone_number: findPhoneError(values.phone_number),
  password: values.password
    ? checkPasswordSigns(values.password)
    : 'error_password_can_not_be_empty',
});

export const toCredentials = (
  loginType: LoginType,
  { username = '', phone_number: phone, password = '' }: LoginValues,
): Credentials => ({
  // A keyboard's suggestion ends with a blank.
  username: loginType === 'EMAIL' ? username.trim() : ((phone && parsePhone(phone)?.number) ?? ''),
  password,
});
