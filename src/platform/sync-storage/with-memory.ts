import type { SyncStorage } from './types';

/** What the device refuses to keep is known until the app ends. */
export function withMemory<Key>(device: SyncStorage<Key>): SyncStorage<Key> {
  const refused = new Map<Key, string | null>();

  function change(name: Key, value: string | null) {
    try {
      if (value === null) device.removeItem(name);
      else device.setItem(name, value);
      refused.delete(name);
    } catch {
      refused.set(name, value);
    }
  }

  return {
    getItem(name) {
      try {
        return refused.has(name) ? (refused.get(name) ?? null) : device.getItem(name);
      } catch {
        return null;
      }
    },
    setItem: change,
    removeItem: (name) => change(name, null),
    listNames() {
      try {
        return [...new Set([...device.listNames(), ...refused.keys()])];
      } catch {
        return [...refused.keys()];
      }
    },
  };
}
