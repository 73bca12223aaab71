/*
 * Tests the two things a device keeps after a sign-in: the record of the remembered member and the
 * last login with its password. The record is saved anew before each test, so a test may change or
 * remove it. The last tests tie the two together, as a new password must also make the last login
 * disappear.
 */
import { storage } from '@/platform/storage';

import { keepLastLogin, readLastLogin } from './last-login';
import {
  checkRemoveRememberDeviceWhenResetPassword,
  checkUpdatePukRememberDevice,
  getValueRememberDevice,
  removeValueRememberDevice,
  saveValueRememberDevice,
} from '@/app/service/remember-device';

// Random bytes come from Node here, in place of the Expo module.
jest.mock('expo-crypto', () => ({
  getRandomBytes: (length: number) => jest.requireActual('node:crypto').randomBytes(length),
}));

const adam = { uuid: '123', puk: 'first-key', connectBy: 'email' };

beforeEach(() => saveValueRememberDevice(adam));

test('a remembered member is read back, though nobody can read what is stored', async () => {
  // Saving adds the time of the sign-out, which differs from run to run, so only its form is
  // checked.
  const dateLogout = expect.stringMatching(/^\d{4}-.*Z$/);
  expect(await getValueRememberDevice()).toEqual({ ...adam, dateLogout });
  // Once the base64 is undone, neither the key nor a field name may be legible.
  expect(atob((await storage.getItem('rememberDevice'))!)).not.toMatch(/first-key|uuid/);
});

test('a record that cannot be read is none, and stays', async () => {
  await storage.setItem('rememberDevice', '%%%');
  expect(await getValueRememberDevice()).toBeNull();
  expect(await storage.getItem('rememberDevice')).toBe('%%%');
});

// The id '12' is the beginning of '123' and must still count as another member. The reset passes
// the number 123, which has to match the stored text '123'.
test.each([
  ['the member', () => removeValueRememberDevice('123'), false],
  ['another member', () => removeValueRememberDevice('12'), true],
  ['whoever it is', () => removeValueRememberDevice(), false],
  ['whose password is new', () => checkRemoveRememberDeviceWhenResetPassword(123), false],
])('forgets %s', async (_case, remove, isKept) => {
  await remove();
  expect(Boolean(await getValueRememberDevice())).toBe(isKept);
});

// The record takes the new key only if the member signed in is the remembered one; pukNew is
// written in both cases.
test.each([
  ['123', 'second-key'],
  ['7', 'first-key'],
])('a new key of member %s leaves %s', async (uuid, puk) => {
  await storage.setItem('uuid', uuid);
  await checkUpdatePukRememberDevice('second-key');
  expect(await getValueRememberDevice()).toMatchObject({ ...adam, puk });
  expect(await storage.getItem('pukNew')).toBe('second-key');
});

// Both logins are typed each time, but only the one used is kept, and the second sign-in replaces
// the first.
test('the next sign-in begins with the login that the password belongs to', async () => {
  const phone_number = { countryCode: 'FR', areaCode: '+33', valueInput: '06 12 34 56 78' };
  const typed = { username: 'adam@example.com', phone_number };
  await keepLastLogin('PHONE_NUMBER', { ...typed, password: 'one' });
  expect(await readLastLogin()).toEqual({ username: '', phone_number, password: 'one' });
  await keepLastLogin('EMAIL', { ...typed, password: 'two' });
  expect(await readLastLogin()).toEqual({ username: typed.username, password: 'two' });
});

test.each([
  ['changed', () => checkUpdatePukRememberDevice('second-key')],
  ['reset', () => checkRemoveRememberDeviceWhenResetPassword(123)],
])('a password that was %s is typed at the next sign-in', async (_case, change) => {
  await keepLastLogin('EMAIL', { username: 'adam@example.com', password: 'one' });
  await change();
  expect(await readLastLogin()).toBeUndefined();
});
