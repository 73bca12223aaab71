import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import type { KeyValueStore } from './types';

export type { KeyValueStore } from './types';

/** Whoever reads one of these can sign in as the member. */
const SECRETS = new Set([
  'token',
  'puk',
  'pukNew',
  'last_password',
  'rememberDevice',
  'rememberDeviceKey',
]);

// A push message may start the app while the phone is still locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Whether secrets lie in the system's secure store; without one, keep no password. */
export const hasSecureStore = true;

export const storage: KeyValueStore = {
  getItem: (name) =>
    SECRETS.has(name) ? SecureStore.getItemAsync(name, options) : AsyncStorage.getItem(name),
  setItem: (name, value) =>
    SECRETS.has(name)
      ? SecureStore.setItemAsync(name, value, options)
      : AsyncStorage.setItem(name, value),
  removeItem: (name) =>
    SECRETS.has(name) ? SecureStore.deleteItemAsync(name, options) : AsyncStorage.removeItem(name),
};
