import { checkPasword } from './password';
import { formatDisplaySmsCode, formatInputPhone, formatPhoneNumber } from './phone';

test('phone numbers', () => {
  const phone = { countryCode: 'FR', areaCode: '+33', valueInput: '0612345678' };
  expect(formatPhoneNumber(phone)).toBe('+33612345678');
  expect(formatPhoneNumber({ ...phone, valueInput: '' }, '+33612345678')).toBe('');
  expect(formatPhoneNumber(null, 'nothing')).toBe('');
  expect(formatInputPhone('FR').formatPhone).toBe('9 99 99 99 99');
  expect(formatInputPhone('XX').formatPhone).toBe('9 99 99 99 99 99 99');
  expect(formatDisplaySmsCode('+33612345678')).toBe('(+33) 6 12 34 56 78');
  expect(formatDisplaySmsCode('nothing')).toBe('nothing');
});

test.each([
  ['password', 'weak'],
  ['ab1!', 'weak'],
  ['passwor1', 'medium'],
  ['Passw0rd', 'strong'],
])('the password %s is %s', (password, label) => {
  expect(checkPasword((key) => key, password).progressbar).toBe(label);
});
