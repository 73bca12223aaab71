import { StyleSheet } from 'react-native';

import type { PricedOffer } from '@dmrdev/valtry';

import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { isNarrowScreen, widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { Spinner } from '@/app/screens/payment/Page';
import { SPACING } from '@/app/theme';

import { OfferItem } from './OfferItem';
import { getDisplayPeriod } from './prices';

export interface OfferChoice {
  offers: PricedOffer[];
  offerSelected?: PricedOffer;
  handleSelectOffer: (offer: PricedOffer) => void;
}

interface OfferListProps extends OfferChoice {
  isFetchingOffers: boolean;
  /** With another plan the cards stay, and only their contents change. */
  showSwitchPlan?: boolean;
}

/** The offers side by side, equally tall but for the chosen one. */
export function OfferList(props: OfferListProps) {
  const { offers, offerSelected, handleSelectOffer, isFetchingOffers, showSwitchPlan } = props;
  const { getDico } = useDictionary();
  const period = getDisplayPeriod(offers);
  return (
    <ChoiceGroup
      question={getDico('select_offer')}
      style={[styles.row, !showSwitchPlan && styles.spread]}
    >
      {isFetchingOffers && !offers.length && <Spinner size={20} />}
      {offers.map((offer, index) => (
        <OfferItem
          key={showSwitchPlan ? index : offer.id}
          displayPeriodicity={period}
          isSelected={offer.id === offerSelected?.id}
          item={offer}
          onPress={() => handleSelectOffer(offer)}
        />
      ))}
    </ChoiceGroup>
  );
}

const CARDS_APART = 3;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: CARDS_APART,
    minHeight: 200,
    // On a small phone the button below has to stay in sight.
    marginVertical: isNarrowScreen ? SPACING.SPACE_32 : 42,
    paddingHorizontal: SPACING.SPACE_24,
  },
  spread: { gap: isNarrowScreen ? SPACING.SPACE_8 : CARDS_APART + widthPercentageToDP(2) },
});
