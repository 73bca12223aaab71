import { formatNationalNumber, readInternationalNumber } from './national-number';

test.each([
  ['FR', '33', '6', '06'],
  ['FR', '33', '0', '0'],
  ['FR', '33', '', ''],
  ['FR', '33', '061234567899', '06 12 34 56 78'],
  ['FR', '33', '+33 6 12 34 56 78', '06 12 34 56 78'],
  ['FR', '33', '0033612345678', '06 12 34 56 78'],
  ['FR', '33', '+44 7400 1234', '+44 7400 1234'],
  ['GB', '44', '7400123456', '7400 123456'],
  ['GB', '44', 'a7b4', '74'],
  ['', '', '612345678', '6 12 34 56 78'],
])('%s %s: "%s" reads "%s"', (country, prefix, typed, shown) => {
  expect(formatNationalNumber(typed, country, prefix)).toBe(shown);
});

test.each([
  ['+33 6 12 34 56 78', { countryCode: 'FR', areaCode: '+33', valueInput: '06 12 34 56 78' }],
  [' 0044 7400 123456', { countryCode: 'GB', areaCode: '+44', valueInput: '7400 123456' }],
  ['+33 6 12 34 56', undefined],
  ['06 12 34 56 78', undefined],
])('"%s" tells its country itself', (text, value) =>
  expect(readInternationalNumber(text)).toEqual(value),
);
