import { isHasValue } from './validators';

const pick = (key: 'id' | 'name', answer: unknown): unknown => {
  if (Array.isArray(answer)) {
    return answer.length ? answer.map((row) => row?.[key]).filter(isHasValue) : undefined;
  }
  return answer && typeof answer === 'object' ? (answer as Record<string, unknown>)[key] : answer;
};

/** The ids of a list of answers, the id of one answer, or a plain value itself. */
export const getDataFromListOrObject = (answer: unknown) => pick('id', answer);
/** The same for the dictionary keys. */
export const getNameFromListOrObject = (answer: unknown) => pick('name', answer);

export function translateListStringOrObject(
  translate: (key: string) => string,
  answer: unknown,
): string {
  const names = answer ? getNameFromListOrObject(answer) : undefined;
  return [names]
    .flat()
    .filter(isHasValue)
    .map((name) => translate(String(name)))
    .join(', ');
}

const isFilled = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : value === 0 || Boolean(value);

/** How much of a group of fields is filled in, in whole percent. */
export const percentageMatchFieldGroupProfile = (
  keys: readonly string[],
  values: Readonly<Record<string, unknown>>,
) => Math.floor((keys.filter((key) => isFilled(values[key])).length / keys.length) * 100);
