import { useEffect, useState } from 'react';

import { expectsMatches } from '@/app/helpers/expects-matches';
import { storage } from '@/platform/storage';

const WOMAN = '2';

/** A woman begins with her matches of the day, if there may be any; everybody else with browsing. */
export async function readFirstTab() {
  const [entity, hasMatches] = await Promise.all([storage.getItem('entity'), expectsMatches()]);
  return entity === WOMAN && hasMatches ? 'Discovery' : 'SearchTab';
}

/** Undefined until the device has answered. */
export function useFirstTab() {
  const [tab, setTab] = useState<Awaited<ReturnType<typeof readFirstTab>>>();
  useEffect(() => void readFirstTab().then(setTab), []);
  return tab;
}
