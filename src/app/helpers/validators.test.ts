/*
 * Holds the validators and the two card helpers to tables of inputs and expected results. The
 * first table names an export and its arguments, and one shared test looks the function up and
 * calls it. Ages are reckoned from today, so those dates are built at run time.
 */
import dayjs from 'dayjs';

import { GetCardType, getCardType } from './cards';
import * as validators from './validators';

/**
 * Ties the table to the real exports, so that a renamed validator shows up as a type error.
 */
type Name = keyof typeof validators;

/**
 * Many rows come in pairs on either side of a rule. "2000-2-30" has the right format but is no day
 * of the calendar, so isBirthdayFormat accepts it and isBirthdayValid refuses it.
 */
const cases: [Name, unknown[], unknown][] = [
  ['required', [0], true],
  ['required', [' '], true],
  ['required', [false], false],
  ['required', [''], false],
  ['isNumeric', ['1e3'], true],
  ['isNumeric', ['12px'], false],
  ['isNumberOnly', ['012'], true],
  ['isNumberOnly', ['0 1'], false],
  ['hasSpecialChars', ['snake_case'], true],
  ['hasSpecialChars', ['snake_case', true], false],
  ['hasSpecialChars', ['back\\slash'], false],
  ['isPassWordInValid', ['Abc1!?~<@>#$%^&*)(+=._-'], false],
  ['isPassWordInValid', ['with,comma'], true],
  ['isPassWordInValid', ['é'], true],
  ['frRegex', [''], true],
  ['frRegex', ['Zoé-Anaïs ŒUVRÉ'], true],
  ['frRegex', ['Zoé2'], false],
  ['hasVietnameseAccent', ['Nguyễn'], true],
  ['hasVietnameseAccent', ['Zoe'], false],
  ['hasEmoji', ['👍'], true],
  ['hasEmoji', ['#1 ★'], false],
  ['isEmail', ['amina.b+x@mail.example.org'], true],
  ['isEmail', ['"two words"@example.org'], true],
  ['isEmail', ['a@[127.0.0.1]'], true],
  ['isEmail', ['a..b@example.org'], false],
  ['isEmail', ['a@example'], false],
  ['isPostcode', ['75001'], true],
  ['isPostcode', ['75001 CEDEX 12'], true],
  ['isPostcode', ['75001 cedex 12'], false],
  ['isPostcode', ['7'], false],
  ['isPhoneNumberValid', ['+(33) 6-12/34.56'], true],
  ['isPhoneNumberValid', ['06 12 ext 3'], false],
  ['isBirthdayFormat', ['2000-2-30'], true],
  ['isBirthdayFormat', ['2000-13-01'], false],
  ['isBirthdayFormat', [''], null],
  ['isBirthdayValid', ['2000-2-30'], false],
  ['isBirthdayValid', ['2000-2-29'], true],
  ['checkWordInObject', [{ bad: true }, 'a bad\nword'], true],
  ['checkWordInObject', [{ bad: true }, 'a bad, word'], false],
  ['checkWordInObject', [{}, 'constructor'], false],
  ['checkPhraseInText', [['two words'], 'my two\n words'], true],
  ['checkPhraseInText', [undefined, 'anything'], false],
];

test.each(cases)('%s %j: %s', (name, values, expected) => {
  // The cast is needed because the exports take different parameters. The comparison is strict, so
  // null and false are different answers.
  expect((validators[name] as (...values: unknown[]) => unknown)(...values)).toBe(expected);
});

test('members are from 18 to 99 years old', () => {
  // Extra days move the date forward: ago(18, 1) is a member whose 18th birthday is tomorrow, and
  // ago(-1) lies a year ahead.
  const ago = (years: number, days = 0) =>
    dayjs().subtract(years, 'year').add(days, 'day').format('YYYY-MM-DD');
  const { notOlderEnough, tooOld } = validators;
  expect([ago(18), ago(18, 1), ago(-1), '', 'soon'].map(notOlderEnough)).toEqual([
    false,
    true,
    true,
    true,
    true,
  ]);
  // One day short of 100 is still allowed, and the birthday itself no longer is. The last three
  // inputs give no usable age and must be refused too.
  expect([ago(100, 1), ago(100), ago(-1), '', '1990-13-01'].map(tooOld)).toEqual([
    false,
    true,
    true,
    true,
    true,
  ]);
});

// Works on the digits typed so far, so a prefix may be too short to decide: "2221" alone has no
// brand, the full number has. 3589 and 3590 lie on either side of the end of a range.
test.each([
  ['4', 'Visa'],
  ['55', 'Mastercard'],
  ['2221000000000009', 'Mastercard'],
  ['2221', ''],
  ['622126', 'Discover'],
  ['622926', ''],
  ['644', ''],
  ['3000', 'Diners - Carte Blanche'],
  ['36', 'Diners'],
  ['3589', 'JCB'],
  ['3590', ''],
])('a number that begins with %s is of the brand "%s"', (digits, brand) => {
  expect(GetCardType(digits)).toBe(brand);
});

// Unlike GetCardType, this one judges complete numbers and answers in capitals. The second row
// changes only the last digit, which breaks the checksum; the third has a blank in it.
test.each([
  ['4242424242424242', 'VISA'],
  ['4242424242424241', ''],
  ['4242 424242424242', ''],
  ['5555555555554444', 'MASTERCARD'],
  ['378282246310005', 'AMEX'],
  ['5018000000000009', 'MAESTRO'],
  ['5086000000000006', 'RUPAY'],
])('the whole number %s is of the brand "%s"', (number, brand) => {
  expect(getCardType(number)).toBe(brand);
});
