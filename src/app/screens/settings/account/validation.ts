import type { FormErrors } from '@/app/forms/types';
import { checkPasswordSigns, isEmail } from '@/app/helpers/validators';

/** One that is being replaced may stem from older rules: only the server judges its signs. */
const checkPresent = (passwd?: string) => (passwd ? '' : 'error_password_can_not_be_empty');

function checkNew(password?: string) {
  return password ? checkPasswordSigns(password) : 'error_new_password_can_not_be_empty';
}

function checkAddress(email?: string) {
  if (!email) return 'please_enter_your_email';
  return isEmail(email) ? '' : 'error_email_is_not_valid';
}

export type PasswordValues = { passwd: string; new_data: string };
export type EmailValues = { passwd: string; email: string };

export const validatePassword = ({ passwd, new_data }: Partial<PasswordValues>): FormErrors => ({
  passwd: checkPresent(passwd),
  new_data: checkNew(new_data),
});

export const validateEmail = ({ passwd, email }: Partial<EmailValues>): FormErrors => ({
  passwd: checkPresent(passwd) || checkPasswordSigns(passwd),
  email: checkAddress(email),
});
