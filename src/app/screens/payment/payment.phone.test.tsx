import { fill, findText, memberOf, openApp, press, server } from '@/app/testing/phone';

test('a member buys boosts, with a card that his bank asks about first', async () => {
  const yusuf = Object.assign(memberOf('yusuf'), { boostsLeft: 0 });
  await openApp('yusuf');
  await press('boost');
  await press('pack-boost_profile_5');
  await press('btn-buy-product');
  await fill('card-number', '4000002500003155');
  await fill('card-expiration', '1249');
  await fill('card-cvc', '123');
  await fill('card-country', 'fr');
  await press('btn-pay');
  await press('bank-close');
  await findText(/The payment didn't go through/);
  await fill('card-number', '4242424242424242');
  await press('btn-pay');
  await findText('Payment Successful');
  expect(server.world.books.chargesOf(yusuf)).toEqual([19.99]);
});
