import { formatLanguageData, formatOriginData, getFlagEmoji } from './origins';

const origins = [
  { id: 888, default_name: 'no_matter' },
  { id: 4, default_name: 'Égypte', country_code: 'EG' },
  { id: 3, default_name: 'Espagne', country_code: 'ES' },
  { id: 2, default_name: 'Maroc', country_code: 'MA' },
  { id: 1, default_name: 'Algérie', country_code: 'DZ' },
  { id: 5, default_name: 'France', country_code: 'FR', highlight_countries: ['MA', 'DZ'] },
  { id: 6, default_name: 'African American', country_code: 'US_AFRICAN' },
];

const names = (items: { name: string }[]) => items.map(({ name }) => name);

test('origins begin with the popular ones of the country and end with the special answers', () => {
  const options = { countryCode: 'fr', section: true, ignoreCodes: ['US_AFRICAN'] };
  expect(names(formatOriginData(origins, options))).toEqual([
    'Algérie',
    'Maroc',
    'e',
    'Égypte',
    'Espagne',
    'f',
    'France',
    'no_matter',
  ]);
  expect(names(formatOriginData(origins, { countryCode: 'US', ignoreIds: [888] }))[0]).toBe(
    'Algérie',
  );
  expect(formatOriginData(undefined)).toEqual([]);
});

test('Belgium has popular languages of its own', () => {
  const languages = [
    {
      id: 1,
      default_name: 'Néerlandais',
      code: 'nl',
      country_code: 'BE',
      highlight_countries: ['nl'],
    },
    { id: 2, default_name: 'Ourdou', code: 'ur_NON' },
    { id: 3, default_name: 'Berbère', code: 'ber_NON' },
  ];
  expect(names(formatLanguageData(languages, { countryCode: 'BE' }))[0]).toBe('Ourdou');
  expect(names(formatLanguageData(languages))[0]).toBe('Berbère');
});

test('flags', () => expect(getFlagEmoji('fr')).toBe('🇫🇷'));
