import type { SyncStorage } from './types';

const PREFIX = 'theme-storage.';

export const syncStorage: SyncStorage = {
  getItem: (name) => localStorage.getItem(PREFIX + name),
  setItem: (name, value) => localStorage.setItem(PREFIX + name, value),
  removeItem: (name) => localStorage.removeItem(PREFIX + name),
};
