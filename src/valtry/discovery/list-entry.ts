/*
 * Turns an entry of a discovery list into a `Utilisateur`, adding origin and match details to the
 * brief fields.
 */
import type { Json } from '../helpers/fields';
import { MAN, WOMAN } from '../helpers/sides';
import { readBrief } from '../members/member-fields';
import { readOrigins } from '../members/origins';
import { Utilisateur, type PerfectMatchListBy } from '../members/records';
import type { StoredLists } from '../places/records';

/** A member as one of the discovery lists shows them. */
export function buildUser(entry: Json, lists?: StoredLists): Utilisateur {
  // Read first, as the origin depends on the entity found here: whatever isn't WOMAN is treated as
  // MAN. An origin of 0 is still read; null isn't.
  const fields = readBrief(entry);
  return new Utilisateur({
    ...fields,
    origin:
      entry.origin === undefined || entry.origin === null
        ? undefined
        : readOrigins(
            entry.origin as number | number[],
            fields.entity === WOMAN ? WOMAN : MAN,
            lists,
          ),
    matchPercentage: entry.matchPercentage as number | undefined,
    matchCriterias: entry.matchCriterias,
    listBy: entry.list_by as PerfectMatchListBy | undefined,
  });
}
