import type { SyncKey } from '../storage/keys';
import { withMemory } from './with-memory';

export const PREFIX = 'theme-storage.';

// Not read ahead: where site data is blocked, `localStorage` itself throws.
export const syncStorage = withMemory<SyncKey>({
  getItem: (name) => localStorage.getItem(PREFIX + name),
  setItem: (name, value) => localStorage.setItem(PREFIX + name, value),
  removeItem: (name) => localStorage.removeItem(PREFIX + name),
  listNames: () =>
    Object.keys(localStorage)
      .filter((name) => name.startsWith(PREFIX))
      .map((name) => name.slice(PREFIX.length) as SyncKey),
});
