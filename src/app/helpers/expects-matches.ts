import { storage } from '@/platform/storage';

/** Whether the last answer held matches of the day, or new ones have been drawn since. */
export async function expectsMatches() {
  const [count, next] = await Promise.all(
    (['perfectMatchCount', 'perfectMatchNext'] as const).map(storage.getItem),
  );
  const isDrawnAnew = Number(next) > 0 && Number(next) * 1000 <= Date.now();
  return count !== '0' || isDrawnAnew;
}
