import { Country } from '@dmrdev/valtry';
import { setLanguage } from '@/app/i18n';

import { findCountries, groupDataCountry } from './sections';

const countriesOf = (...names: string[]) =>
  names.map((name) => Object.assign(new Country(), { name }));

test.each([
  ['fr', ['Égypte', 'Espagne'], ['E', 'Égypte', 'Espagne']],
  [
    'tr',
    ['Irak', 'İran', 'Cezayir', 'Çin'],
    ['I', 'Irak', 'İ', 'İran', 'C', 'Cezayir', 'Ç', 'Çin'],
  ],
  ['el', ['Άγιος Μαρίνος', 'Αίγυπτος'], ['Α', 'Άγιος Μαρίνος', 'Αίγυπτος']],
])('the letters of %s head the countries', async (language, names, rows) => {
  await setLanguage(language);
  const shown = groupDataCountry(countriesOf(...names)).map((row) =>
    typeof row === 'string' ? row : row.name,
  );
  expect(shown).toEqual(rows);
});

test('a country that begins with the typed text comes first', () => {
  const found = findCountries(countriesOf('Comoros', 'Mali', 'Morocco'), 'móro');
  expect(found.map(({ name }) => name)).toEqual(['Morocco', 'Comoros']);
});
