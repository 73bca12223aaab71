/*
 * Pins how nested records become flat fields in a url-encoded body, a query and a multipart form.
 * One record with a false, a null, an empty list and a non-ASCII letter goes through all three, so
 * that their differences show.
 */
import { objectToQuery, objectToUrlEncoded } from './forms';
import { buildFormData, objectToFormData } from './multipart';

jest.mock('@/platform/upload', () => ({ toFormPart: async () => new File(['…'], 'me.png') }));

const record = { a: { b: 1, off: false }, list: ['x y', 'é'], none: null, empty: [] };

test('nested records are written in brackets', () => {
  expect(objectToUrlEncoded(record)).toBe(
    'a%5Bb%5D=1&a%5Boff%5D=false&list%5B0%5D=x%20y&list%5B1%5D=%C3%A9&none=&empty=',
  );
  // The query drops `none` and `empty`, which the body above keeps as empty values.
  expect(objectToQuery(record)).toBe('a[b]=1&a[off]=false&list[0]=x%20y&list[1]=%C3%A9');
});

test('a multipart body sends absent values as empty texts, and a file as one part', async () => {
  const photo = { uri: 'file:///me.png', name: 'me.png', type: 'image/png' };
  const form = (await objectToFormData({ ...record, photo })) as unknown as Iterable<
    [string, string]
  >;
  expect([...form]).toEqual([
    ['a[b]', '1'],
    ['a[off]', 'false'],
    ['list[0]', 'x y'],
    ['list[1]', 'é'],
    ['none', ''],
    ['empty', ''],
    ['photo', expect.any(File)],
  ]);
});

test('a form takes further values under their keys', async () => {
  const form = new FormData();
  // 0 is falsy and must still arrive as '0'.
  await buildFormData(form, 0, 'page');
  await buildFormData(form, { ids: [4] }, 'search');
  expect([...(form as unknown as Iterable<unknown>)]).toEqual([
    ['page', '0'],
    ['search[ids][0]', '4'],
  ]);
});
