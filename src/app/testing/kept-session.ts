import { storage, type StoredKey } from '@/platform/storage';

type Kept = Partial<Record<StoredKey, string | number>>;

/** Leaves on the device what an earlier run would have left. */
export const keep = (values: Kept) =>
  Promise.all(
    Object.entries(values).map(([name, value]) => storage.setItem(name as StoredKey, `${value}`)),
  );

export const SESSION = { uuid: 7, token: 'token'.repeat(8), puk: 'puk'.repeat(8) };

export const keepSession = (more: Kept = {}) => keep({ ...SESSION, entity: 1, ...more });
