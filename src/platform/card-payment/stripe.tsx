import {
  CardBrand,
  CardForm,
  confirmPayment,
  confirmSetupIntent,
  handleURLCallback,
  initStripe,
  retrievePaymentIntent,
  retrieveSetupIntent,
} from '@stripe/stripe-react-native';
import { Linking } from 'react-native';

import type { CardService } from './types';

/** For cards that carry several. */
const NETWORKS = [
  CardBrand.CartesBancaires,
  CardBrand.Visa,
  CardBrand.Mastercard,
  CardBrand.Discover,
  CardBrand.Amex,
  CardBrand.DinersClub,
  CardBrand.JCB,
  CardBrand.UnionPay,
];

const cardOf = (country: string) =>
  ({
    paymentMethodType: 'Card',
    paymentMethodData: { billingDetails: { address: { country } } },
  }) as const;

const isSetup = (secret: string) => secret.startsWith('seti');

const readStatus = async (secret: string) =>
  isSetup(secret)
    ? (await retrieveSetupIntent(secret)).setupIntent?.status
    : (await retrievePaymentIntent(secret)).paymentIntent?.status;

export const stripeCardService: CardService = {
  init: ({ publishableKey, urlScheme }) => initStripe({ publishableKey, urlScheme }),
  async confirm(secret, country) {
    // Only that closes the bank's page on an iPhone. The package knows which link is its own.
    const subscription = Linking.addEventListener('url', ({ url }) => void handleURLCallback(url));
    const confirmIntent = isSetup(secret) ? confirmSetupIntent : confirmPayment;
    return confirmIntent(secret, cardOf(country)).finally(() => subscription.remove());
  },
  hasSucceeded: async (secret) => (await readStatus(secret)) === 'Succeeded',
  CardForm: ({ placeholders, defaultCountry, colors, style, onChange }) => (
    <CardForm
      cardStyle={{
        textColor: colors.text,
        placeholderColor: colors.placeholder,
        backgroundColor: colors.background,
        textErrorColor: colors.error,
      }}
      defaultValues={{ countryCode: defaultCountry }}
      onFormComplete={({ country, complete }) => onChange({ country, complete })}
      placeholders={placeholders}
      preferredNetworks={NETWORKS}
      style={style}
    />
  ),
};
