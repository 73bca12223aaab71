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
import { useRef, useState } from 'react';
import { DynamicColorIOS, Linking, Platform, StyleSheet } from 'react-native';

import type { CardFormProps, CardService } from './types';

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

/** An iPhone writes in the system's colours of the moment, whatever the member chose in the app. */
const behindSystemText = ({ lightPage, darkPage }: CardFormProps['colors']) => ({
  backgroundColor: DynamicColorIOS({ light: lightPage, dark: darkPage }),
  borderRadius: 6,
});

function NativeForm({ placeholders, defaultCountry, colors, onChange }: CardFormProps) {
  // An iPhone makes a new, empty form for each changed property: it keeps those it began with.
  const [properties] = useState({
    cardStyle: {
      textColor: colors.text,
      placeholderColor: colors.placeholder,
      backgroundColor: Platform.OS === 'ios' ? undefined : colors.background,
      textErrorColor: colors.error,
    },
    defaultValues: { countryCode: defaultCountry },
    placeholders,
    style: [styles.form, Platform.OS === 'ios' && behindSystemText(colors)],
  });
  const hasReported = useRef(false);
  return (
    <CardForm
      {...properties}
      onFormComplete={({ country, complete }) => {
        // Android's form reports itself as it appears, before anybody has typed.
        if (hasReported.current || complete) onChange({ country, complete });
        hasReported.current = true;
      }}
      preferredNetworks={NETWORKS}
    />
  );
}

// Room for its four rows: it neither grows nor scrolls by itself.
const styles = StyleSheet.create({ form: { height: Platform.OS === 'ios' ? 250 : 320 } });

export const stripeCardService: CardService = {
  init: ({ publishableKey, urlScheme }) => initStripe({ publishableKey, urlScheme }),
  async confirm(secret, country) {
    // Only that closes the bank's page on an iPhone. The package knows which link is its own.
    const subscription = Linking.addEventListener('url', ({ url }) => void handleURLCallback(url));
    const confirmIntent = isSetup(secret) ? confirmSetupIntent : confirmPayment;
    return confirmIntent(secret, cardOf(country)).finally(() => subscription.remove());
  },
  hasSucceeded: async (secret) => (await readStatus(secret)) === 'Succeeded',
  CardForm: NativeForm,
};
