import { extractMoney, getDailyPrice, getMonthlyPrice, getWeeklyPrice, splitPrice } from './prices';

test.each([
  ['12,99 €', ['12', '99', ',', '.', '€']],
  ['$1,234.5', ['1234', '50', '.', ',', '$']],
  ['1.234.567,89', ['1234567', '89', ',', '.', '€']],
  ['1.234.567 ₫', ['1234567', '00', '.', ',', '₫']],
  ['9,999', ['9999', '00', '.', ',', '€']],
  ['12', ['12', '00', '.', ',', '€']],
  ['', ['0', '00', '.', ',', '€']],
])('the parts of the price %s', (price, parts) => {
  const { integer, decimal, separator, thousandsSeparator, symbol } = splitPrice(price);
  expect([integer, decimal, separator, thousandsSeparator, symbol]).toEqual(parts);
});

test('prices in another period', () => {
  expect(getMonthlyPrice(1, 'week')).toBe(4);
  expect(getWeeklyPrice(4, 'month')).toBe(1);
  expect(getDailyPrice(30, 'month')).toBe(1);
  expect(getDailyPrice(5, 'decade')).toBe(5);
  expect(extractMoney('4,99 €')).toEqual({ amount: '4,99', currency: ' €' });
  expect(extractMoney('499')).toBeNull();
});
