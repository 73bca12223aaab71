import type { SyncKey } from '../storage/keys';

/** For the few values that the first drawn frame needs. It never throws. */
export interface SyncStorage<Key = SyncKey> {
  getItem(name: Key): string | null;
  setItem(name: Key, value: string): void;
  removeItem(name: Key): void;
}
