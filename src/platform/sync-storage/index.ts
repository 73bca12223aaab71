import { createMMKV } from 'react-native-mmkv';

import type { SyncStorage } from './types';

const store = createMMKV({ id: 'theme-storage' });

export const syncStorage: SyncStorage = {
  getItem: (name) => store.getString(name) ?? null,
  setItem: (name, value) => store.set(name, value),
  removeItem: (name) => void store.remove(name),
};
