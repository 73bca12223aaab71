import { useState } from 'react';

import { Error as ErrorMsg } from '@/app/components/Error';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { DARK_STYLES, LIGHT_STYLES, STYLES } from '@/app/theme';
import { cardService } from '@/platform/card-payment';

import type { useCheckout } from './use-checkout';

/** Their cards are checked against a postal code. */
const TALL_FORM = ['GB', 'UK', 'US', 'CA'];

const INCOMPLETE = 'card_incomplete';

const COLORS = {
  text: STYLES.NEUTRAL_BLUE_900,
  placeholder: STYLES.NEUTRAL_BLUE_600,
  background: STYLES.WHITE,
  border: STYLES.NEUTRAL_BLUE_200,
  error: STYLES.CRIMSON_500,
  lightPage: LIGHT_STYLES.WHITE,
  darkPage: DARK_STYLES.WHITE,
};

interface CardEntryProps extends ReturnType<typeof useCheckout> {
  country: string;
  /** Of the button. */
  label: string;
}

/** The card form and the button that pays. */
export function CardEntry({ country, label, error, setError, isBusy, pay }: CardEntryProps) {
  const { getDico } = useDictionary();
  const [card, setCard] = useState({ country, complete: false });
  const isTall = card.country ? TALL_FORM.includes(card.country) : !card.complete;
  return (
    <>
      <cardService.CardForm
        colors={COLORS}
        defaultCountry={country}
        fontFamily={STYLES.FONT_WORKSANS_R}
        labels={{ expiration: getDico('expiration_date'), country: getDico('country') }}
        marksMissing={error === INCOMPLETE}
        onChange={(changed) => {
          setCard(changed);
          setError('');
        }}
        placeholders={{
          number: getDico('card_number'),
          expiration: 'MM/YY',
          cvc: 'CVC',
          postalCode: getDico('postal_code'),
        }}
        style={{ minHeight: isTall ? 240 : 190 }}
      />
      {error ? <ErrorMsg containerStyle={{ marginTop: 0 }} text={error} /> : null}
      <CardButton
        isLoading={isBusy}
        // A slip of the finger shouldn't cancel the payment, and empty the form with it.
        onPress={() => (card.complete ? void pay() : setError(INCOMPLETE))}
        testID="btn-pay"
        text={label}
      />
    </>
  );
}
