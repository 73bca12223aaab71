/*
 * Draws one pack as a card that acts as a radio button: the parent owns the selection, passes it
 * in as isSelected and hears of taps through onPress. The price text is split by parseMoney, so
 * that the decimals can be set smaller or left out. Two style sheets with the same keys give the
 * card its two looks, and a shared sheet holds what they have in common.
 */
import { StyleSheet, View } from 'react-native';

import { parseMoney, writeAmount, type PricedProduct } from '@dmrdev/valtry';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconStar } from '@/app/icons/premium';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface ProductItemProps {
  pack: PricedProduct;
  isSelected: boolean;
  isSuper: boolean;
  showTag: boolean;
  showUnitPrice: boolean;
  onPress: () => void;
}

export function ProductItem({ pack, isSelected, isSuper, ...props }: ProductItemProps) {
  const { getDico } = useDictionary();
  // The markup reads card, selected, name, price, tag and tagText from whichever sheet is picked
  // here, so a key used there has to exist in both. The selected style comes after the card's in
  // the array, which lets its border and background win.
  const look = isSuper ? superLook : standardLook;
  // When the price can't be split, money is nullish and the localized string is shown as it came,
  // without separate decimals or unit. Otherwise the unit goes behind the amount after a space,
  // and decimals appear only if they contain a digit from 1 to 9: "50" is shown, "00" is dropped.
  const money = parseMoney(pack.localizedPrice);
  // False when the unit price is switched off, so writeAmount runs only when its text is wanted; a
  // falsy result also drops the brackets.
  const each = props.showUnitPrice && writeAmount(pack.localizedUnitPrice);
  return (
    <Touchable
      activeOpacity={0.7}
      aria-checked={isSelected}
      onPress={props.onPress}
      role="radio"
      style={[styles.card, look.card, isSelected && look.selected]}
      testID={`pack-${pack.id}`}
    >
      <PrimaryText style={look.name}>{pack.name}</PrimaryText>
      <PrimaryText style={look.price}>
        {money?.integer ?? pack.localizedPrice}
        {money && /[1-9]/.test(money.decimals) && (
          <PrimaryText style={[look.price, styles.small]}>{money.decimals}</PrimaryText>
        )}
        {money?.unit ? ` ${money.unit}` : null}
        {each ? (
          <PrimaryText size={14}>{` (${getDico('price_each_pack', { price: each })})`}</PrimaryText>
        ) : null}
      </PrimaryText>
      {props.showTag && (
        <View style={[styles.tag, look.tag]}>
          {isSuper && <IconStar color={LIGHT_COLORS.WHITE} height={12} width={12} />}
          <PrimaryText size={12} style={look.tagText}>
            {isSuper ? getDico('popular') : `${getDico('best_offer')}🔥`}
          </PrimaryText>
        </View>
      )}
    </Touchable>
  );
}

/**
 * The tag is absolute with top -13, so it straddles the card's upper edge and takes no room in the
 * layout; whatever lies above the card has to leave space for it.
 */
const styles = StyleSheet.create({
  card: { gap: 2, paddingVertical: 14, paddingHorizontal: 20, borderWidth: 1, borderRadius: 16 },
  small: { fontSize: 14 },
  tag: {
    position: 'absolute',
    top: -13,
    right: SPACING.SPACE_16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_4,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});

const standardLook = StyleSheet.create({
  card: { borderColor: 'rgba(235, 198, 123, 0.24)' },
  selected: { borderColor: STYLES.GOLD_300, backgroundColor: STYLES.GOLD_050 },
  name: { fontSize: 20, fontFamily: STYLES.FONT_RECIFEDISPLAY_SB },
  price: { fontSize: 24, fontFamily: STYLES.FONT_WORKSANS_SB, color: STYLES.GOLD_500 },
  tag: { backgroundColor: STYLES.GREEN_100 },
  tagText: { fontFamily: STYLES.FONT_WORKSANS_I },
});

const superLook = StyleSheet.create({
  card: {
    borderColor: STYLES.NEUTRAL_BLUE_100,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)',
  },
  selected: { borderColor: STYLES.GREEN_500, backgroundColor: STYLES.SAPPHIRE_200 },
  name: { fontSize: 16, fontFamily: STYLES.FONT_WORKSANS_SB },
  price: { fontSize: 16, color: STYLES.NEUTRAL_BLUE_600 },
  tag: { backgroundColor: LIGHT_COLORS.GREEN_500 },
  tagText: { color: LIGHT_COLORS.WHITE },
});
