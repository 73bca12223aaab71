/*
 * Draws the boost card in one of three states, all decided by what useBoost returns. A running
 * boost wins and shows its countdown, next to the boosts that remain, if there are any. Otherwise
 * a member with boosts left gets a button that starts one, and a member with none gets the offer
 * to buy.
 */
import { StyleSheet } from 'react-native';

import { showBuyBoostModal } from '@dmrdev/valtry';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconRocket } from '@/app/icons/premium';
import { BoostTimer } from '@/app/screens/discovery/boost/BoostTimer';
import { CountLeft } from '@/app/screens/discovery/boost/ExtraCard';
import { useBoost } from '@/app/screens/discovery/boost/use-boost';
import { STYLES } from '@/app/theme';

import { Offer, ProductCard } from './cards';
import { formatBoostTime } from './extras';

/** Offers boosts, starts one, or counts the running one down. */
export function ProfileBoost() {
  const { getDico } = useDictionary();
  // As secondsLeft is tested first, the start button is gone while a boost runs, even with left at
  // 3. Once it is 0, the card falls back to the button or the offer.
  const { left, secondsLeft, isStarting, start } = useBoost();
  // Shared by both places that show the count; as const keeps the unit a literal type instead of a
  // string.
  const count = { count: left, size: 20, unit: 'unit_boost' } as const;
  return (
    <ProductCard icon={<IconRocket isGreenStar />} name="profile-boost">
      {secondsLeft ? (
        <>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={18} textAlign="center">
            {getDico('your_profile_is_boosted')}
          </PrimaryText>
          <BoostTimer time={formatBoostTime(secondsLeft, getDico('minute_short'))} />
          {left > 0 && <CountLeft {...count} isAside />}
        </>
      ) : left > 0 ? (
        <>
          <CountLeft {...count} />
          <CardButton
            isLoading={isStarting}
            onPress={start}
            style={styles.button}
            testID="btn-use-boost"
            text="title_2_multi_boost"
          />
        </>
      ) : (
        <Offer
          buy={showBuyBoostModal}
          text="description_edit_69_my_profile"
          title="description_edit_68_my_profile"
        />
      )}
    </ProductCard>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 5 } });
