import type { Id } from '../core/state/ids';
import { isOn, toNumber, type Amount } from './received';

/** A record as the server sent it. */
export type Json = Readonly<Record<string, unknown>>;

type Reader<Value> = (json: Json) => Value;
type FieldTable = Readonly<Record<string, Reader<unknown>>>;

type ValueOf<Table extends FieldTable, Field extends keyof Table> = Exclude<
  ReturnType<Table[Field]>,
  undefined
>;

/** The record that a table of fields builds; fields that may lack a value are optional. */
export type FieldsOf<Table extends FieldTable> = {
  [Field in keyof Table as undefined extends ReturnType<Table[Field]> ? never : Field]: ValueOf<
    Table,
    Field
  >;
} & {
  [Field in keyof Table as undefined extends ReturnType<Table[Field]> ? Field : never]?: ValueOf<
    Table,
    Field
  >;
};

/** As received. */
export const raw =
  <Value>(key: string): Reader<Value | undefined> =>
  (json) =>
    json[key] as Value | undefined;

export const text = (key: string) => raw<string>(key);
export const id = (key: string) => raw<Id>(key);
export const amount = (key: string) => raw<Amount>(key);

/** Numbers that may arrive as digits. */
export const number =
  (key: string): Reader<number | undefined> =>
  (json) =>
    json[key] == null ? undefined : Number(json[key]);

/** Flags that may arrive as 1 and 0 or as texts; nothing where nobody has told. */
export const flag =
  (key: string): Reader<boolean | undefined> =>
  (json) =>
    json[key] == null ? undefined : isOn(json[key]);

/** The same, where nothing is a no. */
export const yes =
  (key: string): Reader<boolean> =>
  (json) =>
    isOn(json[key]);

/** The value, or `fallback` for nothing, 0, false and the empty text. */
export const or =
  <Value>(key: string, fallback: Value): Reader<Value> =>
  (json) =>
    (json[key] || fallback) as Value;

/** A number that may arrive as digits, 0 where there is none. */
export const count =
  (key: string): Reader<number> =>
  (json) =>
    toNumber(json[key] as Amount);

/** The value, left out when it is nothing, 0, false or the empty text. */
export const whenSet = <Value>(key: string) => or<Value | undefined>(key, undefined);

export const isOne =
  (key: string): Reader<boolean> =>
  (json) =>
    Number(json[key]) === 1;

/** The fields of `table` that `json` has a value for; `names` asks for some of them only. */
export function readFields<
  Table extends FieldTable,
  Name extends keyof FieldsOf<Table> = keyof FieldsOf<Table>,
>(table: Table, json: object, names?: readonly Name[]): Pick<FieldsOf<Table>, Name> {
  const entries = ((names as readonly string[] | undefined) ?? Object.keys(table))
    .map((name) => [name, table[name](json as Json)] as const)
    .filter(([, value]) => value !== undefined);
  return Object.fromEntries(entries) as Pick<FieldsOf<Table>, Name>;
}

/** A class whose instances take their fields from a record. */
export const withFields = <Fields extends object>() =>
  class {
    constructor(fields?: Partial<Fields>) {
      Object.assign(this, fields);
    }
  } as new (fields?: Partial<Fields>) => Fields;

/** A class whose constructor reads a record of the server by a table of fields. */
export const recordOf = <Table extends FieldTable>(table: Table) =>
  class {
    constructor(json?: object | null) {
      Object.assign(this, readFields(table, json ?? {}));
    }
  } as new (json?: object | null) => FieldsOf<Table>;
