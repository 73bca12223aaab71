/*
 * Pins down which error key each input gets, with an empty string for a valid one.
 */
import { validateChangePass, validatePhone } from './validators';

const french = (valueInput: string) => ({ countryCode: 'FR', areaCode: '+33', valueInput });

// Two spaces count as a wrong address, not an empty one, while a space after a good address is
// ignored. The last number fails only for want of a country code.
test.each([
  ['', french(''), 'please_enter_your_email', 'error_empty_phone_number'],
  ['  ', french('6 12'), 'error_email_is_not_valid', 'please_enter_a_valid_phone_number'],
  ['a@b.org ', french('06 12 34 56 78'), '', ''],
  ['a@b.org', { ...french('612345678'), countryCode: '' }, '', 'please_enter_a_valid_phone_number'],
])('the address "%s" and the number %j', (email, phoneNumber, emailError, phoneError) =>
  expect(validatePhone({ email, phoneNumber })).toEqual({
    email: emailError,
    phoneNumber: phoneError,
  }),
);

const REFUSED_SIGN = 'error_password_not_contain_special_chars';

// The order of the rules shows here: 'a' and 'b' differ before they are too short, and 'abc def',
// with 7 characters, is too short before its space matters.
test.each([
  ['', '', 'error_newpassword_too_short', 'error_newpassword_too_short'],
  ['a', 'b', 'two_pass_not_identical', 'two_pass_not_identical'],
  ['abcd efgh', '', 'error_space_password', 'error_newpassword_too_short'],
  ['abcd,efgh', 'abcd,efgh', REFUSED_SIGN, REFUSED_SIGN],
  ['abc def', 'abc def', 'error_newpassword_too_short', 'error_newpassword_too_short'],
  ['abcd-123', 'abcd-123', '', ''],
])('the passwords "%s" and "%s"', (password, confirmPassword, first, second) =>
  expect(validateChangePass({ password, confirmPassword })).toEqual({
    password: first,
    confirmPassword: second,
  }),
);
