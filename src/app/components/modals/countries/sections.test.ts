import { Country } from '@dmrdev/valtry';
import { setLanguage } from '@/app/i18n';

import { groupDataCountry } from './sections';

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
  const countries = names.map((name) => Object.assign(new Country(), { name }));
  const shown = groupDataCountry(countries).map((row) =>
    typeof row === 'string' ? row : row.name,
  );
  expect(shown).toEqual(rows);
});
