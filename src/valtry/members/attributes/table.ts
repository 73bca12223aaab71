/** Whom an answer describes: 1 a man, 2 a woman. The same numbers as a member's `entity`. */
export type Side = 1 | 2;

/** The member prefers not to answer. */
export const KEEP_FOR_MYSELF: AttributeRow = { id: 99, name: 'keep_it_for_myself' };
/** The member accepts any answer of a partner. */
export const NO_MATTER: AttributeRow = { id: 88, name: 'no_matter' };

export interface Attribute {
  id: number;
  /** Dictionary key of the answer's text. */
  name: string;
  icon?: string;
}

/** A row without one of the selectors below fits every choice. */
export interface AttributeRow extends Attribute {
  gender?: Side;
  /** true: the member's own answer, false: the answer about the wished partner. */
  myself?: boolean;
  /** Of children: true for those one wishes for, false for those one has. */
  shall?: boolean;
}

type AnswerId = number | string | null | undefined;

/** An `entity` as profiles hold it. */
export type Entity = number | string | null;

interface Selection {
  gender?: Entity;
  myself?: boolean;
  shall?: boolean;
}

/** Ids arrive as numbers or as digits. */
const same = (a: unknown, b: unknown) => String(a) === String(b);

const fits = (row: AttributeRow, chosen: Selection) =>
  (['gender', 'myself', 'shall'] as const).every(
    (key) => row[key] === undefined || chosen[key] == null || same(row[key], chosen[key]),
  );

/**
 * The answers to one question of the profile. `select` tells what the arguments after the ids mean.
 * The two special answers can be looked up in every table; lists hold them only where `rows` does,
 * because the forms offer them as buttons.
 */
export function attributeTable<Args extends unknown[]>(
  rows: readonly AttributeRow[],
  select: (...args: Args) => Selection,
) {
  const known = [...rows, KEEP_FOR_MYSELF, NO_MATTER];

  const get = (id: AnswerId, ...args: Args): Attribute | null =>
    known.find((row) => same(row.id, id) && fits(row, select(...args))) ?? null;

  /** One result for each id, null for an unknown one. */
  const gets = (ids: AnswerId | readonly AnswerId[], ...args: Args) =>
    [ids ?? []].flat().map((id) => get(id, ...args));

  /** Unknown ids are left out. */
  const getKnown = (ids: AnswerId | readonly AnswerId[], ...args: Args): Attribute[] =>
    gets(ids, ...args).filter((row) => row !== null);

  return {
    get,
    gets,
    getKnown,
    /** For questions that take one answer or several. */
    getOneOrMore: (ids: AnswerId | readonly AnswerId[], ...args: Args) =>
      Array.isArray(ids) ? getKnown(ids, ...args) : get(ids as AnswerId, ...args),
    getAll: (excluded: readonly number[] = [], ...args: Args): Attribute[] =>
      rows.filter((row) => !excluded.includes(row.id) && fits(row, select(...args))),
  };
}

/** A table whose list is asked for by the form that shows it: one's own, or the partner's. */
export const formTable = (rows: readonly AttributeRow[]) => ({
  ...attributeTable(rows, forEveryone),
  getAll: (own = false, partner = false): Attribute[] => [
    ...rows,
    ...(own ? [KEEP_FOR_MYSELF] : []),
    ...(partner ? [NO_MATTER] : []),
  ],
});

export const forEveryone = () => ({});
export const bySide = (gender?: Entity) => ({ gender });
export const byMyself = (myself = true) => ({ myself });
export const byPartner = (partner = false) => ({ myself: !partner });

/** Two rows whose keys end in `_entity_man` and `_entity_woman`. */
export const gendered = (id: number, stem: string, icon?: string): AttributeRow[] => [
  { id, name: `${stem}_entity_man`, gender: 1, ...(icon && { icon }) },
  { id, name: `${stem}_entity_woman`, gender: 2, ...(icon && { icon }) },
];

/** Rows whose ids stand in their keys: `numbered('aim_#_pid', [1, 2])`. */
export const numbered = (pattern: string, ids: readonly number[]): AttributeRow[] =>
  ids.map((id) => ({ id, name: pattern.replace('#', String(id)) }));

/** Rows numbered from 1 in the order of their keys. */
export const listed = (...names: string[]): AttributeRow[] =>
  names.map((name, index) => ({ id: index + 1, name }));
