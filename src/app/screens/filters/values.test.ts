import { buildFilter, buildParamsToGetDiscovery, buildParamsToSaveSearch } from '@dmrdev/valtry';

import { toPlaceValues } from './location/draft';
import {
  checkHasFilter,
  clearValue,
  differsFrom,
  toCountRequest,
  toDiscoveryCriteria,
  toFormValues,
  toSaveBody,
  type FilterValues,
} from './values';

const DEVICE = { latitude: 48.8, longitude: 2.3 };
const IN_LYON = { latitude: 45.7, longitude: 4.8 };
const LYON = { id: 69, name: 'Lyon' };

test.each<[string, FilterValues, search: object, saved: object]>([
  ['switches', { online: true, pictures: false }, { online: 1 }, { online: 1 }],
  [
    'the whole country around a city',
    toPlaceValues({ distance: 9999, isElsewhere: false }, { ...LYON, ...IN_LYON }),
    { distance: 0, country: '', ...IN_LYON },
    { distance: 0 },
  ],
  ['a city', toPlaceValues({ place: LYON }), { city: 69, country: '' }, { city: LYON }],
  [
    'a country',
    toPlaceValues({ place: { id: 'MA', name: 'Morocco' } }),
    { country: 'MA' },
    { country: 'MA' },
  ],
  [
    'a saved distance with its position',
    toFormValues(buildFilter({ search: { distance: 0, ...IN_LYON } })),
    { distance: 0, ...DEVICE },
    { distance: 0, ...IN_LYON },
  ],
  ['a removed distance', { distance: null, country: null, currentLocation: LYON }, {}, {}],
])('%s: searched, counted and saved', (_, values, search, saved) => {
  expect(buildParamsToGetDiscovery(toDiscoveryCriteria(values, DEVICE)).search).toEqual(search);
  expect(buildParamsToGetDiscovery(toCountRequest(values, DEVICE)).search).toEqual(search);
  expect(buildParamsToSaveSearch(toSaveBody(values)).search).toEqual(saved);
});

test('what counts as a filter', () => {
  const none = [
    {},
    { isEdit: true },
    { age: [18, 99] },
    { online: false, country: '', city: null },
    { distance: null, currentLocation: LYON, ...IN_LYON },
    { criteria_fields: {}, translation: { profession: { id: 3, name: 'Nurse' } } },
  ];
  const some = [{ age: [18, 98] }, { distance: 0 }, { criteria_fields: { smoke: [4] } }];
  expect([...none, { criteria_fields: {} }].filter(checkHasFilter)).toEqual([]);
  expect(some.filter(checkHasFilter)).toEqual(some);
});

test.each([
  ['online', 'online', false],
  ['distance', 'distance', null],
  ['country', 'country', ''],
  ['smoke', 'criteria_fields', { veil: [1], interests: [9] }],
  ['practicing', 'criteria_fields', { smoke: [4] }],
])('removing the chip %s', (key, field, value) => {
  const change = jest.fn();
  clearValue(key, { criteria_fields: { smoke: [4], veil: [1], interests: [9] } }, change);
  expect(change.mock.calls).toEqual([[field, value]]);
});

test('only a real change makes an edited search differ', () => {
  const filter = buildFilter({ search: { distance: 0 }, criteria_fields: { smoke: [4], sect: 1 } });
  const values = toFormValues(filter);
  const touched = { online: false, criteria_fields: { sect: 1, smoke: [4] } };
  const appliedAgain = toPlaceValues({ distance: 9999 }, LYON);
  expect(differsFrom(filter, { ...values, ...touched, ...appliedAgain })).toBe(false);
  expect(differsFrom(filter, { ...values, distance: null })).toBe(true);
  expect(differsFrom(filter, {})).toBe(true);
});
