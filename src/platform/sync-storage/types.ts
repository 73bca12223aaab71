import type { SyncKey } from '../storage/keys';

/** For the few values that can't wait. It never throws. */
export interface SyncStorage<Key = SyncKey> {
  getItem(name: Key): string | null;
  setItem(name: Key, value: string): void;
  removeItem(name: Key): void;
  listNames(): Key[];
}
