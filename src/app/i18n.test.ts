const texts = {
  de: { a: 'A de', group: { one: 'Eins' } },
  en: { a: 'A en' },
  fr: { a: 'A fr' },
};

const fetchItalian = jest.fn(async () => ({ default: { a: 'A it' } }));

/** The brand is fixed when the modules load. */
function load(applicationId: string) {
  jest.resetModules();
  jest.doMock('@/platform/device', () => ({ device: { applicationId }, deviceOS: 'android' }));
  jest.doMock('@dmrdev/valtry/dictionaries', () => ({
    dictionaries: {
      de: async () => ({ default: texts.de }),
      en: async () => ({ default: texts.en }),
      fr: async () => ({ default: texts.fr }),
      it: fetchItalian,
    },
  }));
  return {
    ...jest.requireActual<typeof import('./i18n')>('./i18n'),
    ...jest.requireActual<typeof import('@/platform/storage')>('@/platform/storage'),
  };
}

beforeEach(() => void jest.useFakeTimers());

test('finds texts and those of a group, and nothing for what is no key', async () => {
  const { i18n, setLanguage } = load('com.dunmere.selvane');
  await setLanguage('de');
  expect(['a', 'group.one', 'd', 'constructor'].map(i18n.get)).toEqual([
    'A de',
    'Eins',
    undefined,
    undefined,
  ]);
});

test('texts that could not be fetched are asked for again', async () => {
  fetchItalian.mockRejectedValueOnce(new Error('Network'));
  const { i18n, setLanguage } = load('com.dunmere.selvane');
  void setLanguage('it');
  await jest.runAllTimersAsync();
  expect(i18n.get('a')).toBe('A it');
});

test('of two choices at once the later one counts', async () => {
  const { i18n, setLanguage } = load('com.dunmere.selvane');
  await Promise.all([setLanguage('de'), setLanguage('en')]);
  expect(i18n.locale).toBe('en');
});

test.each([
  ['com.dunmere.selvane', 'de', 'de'],
  ['com.dunmere.selvane', 'pt', 'en'],
  ['com.dunmere.selvane', 'toString', 'en'],
  ['com.dunmere.vindara', 'en', 'fr'],
])('%s with the language %s speaks %s', async (brand, chosen, spoken) => {
  const { valueLocal, storage } = load(brand);
  await storage.setItem('language', chosen);
  expect(await valueLocal()).toBe(spoken);
});
