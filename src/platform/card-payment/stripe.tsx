import {
  CardBrand,
  CardForm,
  confirmPayment,
  confirmSetupIntent,
  initStripe,
} from '@stripe/stripe-react-native';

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

export const stripeCardService: CardService = {
  init: ({ publishableKey, urlScheme }) => initStripe({ publishableKey, urlScheme }),
  confirmPayment: (secret, country) => confirmPayment(secret, cardOf(country)),
  confirmSetup: (secret, country) => confirmSetupIntent(secret, cardOf(country)),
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
