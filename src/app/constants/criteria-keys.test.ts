/*
 * Checks which keys of a search count as filled in, with and without excluded numbers.
 */
import { getValidKeys } from './criteria-keys';

// A `min` of 0 makes a range no choice, one excluded entry rules out its whole list, and `false`
// counts as a choice.
test.each<[string, object, Record<string, number[]>, string[]]>([
  ['excluded numbers', { ageMin: 18, ageMax: 40 }, { ageMin: [18], ageMax: [99] }, ['ageMax']],
  ['one excluded entry', { degrees: [{ id: 3 }, { id: 88 }] }, { degrees: [0, 88] }, []],
  ['excluded records', { origin: { id: 888 }, other: { id: 0 } }, { origin: [888] }, ['other']],
  ['ranges', { tall: { min: 0, max: 180 }, weight: { min: 50, max: 60 } }, {}, ['weight']],
  ['empty values', { a: [], b: '', c: null, d: false, e: { id: 'x' } }, {}, ['d', 'e']],
])('%s', (_case, criteria, exclusions, keys) => {
  expect(getValidKeys(criteria, exclusions)).toEqual(keys);
});
