import { report } from '@dmrdev/valtry';
import { REMEMBER_DEVICE_KEY } from '@/app/constants/tables';
import { createSecretKey } from '@/platform/random';
import { hasSecureStore, storage } from '@/platform/storage';

/** With it the member signs in again without a password. */
export interface RememberDeviceRecord {
  uuid: string;
  puk: string;
  /** "email", "phone", "apple", "google", "facebook", or nothing. */
  connectBy: string;
  /** ISO time. The record is good for sixty days from then. */
  dateLogout?: string;
}

const KEY_NAME = 'rememberDeviceKey';

/** Applied twice it gives the text back. */
const scramble = (text: string, key: string) =>
  text.replace(/[^]/g, (sign, i: number) =>
    String.fromCharCode(sign.charCodeAt(0) ^ key.charCodeAt(i % key.length)),
  );

/** Each installation draws its own. */
async function getKey() {
  const known = await storage.getItem(KEY_NAME);
  if (known) return known;
  const key = createSecretKey();
  await storage.setItem(KEY_NAME, key);
  return key;
}

/** Keeps one member; where the device has no secure store, none. */
export async function saveValueRememberDevice(record: RememberDeviceRecord) {
  if (!hasSecureStore) return;
  const dated = { ...record, dateLogout: record.dateLogout || new Date().toISOString() };
  const text = btoa(scramble(JSON.stringify(dated), await getKey()));
  await storage.setItem(REMEMBER_DEVICE_KEY, text);
}

/** Null also when the record can't be read. */
export async function getValueRememberDevice(): Promise<RememberDeviceRecord | null> {
  if (!hasSecureStore) return null;
  const text = await storage.getItem(REMEMBER_DEVICE_KEY);
  if (!text) return null;
  try {
    const isPlain = text.trimStart().startsWith('{');
    return JSON.parse(isPlain ? text : scramble(atob(text), await getKey()));
  } catch (error) {
    return report('reading the remembered device', null)(error);
  }
}

/** Forgets this member, or without an id whoever it is. */
export async function removeValueRememberDevice(uuid?: string) {
  if (uuid && (await getValueRememberDevice())?.uuid !== uuid) return;
  await storage.removeItem(REMEMBER_DEVICE_KEY);
}

/** The login form begins with it, and would be refused. */
const forgetLastPassword = () => storage.removeItem('last_password');

/**
 * A new password or address has changed the member's key, too: what signed in before no longer does.
 */
export async function checkUpdatePukRememberDevice(puk: string) {
  if (!puk) return;
  try {
    await storage.setItem('pukNew', puk);
    await forgetLastPassword();
    const [record, uuid] = await Promise.all([getValueRememberDevice(), storage.getItem('uuid')]);
    if (!record || record.uuid !== uuid || record.puk === puk) return;
    await saveValueRememberDevice({ uuid, puk, connectBy: record.connectBy ?? '' });
  } catch (error) {
    // The change that brought the key has succeeded all the same.
    report('keeping a new key')(error);
  }
}

/** A new password makes the member's old key useless. */
export const checkRemoveRememberDeviceWhenResetPassword = (uuid: string | number) =>
  Promise.all([forgetLastPassword(), removeValueRememberDevice(String(uuid))]).catch(
    report('forgetting the device'),
  );
