/*
 * Checks what validateLogin says of a single field and which login toCredentials picks. An empty
 * string means that the field is in order.
 */
import { toCredentials, validateLogin } from './credentials';

const french = (valueInput: string) => ({ countryCode: 'FR', areaCode: '+33', valueInput });
const password = 'salaam123';

test.each([
  ['username', { username: ' ' }, 'error_email_can_not_be_empty'],
  ['username', { username: 'a@b.fr' }, ''],
  ['phone_number', {}, 'error_empty_phone_number'],
  ['phone_number', { phone_number: french('06 12') }, 'please_enter_a_valid_phone_number'],
  ['phone_number', { phone_number: french('06 12 34 56 78') }, ''],
  ['password', {}, 'error_password_can_not_be_empty'],
  ['password', { password: 'with blank' }, 'error_space_password'],
  ['password', { password: 'été12345' }, 'error_password_not_contain_special_chars'],
  ['password', { password }, ''],
])('%s of %j: "%s"', (field, values, error) => {
  expect(validateLogin(values)[field]).toBe(error);
});

// Both logins are filled in, so the kind alone decides. The blank after the address is cut off,
// and '06 12 34 56 78' with '+33' becomes '+33612345678', without the blanks and the leading zero.
test('only the login that is on show is sent', () => {
  const values = {
    username: 'adam@example.com ',
    phone_number: french('06 12 34 56 78'),
    password,
  };
  expect(toCredentials('EMAIL', values)).toEqual({ username: 'adam@example.com', password });
  expect(toCredentials('PHONE_NUMBER', values)).toEqual({ username: '+33612345678', password });
});
