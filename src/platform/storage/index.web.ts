import type { KeyValueStore } from './types';

export type { StoredKey } from './keys';
export type { KeyValueStore } from './types';

/** Whether secrets lie in the system's secure store; without one, keep no password. */
export const hasSecureStore = false;

export const storage: KeyValueStore = {
  getItem: async (name) => localStorage.getItem(name),
  setItem: async (name, value) => localStorage.setItem(name, value),
  removeItem: async (name) => localStorage.removeItem(name),
};
