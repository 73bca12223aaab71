import { readStored } from '../core/stored-session';
import type { StoredLists } from './records';

/** The server's lists of origins and languages, which the device keeps since the last start. */
export async function readStoredLists(): Promise<StoredLists> {
  const [origins, languages] = await Promise.all([readStored('origins'), readStored('languages')]);
  return {
    origins: origins ? JSON.parse(origins) : undefined,
    languages: languages ? JSON.parse(languages) : undefined,
  };
}
