type Field = [key: string, value: unknown];

const isNested = (value: unknown): value is object =>
  typeof value === 'object' &&
  value !== null &&
  !(value instanceof Date) &&
  !(typeof Blob !== 'undefined' && value instanceof Blob);

/** A nested record as flat fields: `{a: {b: 1}, list: [x]}` gives `a[b]` and `list[0]`. */
const flatten = (record: object, prefix = ''): Field[] =>
  Object.entries(record).flatMap(([name, value]): Field[] => {
    const key = prefix ? `${prefix}[${name}]` : name;
    return isNested(value) ? flatten(value, key) : [[key, value]];
  });

/** Percent-encodes what RFC 3986 reserves, which `encodeURIComponent` does only in part. */
const encode = (value: unknown) =>
  encodeURIComponent(String(value)).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );

const join = (record: object, encodeKey: (key: string) => string) =>
  flatten(record)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeKey(key)}=${encode(value)}`)
    .join('&');

/** The body of an "application/x-www-form-urlencoded" request; absent values are left out. */
export const objectToUrlEncoded = (record: object) => join(record, encode);

/** The same as a query, with readable brackets in the keys. */
export const objectToQuery = (record: object) => join(record, (key) => key);

/** A multipart body; absent values are sent as empty texts. */
export function objectToFormData(record: object): FormData {
  const form = new FormData();
  flatten(record).forEach(([key, value]) =>
    form.append(key, value instanceof Blob ? value : String(value ?? '')),
  );
  return form;
}
