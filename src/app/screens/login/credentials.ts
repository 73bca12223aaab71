import type { Credentials } from '@dmrdev/valtry';
import type { PhoneInputValue } from '@/app/components/fields/phone/InputPhone';
import { getPhoneError } from '@/app/components/fields/verification/validators';
import type { LOGIN_TYPES } from '@/app/constants/tables';
import type { FormErrors, FormValues } from '@/app/forms/types';
import { formatPhoneNumber } from '@/app/helpers/phone';
import { checkPasswordSigns } from '@/app/helpers/validators';

export type LoginType = keyof typeof LOGIN_TYPES;

export interface LoginValues extends FormValues {
  /** The e-mail address. */
  username?: string;
  phone_number?: PhoneInputValue;
  password?: string;
}

/** In the order in which the member should mend them; only the fields on show count. */
export const validateLogin = (values: LoginValues): FormErrors => ({
  username: values.username?.trim() ? '' : 'error_email_can_not_be_empty',
  phone_number: getPhoneError(values.phone_number),
  password: values.password
    ? checkPasswordSigns(values.password)
    : 'error_password_can_not_be_empty',
});

export const toCredentials = (
  loginType: LoginType,
  { username = '', phone_number: phone, password = '' }: LoginValues,
): Credentials => ({
  // A keyboard's suggestion ends with a blank.
  username: loginType === 'EMAIL' ? username.trim() : formatPhoneNumber(phone),
  password,
});
