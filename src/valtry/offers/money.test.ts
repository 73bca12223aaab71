const mockLocale = { language: '', region: '' };
jest.mock('@/platform/locale', () => ({ getPreferredLocales: () => [mockLocale] }));

/** An iPhone's engine takes the numbering system, and doesn't heed it. */
const { NumberFormat } = Intl;
const writeAsIphone = (locale?: Intl.LocalesArgument, options?: Intl.NumberFormatOptions) =>
  new NumberFormat(locale, { ...options, numberingSystem: undefined });

test.each([
  ['en', 'GB', '€49.99'],
  ['ar', 'EG', '49,99 €'],
  ['fa', 'FR', '49,99 €'],
  ['bn', 'GB', '49,99 €'],
])('an iPhone in %s-%s shows a price: %s', (language, region, shown) => {
  Object.assign(mockLocale, { language, region });
  jest.spyOn(Intl, 'NumberFormat').mockImplementation(writeAsIphone);
  jest.isolateModules(() => {
    const { formatMoney, parseMoney } = jest.requireActual<typeof import('./money')>('./money');
    const price = formatMoney(49.99, 'EUR');
    expect(price.replace(/\s/g, ' ')).toBe(shown);
    expect(parseMoney(price)?.value).toBe(49.99);
  });
});
