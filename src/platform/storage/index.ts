import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { SECRET_KEYS } from './keys';
import type { KeyValueStore } from './types';

export type { StoredKey } from './keys';
export type { KeyValueStore } from './types';

// A push message may start the app while the phone is still locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Whether secrets lie in the system's secure store; without one, keep no password. */
export const hasSecureStore = true;

export const storage: KeyValueStore = {
  getItem: (name) =>
    SECRET_KEYS.has(name) ? SecureStore.getItemAsync(name, options) : AsyncStorage.getItem(name),
  setItem: (name, value) =>
    SECRET_KEYS.has(name)
      ? SecureStore.setItemAsync(name, value, options)
      : AsyncStorage.setItem(name, value),
  removeItem: (name) =>
    SECRET_KEYS.has(name)
      ? SecureStore.deleteItemAsync(name, options)
      : AsyncStorage.removeItem(name),
};
