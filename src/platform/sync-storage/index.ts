import { createMMKV } from 'react-native-mmkv';

import type { SyncKey } from '../storage/keys';
import { withMemory } from './with-memory';

const store = createMMKV({ id: 'theme-storage' });

export const syncStorage = withMemory<SyncKey>({
  getItem: (name) => store.getString(name) ?? null,
  setItem: (name, value) => store.set(name, value),
  removeItem: (name) => void store.remove(name),
  listNames: () => store.getAllKeys() as SyncKey[],
});
