import { confirmPayment, handleURLCallback } from '@stripe/stripe-react-native';
import { Linking } from 'react-native';

import { links } from '../links';
import { stripeCardService } from './stripe';

test('the bank leads back to the payment that waits for it, and nowhere else', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  const follow = jest.fn();
  links.onLink(follow);
  jest.mocked(confirmPayment).mockResolvedValue({} as never);
  const payment = stripeCardService.confirm('pi_1_secret_2', 'FR');
  const url = 'selvane://safepay?payment_intent=pi_1';
  for (const [, hear] of listen.mock.calls) hear({ url });
  expect(handleURLCallback).toHaveBeenCalledWith(url);
  expect(follow).not.toHaveBeenCalled();
  expect(await payment).toEqual({});
});
