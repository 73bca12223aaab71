import type { StoredKey } from './keys';

/** Texts kept on the device; an absent name reads as null. */
export interface KeyValueStore {
  getItem(name: StoredKey): Promise<string | null>;
  setItem(name: StoredKey, value: string): Promise<void>;
  removeItem(name: StoredKey): Promise<void>;
}
