import { useEffect, useState } from 'react';

import { storage } from '@/platform/storage';

const WOMAN = '2';

/** A woman begins with her matches of the day, if she had any; everybody else with browsing. */
export async function readFirstTab() {
  const [entity, matches] = await Promise.all(
    (['entity', 'perfectMatchCount'] as const).map(storage.getItem),
  );
  return entity === WOMAN && matches !== '0' ? 'Discovery' : 'SearchTab';
}

/** Undefined until the device has answered. */
export function useFirstTab() {
  const [tab, setTab] = useState<Awaited<ReturnType<typeof readFirstTab>>>();
  useEffect(() => void readFirstTab().then(setTab), []);
  return tab;
}
