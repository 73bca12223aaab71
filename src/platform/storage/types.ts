import type { StoredKey } from './keys';

/**
 * Texts kept on the device; an absent name reads as null. No call rejects: what a device refuses to
 * keep, being full or locked up, is known until the app ends.
 */
export interface KeyValueStore {
  getItem(name: StoredKey): Promise<string | null>;
  setItem(name: StoredKey, value: string): Promise<void>;
  removeItem(name: StoredKey): Promise<void>;
}
