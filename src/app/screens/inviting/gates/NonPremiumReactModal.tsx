import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PlainButton } from '@/app/components/modals/layouts/PlainButton';
import { Heading, PrimaryText } from '@/app/components/text';
import { LOVE_DELAY } from '@/app/constants/tables';
import { useCountInterval } from '@/app/hooks/timing';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { SPACING, STYLES } from '@/app/theme';

/** Without a pass a like waits some seconds. The profile counts, too, and knows what follows. */
export function NonPremiumReactModal(props: ModalComponentProps<'nonPremiumReactModal'>) {
  const { params, onDismiss } = props;
  const { getDico } = useDictionary();
  const { remainingTime } = useCountInterval(params.remainingTime, params.profile.uuid);

  useEffect(() => {
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.SEEN_10SECOND_REACT);
  }, []);

  function goPremium() {
    onDismiss();
    params.onNavigatePayScreen?.();
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_10SECOND_REACT);
  }

  const number = Math.max(0, remainingTime);
  return (
    <View style={styles.sheet}>
      <View style={styles.words}>
        <Heading accessibilityRole="header" textAlign="center">
          {getDico('we_slowing_down_a_little_to_match_better')} 💫
        </Heading>
        <PrimaryText testID="cooldown-text" textAlign="center">
          {getDico('the_like_unlocks_in_seconds', { number: LOVE_DELAY })}.
        </PrimaryText>
        <PrimaryText lineHeight={22} style={styles.count} textAlign="center">
          {getDico('take_these_seconds_to_see_what_makes_this_profile_unique', { number })}.
        </PrimaryText>
      </View>
      <PrimaryText style={styles.question}>{getDico('description_dialog_3_search')}</PrimaryText>
      <CardButton onPress={goPremium} testID="btn-go-premium" text="description_dialog_4_search" />
      <PlainButton
        onPress={() => onDismiss()}
        testID="btn-next-profile"
        text="description_dialog_5_search"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: SPACING.SPACE_32, paddingHorizontal: SPACING.SPACE_24 },
  words: { gap: SPACING.SPACE_12 },
  count: { fontVariant: ['tabular-nums'] },
  question: {
    marginTop: SPACING.SPACE_32,
    marginBottom: SPACING.SPACE_16,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
});
