/*
 * Checks the helpers through their index, the way outside callers import them. Functions with a
 * plain result share one table, while those that depend on the clock, the time zone or chance have
 * tests of their own.
 */
import {
  formatLocal,
  cmToFeet,
  cmToMeter,
  convertTimeLocale,
  getDataFromListOrObject,
  GetCardType,
  getListTextBold,
  getRandomInt,
  getRandomRefId,
  isEmail,
  isExistZeroFirstArrayString,
  notOlderEnough,
  percentageMatchFieldGroupProfile,
  roundToNearest,
  splitStringPrice,
  translateListStringOrObject,
} from '.';

it.each([
  [cmToFeet(182), "6'0''"],
  [cmToFeet(160), "5'3''"],
  [cmToFeet(0), "0'00''"],
  [cmToMeter(105), '1m05'],
  [cmToMeter(200), '2m'],
  [cmToMeter(175, true), '1,75'],
  [roundToNearest(2500, 1000, 'down'), 2000],
  [roundToNearest(2500, 0), 2500],
  [splitStringPrice('9,99 €'), 9.99],
  [splitStringPrice('10 €'), NaN],
  [isEmail('write to a.b@c.fr soon'), true],
  [isEmail('a@b'), false],
  [isExistZeroFirstArrayString('[10]'), { isExist: false, value: [10] }],
  [isExistZeroFirstArrayString('[0612]'), { isExist: true, value: ['612'] }],
  [isExistZeroFirstArrayString('[a]'), { isExist: false, value: [''] }],
  [isExistZeroFirstArrayString('0612'), { isExist: true, value: '0612' }],
  [GetCardType('2221000000000009'), 'Mastercard'],
  [GetCardType('2221'), ''],
  [GetCardType('51'), 'mastercard'],
  [GetCardType('6229250000000000'), 'Discover'],
  [percentageMatchFieldGroupProfile(['a', 'b', 'c'], { a: 0, b: [], c: 'x' }), 66],
  [getDataFromListOrObject([null, { id: 5 }, { id: 0 }]), [5, 0]],
  [getDataFromListOrObject(4), 4],
  [translateListStringOrObject((key) => key.toUpperCase(), [{ name: 'a' }, { name: 'b' }]), 'A, B'],
  [translateListStringOrObject((key) => key, null), ''],
])('gives %p', (result, expected) => {
  // `toEqual` holds NaN equal to NaN, which the row for "10 €" relies on.
  expect(result).toEqual(expected);
});

it('cuts a text at its bold pieces', () => {
  expect(getListTextBold('<b>One</b> two <B>three</B>')).toEqual([
    { text: 'One', bold: true },
    { text: ' two ', bold: false },
    { text: 'three', bold: true },
  ]);
});

it('writes the time of the device with two digits each', () => {
  expect(formatLocal(new Date(2026, 0, 2, 3, 4, 5))).toBe('2026-01-02 03:04:05');
});

it('takes the server for universal time', () => {
  const local = convertTimeLocale('2024-01-01 10:00:00');
  // Without a zone the text is parsed as local time, so the check doesn't depend on where it runs.
  expect(new Date(local.replace(' ', 'T')).getTime()).toBe(Date.UTC(2024, 0, 1, 10));
  expect(convertTimeLocale(null)).toBe('');
  expect(convertTimeLocale('soon')).toBe('');
});

it('welcomes members from their 18th birthday to the day before their 100th', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) });
  // True means refused. On 15 June 2026 the first is still 17, the second turns 18, the third is
  // 99, the fourth turns 100, and 30 February doesn't exist.
  const refused = ['2008-06-16', '2008-06-15', '1926-06-16', '1926-06-15', '2000-02-30'].map(
    notOlderEnough,
  );
  // Restored before the expectation, so that a failure doesn't leave later tests with the fixed
  // clock.
  jest.useRealTimers();
  expect(refused).toEqual([true, false, false, true, true]);
});

it('draws whole numbers from end to end, and ids of letters', () => {
  // Keeps the distinct results of 300 draws. From 0.5 to 3.5 only 1, 2 and 3 are whole, and
  // missing one of them in so many draws is next to impossible.
  const draw = <Value>(one: () => Value) => [...new Set(Array.from({ length: 300 }, one))].sort();
  expect(draw(() => getRandomInt(0.5, 3.5))).toEqual([1, 2, 3]);
  expect(draw(() => /^[a-z]{0,3}$/.test(getRandomRefId(3)))).toEqual([true]);
});
