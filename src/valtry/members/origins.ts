import type { StoredLists, UserOrigin } from '../places/records';
import { Language, Origin, type Attribute, type Entity } from './attributes';

type Ids = number | string | readonly (number | string)[];

export interface OriginAnswer extends Attribute {
  flag?: string;
  nationality?: string;
}

interface Entry {
  id: number;
  code: string;
  default_name: string;
}

/** In the order of the list; ids that it lacks are left out. */
const chosenFrom = <Listed extends Entry>(list: Listed[], ids: Ids) => {
  const chosen = [ids].flat().map(Number);
  return list
    .filter(({ id }) => chosen.includes(Number(id)))
    .map((entry) => ({ ...entry, name: entry.default_name || entry.code }));
};

/** Origins by the server's own list; the built-in rows stand in until it has arrived. */
export function readOrigins(
  ids: Ids,
  side: Entity,
  { origins }: StoredLists = {},
): OriginAnswer[] | OriginAnswer | null {
  if (!origins?.length) return Origin.getOneOrMore(ids, side);
  const found = chosenFrom<UserOrigin & { nationality?: string }>(origins, ids).map(
    ({ id, name, flag_url: flag, nationality }) => ({ id, name, flag, nationality }),
  );
  return Array.isArray(ids) ? found : (found[0] ?? null);
}

export const readLanguages = (ids: Ids, _side: Entity, { languages }: StoredLists): Attribute[] =>
  languages?.length
    ? chosenFrom(languages, ids).map(({ id, name }) => ({ id, name }))
    : Language.getKnown(ids);
