/** Gives a value that nobody vouches for in its proper type, or nothing. */
export type Check<Value> = (value: unknown) => Value | undefined;

const isNumber = (value: unknown): value is number => Number.isFinite(value);

export const asId: Check<number | string> = (value) =>
  typeof value === 'string' || isNumber(value) ? value : undefined;

/** A text of digits may arrive as a number. */
export const asText: Check<string> = (value) => asId(value)?.toString();

export const asNumber: Check<number> = (value) => {
  const number = Number(asId(value));
  return isNumber(number) ? number : undefined;
};

export const asFlag: Check<boolean> = (value) =>
  value === true || value === 1 || value === 'true' || value === '1';

export const asOneOf =
  <const Word>(...words: Word[]): Check<Word> =>
  (value) =>
    words.find((word) => word === value);

export const asListOf =
  <Entry>(check: Check<Entry>): Check<Entry[]> =>
  (value) =>
    Array.isArray(value) ? value.map(check).filter((entry) => entry !== undefined) : undefined;

export type Checks<Shape> = { [Field in keyof Shape]?: Check<Shape[Field]> };

/** What a table of checks lets through. */
export type Checked<Table> = {
  [Field in keyof Table]?: Table[Field] extends Check<infer Value> ? Value : never;
};

/** Keeps the fields that the table names and that pass their check. */
export function asRecordOf<Shape>(table: Checks<Shape>): Check<Partial<Shape>> {
  const checks = new Map(Object.entries(table) as [string, Check<unknown>][]);
  return (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const record: Record<string, unknown> = {};
    for (const [field, given] of Object.entries(value)) {
      const checked = checks.get(field)?.(given);
      if (checked !== undefined) record[field] = checked;
    }
    return record as Partial<Shape>;
  };
}
