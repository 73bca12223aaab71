import { findWrongFields, TIDY, type Card } from './card';

const good: Card = {
  number: '4242 4242 4242 4242',
  expiration: '06/26',
  cvc: '123',
  country: 'FR',
  postalCode: '',
};

test.each<[Partial<Card>, string[]]>([
  [{}, []],
  [{ number: '3782 8224 6310 005', cvc: '1234' }, []],
  [{ number: '4242 4242 4242 4241' }, ['number']],
  [{ number: '4242 4242' }, ['number']],
  [{ expiration: '05/26' }, ['expiration']],
  [{ expiration: '13/30', cvc: '12' }, ['expiration', 'cvc']],
  [{ country: 'GB' }, ['postalCode']],
  [{ country: 'US', postalCode: '10001' }, []],
])('on the last day of June, a card with %j is wrong in %j', (change, wrong) => {
  expect(findWrongFields({ ...good, ...change }, new Date(2026, 5, 30, 23))).toEqual(wrong);
});

test('an expiry is read however it is typed', () => {
  const typed = ['4', '1/', '123', '12/', '12/2030', '0430'];
  expect(typed.map(TIDY.expiration)).toEqual(['04', '01', '12/3', '12', '12/30', '04/30']);
});
