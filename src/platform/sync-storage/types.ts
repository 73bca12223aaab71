import type { SyncKey } from '../storage/keys';

/** For the few values that the first drawn frame needs. */
export interface SyncStorage {
  getItem(name: SyncKey): string | null;
  setItem(name: SyncKey, value: string): void;
  removeItem(name: SyncKey): void;
}
