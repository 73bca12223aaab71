/*
 * Shows one of two cards from what useBoost returns: the running boost with the member's portrait
 * and the time left, or the number of boosts left with a button that starts one. The running state
 * is checked first, so it wins even when boosts are left. When the countdown reaches zero,
 * useBoost fetches the profile again and the card falls back to the second form or to nothing.
 */
import { StyleSheet, View } from 'react-native';

import { BtnYellow } from '@/app/components/button-shells';
import { Avatar } from '@/app/components/portraits/Avatar';
import { BtnTextWhite, PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { atSize } from '@/app/helpers/at-size';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { toClock } from '../use-seconds-left';
import { BoostTimer } from './BoostTimer';
import { CountLeft, ExtraCard } from './ExtraCard';
import { useBoost } from './use-boost';

interface BoostCardProps {
  /** Only while a boost is running. */
  isShowActiveBoost?: boolean;
}

/** Starts a boost, which puts the member at the top of others' lists, and shows how long it runs. */
export function BoostCard({ isShowActiveBoost }: BoostCardProps) {
  const { getDico } = useDictionary();
  const { member, left, secondsLeft, isStarting, start } = useBoost();

  // The seconds are rounded up to whole minutes: 61 are passed to toClock as 2 and 60 as 1, so it
  // doesn't get 0 while the boost runs.
  if (secondsLeft)
    return (
      <ExtraCard>
        <View style={styles.row}>
          <Avatar
            borderRadius={32}
            entity={member.entity}
            size={64}
            thumbnail={atSize(member.thumbnail, 64)}
          />
          <View style={styles.running}>
            <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>
              {getDico('your_profile_is_boosted')}
            </PrimaryText>
            <BoostTimer time={toClock(Math.ceil(secondsLeft / 60))} />
          </View>
        </View>
        {left > 0 && <CountLeft count={left} isAside unit="unit_boost" />}
      </ExtraCard>
    );
  // With isShowActiveBoost the card to start a boost stays hidden even if some are left.
  if (isShowActiveBoost || !left) return null;
  // isStarting is true during any update of the profile, not just this one. The button is disabled
  // meanwhile, so a second tap can't send another update.
  return (
    <ExtraCard>
      <CountLeft count={left} unit="unit_boost" />
      <BtnYellow
        aria-busy={isStarting}
        disabled={isStarting}
        onPress={start}
        style={styles.button}
        testID="use-boost-btn"
      >
        {isStarting ? (
          <LoadingMaterialIndicator color={LIGHT_COLORS.WHITE} />
        ) : (
          <BtnTextWhite>{getDico('title_3_multi_boost')}</BtnTextWhite>
        )}
      </BtnYellow>
    </ExtraCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_12,
  },
  running: { flexShrink: 1, alignItems: 'flex-start', gap: SPACING.SPACE_8 },
  button: { backgroundColor: LIGHT_COLORS.GREEN_500 },
});
