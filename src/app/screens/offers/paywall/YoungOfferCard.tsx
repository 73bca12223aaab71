import { Pressable, StyleSheet, View } from 'react-native';

import { isOn, parseMoney, writeAmount, type PricedOffer } from '@dmrdev/valtry';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconStar } from '@/app/icons/premium';
import { SPACING, STYLES } from '@/app/theme';

import { getCutWeeklyPrice } from '../cards/prices';

interface YoungOfferCardProps {
  offer: PricedOffer;
  isSelected: boolean;
  onPress: () => void;
}

export function YoungOfferCard({ offer, isSelected, onPress }: YoungOfferCardProps) {
  const { getDico } = useDictionary();
  const price = parseMoney(offer.localizedPrice);
  const tone = { backgroundColor: isSelected ? STYLES.GOLD_200 : STYLES.NEUTRAL_BLUE_100 };
  return (
    <Pressable
      aria-checked={isSelected}
      onPress={onPress}
      role="radio"
      style={[styles.card, isSelected && styles.selected]}
      testID={`offer-${offer.id}`}
    >
      {isOn(offer.popular) && (
        <View style={[styles.pill, styles.badge, tone]}>
          <IconStar color={STYLES.NEUTRAL_BLUE_900} height={10} width={10} />
          <PrimaryText style={styles.pillText}>{getDico('recommend')}</PrimaryText>
        </View>
      )}
      <PrimaryText fontFamily={STYLES.FONT_RECIFEDISPLAY_B} size={22} textAlign="center">
        {offer.title}
      </PrimaryText>
      <PrimaryText size={14}>{`${getCutWeeklyPrice(offer)}/${getDico('week')}`}</PrimaryText>
      <View style={styles.middle}>
        <View style={!!offer.discountPercent && [styles.pill, tone]}>
          <PrimaryText style={styles.pillText}>
            {offer.discountPercent || offer.shortDesc}
          </PrimaryText>
        </View>
      </View>
      <View style={styles.prices}>
        {offer.localizedBasePrice ? (
          <PrimaryText size={14} textDecorationLine="line-through">
            {writeAmount(offer.localizedBasePrice)}
          </PrimaryText>
        ) : null}
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={26}>
          {price && price.integer + price.decimals.slice(0, 1)}
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>
            {price && `${price.decimals.slice(1)} ${price.unit}`}
          </PrimaryText>
        </PrimaryText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    padding: SPACING.SPACE_12,
    paddingTop: SPACING.SPACE_24,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.NEUTRAL_BLUE_100,
  },
  selected: {
    borderColor: STYLES.GOLD_400,
    backgroundColor: STYLES.GOLD_050,
    boxShadow: '0 4px 12px rgba(152, 133, 85, 0.24)',
  },
  pill: { paddingVertical: SPACING.SPACE_4, paddingHorizontal: 10, borderRadius: 12 },
  pillText: { fontSize: 12, textAlign: 'center', fontFamily: STYLES.FONT_WORKSANS_M },
  badge: { position: 'absolute', top: -12, flexDirection: 'row', alignItems: 'center', gap: 4 },
  middle: { flexGrow: 1, justifyContent: 'center', minHeight: 64 },
  prices: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 60,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
});
