/*
 * Pins down how typed and pasted text becomes a national number, first with chosen cases, then
 * with the example number of each country that libphonenumber-js lists. The last test goes through
 * the formatter and back to an international number, so it also guards the helper that reads the
 * stored value.
 */
import { getCountries, getCountryCallingCode } from 'libphonenumber-js';

import { formatPhoneNumber, getExamplePhone } from '@/app/helpers/phone';

import { formatNationalNumber, readInternationalNumber } from './national-number';

// "33612345678" loses its 33 because the rest is a valid French number, and then gets its 0.
// "0336123456" keeps its 33, which there belongs to the number itself. Digits beyond the mask
// aren't cut off, as "7899" shows.
test.each([
  ['FR', '33', '6', '06'],
  ['FR', '33', '0', '0'],
  ['FR', '33', '', ''],
  ['FR', '33', '061234567899', '06 12 34 56 7899'],
  ['FR', '33', '+33 6 12 34 56 78', '06 12 34 56 78'],
  ['FR', '33', '0033612345678', '06 12 34 56 78'],
  ['FR', '33', '33612345678', '06 12 34 56 78'],
  ['FR', '33', '0336123456', '03 36 12 34 56'],
  ['FR', '33', '+44 7400 1234', '+44 7400 1234'],
  ['GB', '44', '7400123456', '7400 123456'],
  ['GB', '44', '07400123456', '07400 123456'],
  ['GB', '44', 'a7b4', '74'],
  ['AT', '43', '06641234567', '0664 1234567'],
  ['HU', '36', '06201234567', '06 20 123 4567'],
  ['RU', '7', '89123456789', '8 (912) 345-67-89'],
  // The beginning of an Iranian number, not a short one behind Iran's prefix.
  ['IR', '98', '98677270', '986 772 70'],
  ['', '', '612345678', '6 12 34 56 78'],
])('%s %s: "%s" reads "%s"', (country, prefix, typed, shown) => {
  expect(formatNationalNumber(typed, country, prefix)).toBe(shown);
});

// Both "+" and "00" count as the sign of a prefix. A number that is too short, or has no prefix,
// gives undefined.
test.each([
  ['+33 6 12 34 56 78', { countryCode: 'FR', areaCode: '+33', valueInput: '06 12 34 56 78' }],
  [' 0044 7400 123456', { countryCode: 'GB', areaCode: '+44', valueInput: '7400 123456' }],
  ['+33 6 12 34 56', undefined],
  ['06 12 34 56 78', undefined],
])('"%s" tells its country itself', (text, value) =>
  expect(readInternationalNumber(text)).toEqual(value),
);

test('a number is the same with and without what is dialled in front of it at home', () => {
  const misread = getCountries().flatMap((countryCode) => {
    const prefix = getCountryCallingCode(countryCode);
    const example = getExamplePhone(countryCode)!;
    return [example.nationalNumber, example.formatNational()].flatMap((typed) => {
      let valueInput = '';
      // Each sign is added to text that is formatted already, as in the field, so the formatter
      // must cope with its own output: "6" becomes "06", and a 1 after it makes "06 1".
      for (const sign of typed)
        valueInput = formatNationalNumber(valueInput + sign, countryCode, prefix);
      const read = formatPhoneNumber({ countryCode, areaCode: `+${prefix}`, valueInput });
      // Good readings add nothing, so a failure lists all misread countries at once.
      return read === example.number ? [] : `${countryCode}: ${typed} reads ${read}`;
    });
  });
  expect(misread).toEqual([]);
});
