/*
 * Keeps the login and password of the last sign-in on the device and reads them back. Without a
 * secure store nothing is written or read here.
 */
import { report } from '@dmrdev/valtry';
import { hasSecureStore, storage } from '@/platform/storage';

import type { LoginType, LoginValues } from './credentials';

const PASSWORD = 'last_password';

const LOGINS = {
  EMAIL: 'last_login',
  PHONE_NUMBER: 'last_login_phone',
} as const;

/**
 * A number that cannot be parsed is reported and left out, so that the read as a whole does not
 * fail.
 */
function parse(phone: string | null): LoginValues['phone_number'] {
  try {
    return phone ? JSON.parse(phone) : undefined;
  } catch (error) {
    return report('reading the last phone number', undefined)(error);
  }
}

/** What the last successful sign-in used, to begin the next one with. */
export async function readLastLogin(): Promise<LoginValues | undefined> {
  // A browser remembers passwords by itself.
  if (!hasSecureStore) return undefined;
  const [password, username, phone] = await Promise.all(
    ([PASSWORD, LOGINS.EMAIL, LOGINS.PHONE_NUMBER] as const).map(storage.getItem),
  );
  // A password without a login, or a login without its password, counts as nothing kept.
  if (!password || !(username || phone)) return undefined;
  return { password, username: username ?? '', phone_number: parse(phone) };
}

export async function keepLastLogin(loginType: LoginType, values: LoginValues) {
  const { username = '', phone_number: phone, password = '' } = values;
  if (!hasSecureStore) return;
  const isEmail = loginType === 'EMAIL';
  // The phone number is an object, so it is stored as JSON, which parse turns back.
  await storage.setItem(LOGINS[loginType], isEmail ? username : JSON.stringify(phone));
  // The password belongs to this login alone.
  await storage.removeItem(LOGINS[isEmail ? 'PHONE_NUMBER' : 'EMAIL']);
  await storage.setItem(PASSWORD, password);
}
