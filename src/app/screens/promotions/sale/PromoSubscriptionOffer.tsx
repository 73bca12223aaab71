/*
 * Shows a promotion as a sheet over a dark band that holds the legal links. The outer component
 * draws the frame and the close button, which stay the same in each state, while `Content` fills
 * the scrolling part with a waiting text, a failure text or the offer. Nothing is loaded or
 * remembered here: item, waiting flag and callbacks come in as props.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PricedOffer } from '@dmrdev/valtry';

import { Back } from '@/app/components/Back';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { OfferItem } from '@/app/screens/offers/cards/OfferItem';
import { LegalLinks } from '@/app/screens/offers/legal/LegalLinks';
import { Page } from '@/app/screens/payment/Page';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

interface OfferViewProps {
  /** None where the lookup has failed. */
  item?: PricedOffer;
  /**
   * Outranks `item`: while it is true, the waiting text shows even if an item is there.
   */
  fetching: boolean;
  onClose: () => void;
  onClickPay: () => void;
}

/** A promotion as one card on a sheet. */
export function PromoSubscriptionOffer(props: OfferViewProps) {
  // The band reaches under the status bar, so its padding is the inset plus 16: an inset of 24
  // gives 40.
  const { top } = useSafeAreaInsets();
  return (
    <Page testID="screen-promo-offer">
      <View style={[styles.band, { paddingTop: top + 16 }]}>
        <LegalLinks color={LIGHT_COLORS.WHITE} privacy="confidentiality_policy" terms="cgu" />
      </View>
      <View style={styles.sheet}>
        <Back iconName="close" onPress={props.onClose} size={20} style={styles.close} />
        <ScrollView contentContainerStyle={styles.content}>
          <Content {...props} />
        </ScrollView>
      </View>
    </Page>
  );
}

function Content({ item, fetching, onClickPay }: OfferViewProps) {
  const { getDico } = useDictionary();
  // One branch serves both states without an offer. While fetching it shows the spinner and
  // `being_verified`; once that is over with no item, the same text element says
  // `promo_not_available`, smaller and without the spinner.
  if (fetching || !item)
    return (
      <>
        {fetching && <LoadingMaterialIndicator color={STYLES.NEUTRAL_BLUE_500} />}
        <PrimaryText
          color={fetching ? STYLES.CRIMSON_700 : STYLES.CRIMSON_500}
          size={fetching ? 18 : 16}
          textAlign="center"
        >
          {getDico(fetching ? 'being_verified' : 'promo_not_available')}
        </PrimaryText>
      </>
    );
  // An item can be shown without a price. Its card then still appears, but the button is disabled,
  // so no payment starts for an unknown amount.
  return (
    <>
      <PrimaryText
        accessibilityRole="header"
        fontFamily={STYLES.FONT_WORKSANS_SB}
        size={24}
        textAlign="center"
      >
        {item.title}
      </PrimaryText>
      <PrimaryText color={STYLES.GREEN_500} size={18} textAlign="center">
        {item.headline}
      </PrimaryText>
      <View style={styles.card}>
        <OfferItem isSelected item={item} />
      </View>
      <CardButton
        disabled={item.price === undefined}
        onPress={onClickPay}
        style={styles.button}
        testID="btn-take-offer"
        text="continue"
        textStyle={styles.label}
      />
    </>
  );
}

/**
 * The sheet is pulled up by 32, as much as its corner radius, so that the band's colour shows
 * behind the rounded corners. The band's bottom padding has to stay larger than this overlap, or
 * the sheet would cover the legal links.
 */
const styles = StyleSheet.create({
  band: { paddingBottom: SPACING.SPACE_48, backgroundColor: LIGHT_COLORS.NEUTRAL_BLUE_700 },
  sheet: {
    flex: 1,
    marginTop: -32,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: STYLES.WHITE,
  },
  close: { alignSelf: 'flex-end', margin: 20 },
  content: { alignItems: 'center', gap: SPACING.SPACE_8, paddingHorizontal: SPACING.SPACE_32 },
  card: { flexDirection: 'row', width: widthPercentageToDP(50), marginVertical: SPACING.SPACE_24 },
  button: {
    minHeight: 50,
    borderColor: LIGHT_COLORS.GOLD_300,
    backgroundColor: LIGHT_COLORS.GOLD_300,
  },
  label: { textTransform: 'uppercase', color: LIGHT_COLORS.NEUTRAL_BLUE_900 },
});
