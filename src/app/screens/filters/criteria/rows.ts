import {
  findWishes,
  type Country,
  type Side,
  type UserLanguage,
  type UserOrigin,
} from '@dmrdev/valtry';
import type { GetDico } from '@/app/hooks/use-dictionary';

import { toIds } from './selection';

/** The member for whom criteria are put into words. */
export interface Reader {
  getDico: GetDico;
  isWoman: boolean;
  origins?: UserOrigin[] | null;
  languages?: UserLanguage[] | null;
  countries?: Country[] | null;
  distanceUnit: string;
  lengthUnit: string;
}

const listed = (list: UserLanguage[] | null | undefined, ids: number[]) =>
  (list ?? [])
    .filter(({ id }) => ids.includes(id))
    .map(({ id, default_name, code }) => ({ id, name: default_name || code }));

/** The answers that a stored criterion stands for, in the words for a person of this side. */
export function getCriteriaField(key: string, value: unknown, side: Side, reader: Reader) {
  const ids = toIds(value);
  if (key === 'languages') return listed(reader.languages, ids);
  if (key === 'origin') return listed(reader.origins, ids);
  return findWishes(key, ids, side);
}
