type Exclusions = Record<string, readonly number[]>;

function isChoice(value: unknown, excluded: readonly unknown[]): boolean {
  if (Array.isArray(value))
    return value.length > 0 && !value.some((entry) => excluded.includes(entry?.id));
  if (typeof value === 'number') return !excluded.includes(value);
  if (typeof value !== 'object') return value !== undefined && value !== '';
  if (value === null) return false;
  const { id, min, max } = value as { id?: unknown; min?: number; max?: number };
  if (typeof id === 'number') return !excluded.includes(id);
  return Boolean(id || (min && max));
}

/** The keys of a search that hold a real choice; an excluded id or number is none. */
export const getValidKeys = (criteria: object, exclusions: Exclusions = {}) =>
  Object.entries(criteria)
    .filter(([key, value]) => isChoice(value, exclusions[key] ?? []))
    .map(([key]) => key);
