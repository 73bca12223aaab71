/** The advanced criteria of a search, by the server's keys: an id, several, or a range. */
export type Selection = Record<string, unknown>;

/** A criterion of the profile that a search can take over, or a group of them. */
export interface CriteriaEntry {
  /** The key in the selection; of a group, its keys. */
  name: string | string[];
  icon: string;
  /** A finished text or a dictionary key. */
  label: string;
  /** What choosing it stores; of a group, a record with the value of each key. */
  value: unknown;
  type?: 'child' | 'practicing';
}

type Held = Selection | null | undefined;

const keep = (selection: Held, test: (key: string, value: unknown) => boolean): Selection =>
  Object.fromEntries(Object.entries(selection ?? {}).filter(([key, value]) => test(key, value)));

export const without = (selection: Held, keys: string[]) =>
  keep(selection, (key) => !keys.includes(key));

const keysOf = ({ name }: CriteriaEntry) => [name].flat();

const valuesOf = ({ name, value }: CriteriaEntry) =>
  keep(Array.isArray(name) ? (value as Selection) : { [name]: value }, (_, one) => one != null);

export const isSelected = (entry: CriteriaEntry, selection: Held) =>
  keysOf(entry).some((key) => selection?.[key] != null);

export const toggle = (entry: CriteriaEntry, selection: Held): Selection =>
  isSelected(entry, selection)
    ? without(selection, keysOf(entry))
    : { ...selection, ...valuesOf(entry) };

/** The same criteria with the values that the profile has now; those it has lost fall away. */
export function followProfile(selection: Selection, entries: CriteriaEntry[]): Selection {
  const offered: Selection = Object.assign({}, ...entries.map(valuesOf));
  const kept = Object.keys(selection).filter((key) => key in offered);
  return Object.fromEntries(kept.map((key) => [key, offered[key]]));
}

/** The ids in a value: one or several, bare or in rows, as numbers or as digits. */
export const toIds = (value: unknown): number[] =>
  [value]
    .flat()
    .map((one) => (one as { id?: unknown } | null)?.id ?? one)
    .filter((id) => typeof id === 'number' || (typeof id === 'string' && id !== ''))
    .map(Number)
    .filter(Number.isFinite);

export const holds = (value: unknown, id: number) => toIds(value).includes(id);

/** What each criterion has to ask for to count towards "very practising". */
const PRACTISING: Record<string, (value: unknown) => boolean> = {
  first_dating_fantasy: (value) => holds(value, 1),
  work_after_marriage: (value) => holds(value, 3),
  veil: (value) => holds(value, 1),
  interests: (value) => holds(value, 9) && holds(value, 13),
  character_traits: (value) => holds(value, 2),
  religious_practice: (value) => [2, 3, 4].some((id) => holds(value, id)),
};

/** Criteria that are shown, and removed, as one. */
export const GROUP_KEYS: Record<string, string[]> = {
  single_parent: ['hasChild', 'accepting_my_children', 'marital'],
  practicing: Object.keys(PRACTISING),
};

export const findPractising = (criteria: Selection) =>
  GROUP_KEYS.practicing.filter((key) => PRACTISING[key](criteria[key]));

export const asksForSingleParent = ({ hasChild, accepting_my_children, marital }: Selection) =>
  holds(hasChild, 1) && holds(accepting_my_children, 1) && !holds(marital, 1);
