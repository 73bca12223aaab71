import type { UploadFile } from '@/platform/upload';

type Field = [key: string, value: unknown];

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

export const isFile = (value: unknown): value is Blob | UploadFile =>
  isRecord(value) && (value instanceof Blob || 'uri' in value);

/**
 * A nested record as flat fields: `{a: {b: 1}, list: [x]}` gives `a[b]` and `list[0]`. An empty
 * list gives null.
 */
export const flatten = (record: object, prefix = ''): Field[] =>
  Object.entries(record).flatMap(([name, value]): Field[] => {
    const key = prefix ? `${prefix}[${name}]` : name;
    if (Array.isArray(value) && value.length === 0) return [[key, null]];
    const isNested = isRecord(value) && !(value instanceof Date) && !isFile(value);
    return isNested ? flatten(value, key) : [[key, value]];
  });

/** Percent-encodes what RFC 3986 reserves, which `encodeURIComponent` does only in part. */
const encode = (value: unknown) =>
  encodeURIComponent(String(value)).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/**
 * The body of an "application/x-www-form-urlencoded" request. What is undefined is left out; null
 * and an empty list go as an empty value, which clears an answer.
 */
export const objectToUrlEncoded = (record: object) =>
  flatten(record)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encode(key)}=${encode(value ?? '')}`)
    .join('&');

/** A query, with readable brackets in the keys; absent values are left out. */
export const objectToQuery = (record: object) =>
  flatten(record)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${key}=${encode(value)}`)
    .join('&');
