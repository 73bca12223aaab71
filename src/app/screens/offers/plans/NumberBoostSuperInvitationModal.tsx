import { StyleSheet, View } from 'react-native';

import type { BenefitValue } from '@dmrdev/valtry';

import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { PrimaryText } from '@/app/components/text';
import { inSentence } from '@/app/helpers/labels';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCircleEditMyNameProfile } from '@/app/icons/navigation';
import { IconRocket, IconStarSuperInvitation } from '@/app/icons/premium';
import { PLAN_NAMES } from '@/app/screens/payment/plan-names';
import { SPACING, STYLES } from '@/app/theme';

const BOOSTS = {
  Icon: IconRocket,
  title: 'description_23_choose_plan_subcriptions',
  line: 'description_24_choose_plan_subcriptions',
};
const SUPER_INVITATIONS = {
  Icon: IconStarSuperInvitation,
  title: 'title_3_super_invitation',
  line: 'description_21_choose_plan_subcriptions',
};
const PLAN_COLOURS = { plus: STYLES.GRENADE_500, elite: STYLES.GOLD_500 };
const BOLD = { fontFamily: STYLES.FONT_WORKSANS_SB };

interface CountModalProps {
  visible: boolean;
  onDismiss: () => void;
  numberEliteAndPlus: Record<'plus' | 'elite', BenefitValue>;
  /** "boost"; any other means super invitations. */
  type?: string;
  /** "week"; any other means a month. */
  typeTime?: string;
}

/** Tells how many boosts, or super invitations, each plan adds. */
export function NumberBoostSuperInvitationModal(props: CountModalProps) {
  const { getDico } = useDictionary();
  const isBoost = props.type === 'boost';
  const isWeekly = props.typeTime === 'week';
  const { Icon, title, line } = isBoost ? BOOSTS : SUPER_INVITATIONS;
  const counted = isBoost
    ? capitalize(getDico('description_27_choose_plan_subcriptions'))
    : inSentence(getDico(title));

  const lines = (['plus', 'elite'] as const).map((plan) => (
    <TextRenderer
      key={plan}
      boldTextProps={BOLD}
      regularTextProps={{ ...BOLD, color: isWeekly ? undefined : PLAN_COLOURS[plan] }}
      style={[styles.line, !isWeekly && styles.centred]}
    >
      {getDico(line, {
        pack_name: getDico(PLAN_NAMES[plan]),
        number: props.numberEliteAndPlus[plan],
      })}
    </TextRenderer>
  ));

  return (
    <CenterInfoModal
      btnStyle={styles.inset}
      btnText="got_it"
      contentContainerStyle={isWeekly && styles.inset}
      icon={<Icon isGreenStar />}
      onDismiss={props.onDismiss}
      propCloseIcon={{ size: 24 }}
      title={getDico(title)}
      visible={props.visible}
    >
      <PrimaryText style={styles.period} textAlign="center">
        {isWeekly
          ? getDico('description_26_choose_plan_subcriptions', { type: counted })
          : getDico('description_25_choose_plan_subcriptions')}
      </PrimaryText>
      {isWeekly ? (
        <View style={styles.weekly}>
          <IconCircleEditMyNameProfile height={24} width={24} />
          <View style={styles.column}>
            <PrimaryText>{getDico('description_28_choose_plan_subcriptions')}</PrimaryText>
            {lines}
          </View>
        </View>
      ) : (
        lines
      )}
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({
  /** 32 from the card's edge. */
  inset: { marginHorizontal: SPACING.SPACE_8 },
  period: { marginBottom: SPACING.SPACE_12 },
  line: { marginTop: SPACING.SPACE_4 },
  centred: { textAlign: 'center' },
  weekly: { flexDirection: 'row', gap: SPACING.SPACE_8 },
  column: { flexShrink: 1 },
});
