import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import { SECRET_KEYS, type StoredKey } from './keys';
import type { KeyValueStore } from './types';

export type { StoredKey } from './keys';
export type { KeyValueStore } from './types';

/** Whether secrets lie in the system's secure store; without one, keep no password. */
export const hasSecureStore = true;

// A push message may start the app while the phone is still locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const secureStore: KeyValueStore = {
  getItem: (name) => SecureStore.getItemAsync(name, options),
  setItem: (name, value) => SecureStore.setItemAsync(name, value, options),
  removeItem: (name) => SecureStore.deleteItemAsync(name, options),
};

const storeOf = (name: StoredKey) => (SECRET_KEYS.has(name) ? secureStore : AsyncStorage);

/** Nobody but this app changes these, and a secret takes long to decrypt: each is read once. */
const known = new Map<StoredKey, Promise<string | null>>();

function read(name: StoredKey) {
  const value = storeOf(name)
    .getItem(name)
    .catch(() => {
      // The next one to ask may have more luck.
      if (known.get(name) === value) known.delete(name);
      return null;
    });
  known.set(name, value);
  return value;
}

export const storage: KeyValueStore = {
  getItem: (name) => known.get(name) ?? read(name),
  async setItem(name, value) {
    known.set(name, Promise.resolve(value));
    await storeOf(name)
      .setItem(name, value)
      .catch(() => {});
  },
  async removeItem(name) {
    known.set(name, Promise.resolve(null));
    await storeOf(name)
      .removeItem(name)
      .catch(() => {});
  },
};

/**
 * An iPhone's keychain outlives the app. An installation that has stored nothing yet is a new one,
 * and what lies there is the former one's.
 */
export async function forgetFormerInstallation() {
  if (Platform.OS !== 'ios') return;
  const names = await AsyncStorage.getAllKeys().catch(() => null);
  if (names?.length === 0)
    await Promise.all(([...SECRET_KEYS] as StoredKey[]).map(storage.removeItem));
}
