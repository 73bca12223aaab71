import { withMemory } from '../sync-storage/with-memory';
import type { StoredKey } from './keys';
import type { KeyValueStore } from './types';

export type { StoredKey } from './keys';
export type { KeyValueStore } from './types';

/** Whether secrets lie in the system's secure store; without one, keep no password. */
export const hasSecureStore = false;

// Each read asks anew, since another tab may have changed what is stored.
const store = withMemory<StoredKey>({
  getItem: (name) => localStorage.getItem(name),
  setItem: (name, value) => localStorage.setItem(name, value),
  removeItem: (name) => localStorage.removeItem(name),
  listNames: () => Object.keys(localStorage) as StoredKey[],
});

export const storage: KeyValueStore = {
  getItem: async (name) => store.getItem(name),
  setItem: async (name, value) => store.setItem(name, value),
  removeItem: async (name) => store.removeItem(name),
};

/** A browser forgets everything together. */
export async function forgetFormerInstallation() {}
