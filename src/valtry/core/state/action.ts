/** An action of one type with its own fields. */
export type Action<Type extends string = string, Fields = object> = { type: Type } & Fields;

export interface ActionCreator<Type extends string, Args extends unknown[], Fields> {
  (...args: Args): Action<Type, Fields>;
  readonly type: Type;
}

/** A table in which every name stands for itself. */
export function nameTable<const Names extends readonly string[]>(...names: Names) {
  return Object.fromEntries(names.map((name) => [name, name])) as {
    readonly [Name in Names[number]]: Name;
  };
}

/**
 * Makes the creator of one action. `fields` names the action's fields by its parameters; an
 * argument that the caller leaves out is no field at all.
 */
export function action<Type extends string, Args extends unknown[] = [], Fields = object>(
  type: Type,
  fields?: (...args: Args) => Fields,
): ActionCreator<Type, Args, Fields> {
  const create = (...args: Args) => {
    const result: Record<string, unknown> = { type };
    for (const [name, value] of Object.entries(fields?.(...args) ?? {})) {
      if (value !== undefined) result[name] = value;
    }
    return result as Action<Type, Fields>;
  };
  return Object.assign(create, { type });
}

/** `action` for the types of one table only, so that a misspelt type doesn't compile. */
export function actionsOf<Types extends Record<string, string>>(_types: Types) {
  return <Type extends keyof Types & string, Args extends unknown[] = [], Fields = object>(
    type: Type,
    fields?: (...args: Args) => Fields,
  ) => action(type, fields);
}

/** What the steps of most requests tell: that one is under way, and why it failed. */
export const fetching = (isFetching: boolean) => ({ isFetching });
export const started = () => ({ isFetching: true });
export const failed = (error: string) => ({ error });
