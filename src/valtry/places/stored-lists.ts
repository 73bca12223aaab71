import { readStored } from '../core/stored-session';
import type { StoredLists } from './records';

/** Every profile is read with these lists, and they seldom change: a text is parsed once. */
function listIn<Key extends keyof StoredLists>(key: Key) {
  let known: string | null = null;
  let list: StoredLists[Key];
  return async () => {
    const text = await readStored(key);
    if (text !== known) list = text ? JSON.parse(text) : undefined;
    known = text;
    return list;
  };
}

const readOrigins = listIn('origins');
const readLanguages = listIn('languages');

/** The server's lists of origins and languages, which the device keeps since the last start. */
export async function readStoredLists(): Promise<StoredLists> {
  const [origins, languages] = await Promise.all([readOrigins(), readLanguages()]);
  return { origins, languages };
}
