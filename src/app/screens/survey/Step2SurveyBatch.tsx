import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { CenterModal } from '@/app/components/modals/shells/CenterModal';
import { Avatar } from '@/app/components/portraits/Avatar';
import { PrimaryText } from '@/app/components/text';
import { getAppname } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconDoubleStarsLeft, IconDoubleStarsRight } from '@/app/icons/premium';
import { SPACING, STYLES } from '@/app/theme';

interface Step2SurveyBatchProps {
  visible: boolean;
  onDismiss: () => void;
  isYesAnswer: boolean;
  isNightGame: boolean;
  /** The server's own thanks. */
  message?: string;
}

const YES = ['description_1_yes_answer_batch_survey', 'description_2_yes_answer_batch_survey'];
const GAME = ['description_3_yes_answer_batch_survey', 'description_4_yes_answer_batch_survey'];

export function Step2SurveyBatch(props: Step2SurveyBatchProps) {
  const { visible, onDismiss, isYesAnswer, isNightGame, message } = props;
  const { getDico } = useDictionary();
  const { thumbnail, entity, isHijab } = useSelector((state: ApplicationState) => state.sharedInfo);
  const yesTexts = isNightGame ? GAME : YES;
  const [main, further] = isYesAnswer ? yesTexts : [message || 'message_1_answer_batch_survey'];
  return (
    <CenterModal
      childStyle={styles.card}
      onDismiss={onDismiss}
      testID="survey-thanks"
      visible={visible}
    >
      <Back
        iconName="close"
        onPress={onDismiss}
        size={24}
        style={styles.close}
        testID="survey-close"
      />
      <View style={styles.portrait}>
        <IconDoubleStarsLeft />
        <Avatar
          borderRadius={38}
          entity={entity}
          isHijab={isHijab}
          size={76}
          thumbnail={thumbnail}
        />
        <IconDoubleStarsRight />
      </View>
      {isYesAnswer && (
        <PrimaryText
          accessibilityRole="header"
          fontFamily={STYLES.FONT_WORKSANS_SB}
          size={18}
          textAlign="center"
        >
          {getDico('title_yes_answer_batch_survey')}
        </PrimaryText>
      )}
      <View style={styles.box}>
        <PrimaryText
          accessibilityRole={isYesAnswer ? undefined : 'header'}
          fontFamily={STYLES.FONT_WORKSANS_SB}
          textAlign="center"
        >
          {getDico(main)}
        </PrimaryText>
        {further && (
          <PrimaryText size={14} textAlign="center">
            {getDico(further, { app_name: getAppname() })}
          </PrimaryText>
        )}
      </View>
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_24,
    paddingTop: SPACING.SPACE_32,
    borderRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  close: { position: 'absolute', top: SPACING.SPACE_16, right: SPACING.SPACE_16, zIndex: 1 },
  portrait: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: SPACING.SPACE_8,
  },
  box: {
    gap: SPACING.SPACE_8,
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_100,
  },
});
