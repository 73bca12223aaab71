import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { isOn, parseMoney, type ApplicationState, type PricedOffer } from '@dmrdev/valtry';

import { PrimaryText } from '@/app/components/text';
import { hex2rgba } from '@/app/helpers/colours';
import { inSentence } from '@/app/helpers/labels';
import { isNarrowScreen, widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { findPercentage } from '@/app/screens/payment/discount';
import { getPeriodWord } from '@/app/screens/payment/period-word';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { useDip } from '../use-dip';
import { formatPricePer } from './prices';

interface OfferItemProps {
  item: PricedOffer;
  isSelected: boolean;
  displayPeriodicity?: string;
  /** Without it the card stands alone, and is no choice. */
  onPress?: () => void;
}

export function OfferItem({ item, isSelected, displayPeriodicity, onPress }: OfferItemProps) {
  const { getDico } = useDictionary();
  const { bounce, dip } = useMotion(isSelected);
  const period = displayPeriodicity || item.periodicity || '';
  const perPeriod = parseMoney(formatPricePer(period, item));
  const total = parseMoney(item.localizedPrice);
  const Frame = onPress ? Pressable : View;
  return (
    <Animated.View style={[styles.place, !isSelected && styles.lower, bounce]}>
      <Frame
        {...(onPress && { onPress, role: 'radio', 'aria-checked': isSelected })}
        style={[styles.card, isSelected && styles.selectedCard]}
        testID={`offer-${item.id}`}
      >
        <View style={[styles.inner, isSelected && styles.selectedInner]}>
          <PrimaryText fontFamily={STYLES.FONT_RECIFEDISPLAY_B} lineHeight={40} size={36}>
            {item.periodNumber || item.amount}
          </PrimaryText>
          <PrimaryText size={14}>
            {inSentence(getDico(getPeriodWord(item.periodNumber, item.periodicity)))}
          </PrimaryText>
          {perPeriod && (
            <Animated.View style={dip}>
              <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} style={styles.perPeriod}>
                {perPeriod.integer}
                <PrimaryText size={isSelected ? 11 : 12}>
                  {`${perPeriod.decimals || '.00'} ${perPeriod.unit}/`}
                  {inSentence(getDico(`${period}_short`))}
                </PrimaryText>
              </PrimaryText>
            </Animated.View>
          )}
          <View style={styles.remark}>
            <Remark {...item} />
          </View>
          <LinearGradient colors={RULE} end={{ x: 1, y: 0 }} style={styles.rule} />
        </View>
        {total && (
          <Animated.View style={dip}>
            <PrimaryText style={[styles.total, isSelected && styles.selectedTotal]}>
              {`${total.integer}${total.decimals} ${total.unit}`}
            </PrimaryText>
          </Animated.View>
        )}
        <Badge {...item} />
      </Frame>
    </Animated.View>
  );
}

function Remark({ discountPercent, shortDesc }: PricedOffer) {
  if (!discountPercent)
    return (
      <PrimaryText color={STYLES.NEUTRAL_BLUE_500} numberOfLines={4} size={12} textAlign="center">
        {shortDesc}
      </PrimaryText>
    );
  const percentage = findPercentage(discountPercent);
  return (
    <PrimaryText numberOfLines={2} style={styles.discount}>
      {percentage && `${discountPercent.split(percentage)[0]}\n${percentage}`}
    </PrimaryText>
  );
}

function Badge({ popular, semiPopular, headHighlight }: PricedOffer) {
  const { getDico } = useDictionary();
  const isPopular = isOn(popular);
  if (!isPopular && !semiPopular) return null;
  const backgroundColor = semiPopular ? STYLES.GREEN_100 : STYLES.SAPPHIRE_400;
  return (
    <View style={styles.badgePlace}>
      <PrimaryText style={[styles.badge, { backgroundColor }]}>
        {isPopular
          ? headHighlight || `${getDico('popular_choice')}⭐`
          : getDico('most_advantageous')}
      </PrimaryText>
    </View>
  );
}

/** Where there are two plans, a chosen card bounces, and the amounts pale with another plan. */
function useMotion(isSelected: boolean) {
  const plan = useSelector(({ offers }: ApplicationState) =>
    offers.eliteOffers.length ? String(offers.isEliteForMan) : undefined,
  );
  const scale = useSharedValue(1);
  useOnChange(isSelected, () => {
    if (!isSelected || !plan) return;
    const back = withTiming(1, { duration: 250, easing: Easing.bezier(0.61, 0.63, 0.74, 0.73) });
    scale.set(withSequence(withTiming(0.9, { duration: 0 }), withDelay(100, back)));
  });
  const bounce = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return { bounce, dip: useDip(plan, { down: 300, up: 1000 }) };
}

const CLEAR_GOLD = hex2rgba(LIGHT_COLORS.GOLD_400, 0);
const RULE = [CLEAR_GOLD, LIGHT_COLORS.GOLD_400, CLEAR_GOLD] as const;

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexBasis: 0 },
  lower: { marginTop: SPACING.SPACE_16 },
  card: {
    flexGrow: 1,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.NEUTRAL_GREEN_050,
    backgroundColor: STYLES.SAPPHIRE_050,
  },
  selectedCard: { borderColor: STYLES.GOLD_500, backgroundColor: STYLES.GOLD_300 },
  inner: {
    flexGrow: 1,
    alignItems: 'center',
    minHeight: 164,
    paddingTop: SPACING.SPACE_24,
    paddingHorizontal: SPACING.SPACE_4,
    borderRadius: 15,
  },
  selectedInner: { paddingTop: 40, backgroundColor: STYLES.GOLD_050 },
  perPeriod: { marginTop: SPACING.SPACE_8, fontSize: 18, textAlign: 'center' },
  remark: { flexGrow: 1, justifyContent: 'center', minHeight: 52 },
  discount: {
    fontSize: isNarrowScreen ? 12 : 14,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_B,
    color: STYLES.GOLD_500,
  },
  rule: { width: widthPercentageToDP(20), height: 3 },
  total: {
    paddingVertical: SPACING.SPACE_12,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: STYLES.NEUTRAL_GREEN_800,
  },
  selectedTotal: { color: STYLES.NEUTRAL_BLUE_900 },
  // A second line grows upwards, away from the number.
  badgePlace: {
    position: 'absolute',
    top: -29,
    height: 40,
    justifyContent: 'flex-end',
    left: -2,
    right: -2,
    alignItems: 'center',
  },
  badge: {
    overflow: 'hidden',
    paddingVertical: SPACING.SPACE_4,
    paddingHorizontal: 6,
    borderRadius: 11,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
});
