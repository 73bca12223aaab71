import type { StoredKey } from '../storage';

/** The tabs of a browser share what is stored, and each hears only what the others change. */
export function onChangeInOtherTab(name: StoredKey, listener: () => void) {
  // Without a name everything was removed.
  const hear = ({ key }: StorageEvent) => {
    if (key === name || key === null) listener();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
