import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { SPACING, STYLES } from '@/app/theme';

import { Card } from '../Card';
import { toClock, useSecondsLeft } from '../use-seconds-left';

interface CountDownProps {
  /** In seconds since 1970; 0 when the server names no time. */
  resetTime?: number;
  refresh?: () => void;
}

/** How long until the next matches come, which are asked for at once. */
export function PerfectMatchCountDown({ resetTime = 0, refresh }: CountDownProps) {
  const { getDico } = useDictionary();
  const seconds = useSecondsLeft(resetTime * 1000);
  useOnChange(seconds, () => {
    if (!seconds) refresh?.();
  });
  if (!seconds) return null;
  return (
    <Card testID="perfect-match-countdown" title={getDico('super_matches_of_the_day')}>
      <View style={styles.row}>
        <PrimaryText lineHeight={22} style={styles.text}>
          {getDico('your_next_selection_arrives_in')}
        </PrimaryText>
        <PrimaryText accessibilityRole="timer" style={styles.pill}>
          {toClock(Math.floor(seconds / 60))}
        </PrimaryText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_16, minHeight: 48 },
  text: { flex: 1, color: STYLES.NEUTRAL_BLUE_700 },
  pill: {
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_24,
    overflow: 'hidden',
    fontVariant: ['tabular-nums'],
    fontFamily: STYLES.FONT_WORKSANS_SB,
    backgroundColor: STYLES.SAPPHIRE_200,
  },
});
