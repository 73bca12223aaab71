import type { StoredKey } from './keys';

/**
 * Texts kept on the device; an absent name reads as null. A device that is full or locked up costs
 * the member nothing now: what it refuses to keep is known until the app ends.
 */
export interface KeyValueStore {
  getItem(name: StoredKey): Promise<string | null>;
  setItem(name: StoredKey, value: string): Promise<void>;
  removeItem(name: StoredKey): Promise<void>;
}
