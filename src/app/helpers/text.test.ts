/*
 * Checks the small text helpers: dictionary lookup, colours, capitals, notification keys, search,
 * links and addresses. Most tests call a pure function and compare its result; the dictionary
 * lookup also depends on the language that was loaded before it.
 */
import { setLanguage } from '../i18n';

import { hex2rgba, splitGradient } from './colours';
import { displayXmppMessage, getDicoByEntity, getStringVariables } from './dictionary';
import { checkTypeXmppMessage } from './notification-text';
import { searchData, splitCampaignName } from './search';
import {
  capitalize,
  hideEmail,
  insertLanguageInUrl,
  normalize,
  splitStringWithLinks,
} from './text';

// Only English has an entry, so any other text has to take the path for unknown keys.
jest.mock('@dmrdev/valtry/dictionaries', () => ({
  dictionaries: {
    en: async () => ({ default: { hello: 'Hello {{name}}, {{name}}!' } }),
    fr: async () => ({ default: {} }),
  },
}));

test('what is no dictionary key comes back as it is', async () => {
  await setLanguage('en');
  // In a replacement string "$&" would stand for the matched text, so the name shows that values
  // are inserted literally, at both places.
  expect(displayXmppMessage('hello', { name: '$& Zoé' })).toBe('Hello $& Zoé, $& Zoé!');
  // A plain property lookup would find "constructor" on every object and "length" on the text of
  // "hello"; neither may count as an entry.
  for (const text of ['constructor', 'hello.length', 'See you. At 5?', '']) {
    expect(displayXmppMessage(text)).toBe(text);
  }
});

test('texts of the dictionary fall back to their key', () => {
  expect(getDicoByEntity('bio', '2', (key) => key)).toBe('bio_entity_woman');
  expect(getDicoByEntity('bio', undefined, (key) => key)).toBe('bio_entity_man');
  expect(getDicoByEntity('bio', 1, () => '')).toBe('bio');
  // A placeholder without a value stays visible, here {{b}}.
  expect(getStringVariables('{{a}}{{a}}{{b}}', { a: 1 })).toBe('11{{b}}');
  expect(getStringVariables('{{a}}, or {{a}}.', { a: '5 kr.' })).toBe('5 kr., or 5 kr.');
});

test.each([
  ['#fff', undefined, 'rgba(255,255,255, 1)'],
  ['#FF0020', 0.5, 'rgba(255,0,32, 0.5)'],
  ['white', 0.5, 'white'],
  ['#ffff', 0.5, '#ffff'],
])('the colour %s at %s is %s', (colour, alpha, text) => {
  expect(hex2rgba(colour, alpha)).toBe(text);
});

// English rules would make a plain "I" of the Turkish letter, and Greek rules would drop the
// accent from "Ό".
test.each([
  ['tr', 'iyi', 'İyi'],
  ['el', 'όχι', 'Όχι'],
])('a capital in %s', (language, text, capitalized) => {
  expect(capitalize(text, language)).toBe(capitalized);
});

test('gradients', () => {
  // The middle of 0 and 255 is 127.5, which rounds up to 128, hexadecimal 80.
  expect(splitGradient('#000000', 'FFFFFF', 3)).toEqual(['#000000', '#808080', '#ffffff']);
  expect(splitGradient('#000000', 'white', 3)).toEqual([]);
});

test('a photo that is hidden again is not announced as shown', () => {
  const announce = (reveal_photo: string) =>
    checkTypeXmppMessage({ type: 'reveal_photo', options: { reveal_photo } });
  expect(announce('on')).toBe('pseudo_revealed_his_photo');
  expect(announce('off')).toBe('pseudo_blurred_his_photo');
});

test('searching and folding', () => {
  expect(searchData('AN', 'France')?.[0]).toBe('an');
  expect(searchData('(dem', 'Congo (Dem. Rep.)')?.[0]).toBe('(Dem');
  expect(searchData('xyz', 'France')).toBeNull();
  expect(normalize('ÉTÉ')).toBe('ete');
  expect(normalize('ırak')).toBe(normalize('IRAK'));
  expect(splitCampaignName('Summer (12)')).toEqual(['Summer', 12]);
  expect(splitCampaignName('regular-user')).toEqual(['', 0]);
});

test('links and addresses', () => {
  expect(insertLanguageInUrl('https://a.example')).toBe('https://a.example/en');
  expect(insertLanguageInUrl('https://a.example/cgu/x?b=1', 'de')).toBe(
    'https://a.example/de/cgu/x?b=1',
  );
  // The 2 is a position counted from 0, so three letters stay. Without an "@" the position found
  // is -1 and nothing is starred.
  expect(hideEmail('amina@example.org')).toBe('ami**@example.org');
  expect(hideEmail('no address')).toBe('no address');
  expect(splitStringWithLinks('By <a href="x">terms</a> and <a>privacy</a>.')).toEqual([
    'By ',
    'terms',
    ' and ',
    'privacy',
    '.',
  ]);
});
