import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { hideLimitVisitProfile, LOWEST_SCORE } from '@dmrdev/valtry';
import { IconInBox } from '@/app/components/containers';
import { InfoModalStyle } from '@/app/components/modals/layouts/InfoModalStyle';
import { BaseText, PrimaryText } from '@/app/components/text';
import { splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconUser } from '@/app/icons/navigation';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { NavigationService } from '@/app/navigation/navigation-service';
import { SPACING, STYLES } from '@/app/theme';

/** A member with little in their own profile has seen enough others for today. */
export function LimitVisitProfile({ onDismiss }: ModalComponentProps<'limitVisitProfile'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const goal = getDico('you_must_complete_more_than_percent_for_web', { percentage: LOWEST_SCORE });

  function completeProfile() {
    dispatch(hideLimitVisitProfile());
    NavigationService.navigate('EditMyProfile');
    onDismiss();
  }

  return (
    <InfoModalStyle
      btnText="go_to_my_profile"
      headIcon={
        <IconInBox>
          <IconUser size={28} />
        </IconInBox>
      }
      onDismiss={onDismiss}
      onPress={completeProfile}
      showAction
      title={getDico('complete_your_profile')}
    >
      <View style={styles.frame}>
        <PrimaryText size={14} textAlign="center">
          {getDico('you_reach_limit_visit_profile_today')}
        </PrimaryText>
        <PrimaryText lineHeight={24} textAlign="center">
          {splitTitleBold(goal).map((words, i) => (
            <BaseText
              key={i}
              style={i % 2 === 1 && [styles.bold, words.includes(`${LOWEST_SCORE}`) && styles.goal]}
            >
              {words}
            </BaseText>
          ))}
        </PrimaryText>
        <PrimaryText size={14} textAlign="center">
          {getDico('it_not_spend_more_2_min')}
        </PrimaryText>
      </View>
    </InfoModalStyle>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'stretch',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
  bold: { fontFamily: STYLES.FONT_WORKSANS_SB },
  goal: { color: STYLES.GREEN_400 },
});
