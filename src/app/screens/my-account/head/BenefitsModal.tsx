/*
 * Shows a dialog that lists what a subscription tier brings, with the date of the next renewal if
 * there is one. The tier gives the label in the title and, together with the profile, the rows
 * from listBenefits, which gets getDico passed in and returns texts ready to show. The row for
 * advanced search also carries an info button that opens a second dialog, whose state is kept
 * apart from that of the first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Utilisateur } from '@dmrdev/valtry';
import { AdvancedSearchInfo } from '@/app/components/modals/dialogs/explanations';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import type { Tier } from '@/app/components/portraits/tier';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { PrimaryText } from '@/app/components/text';
import { formatDate } from '@/app/helpers/dates';
import { withColon } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCheckCircle, IconInfo } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { listBenefits, TIERS } from './benefits';

interface BenefitsModalProps {
  tier: Tier;
  profile: Utilisateur;
  /**
   * This and onDismiss are held by the parent and go on to CenterInfoModal untouched, through the
   * rest props.
   */
  visible: boolean;
  onDismiss: () => void;
}

export function BenefitsModal({ tier, profile, ...modal }: BenefitsModalProps) {
  const { getDico } = useDictionary();
  // Two lookups: the tier's label is translated first and then put into the sentence as its type.
  const title = getDico('what_benefits_subscription', { type: getDico(TIERS[tier].label) });
  // An empty result leaves out the whole renewal line, so no sentence appears with a gap where the
  // date belongs.
  const date = formatDate(profile.nextRebillDate, 'DD-MM-YYYY');
  return (
    <CenterInfoModal {...modal} btnText="got_it" contentContainerStyle={styles.body}>
      <PrimaryText accessibilityRole="header" fontFamily={STYLES.FONT_WORKSANS_M}>
        {withColon(title)}
      </PrimaryText>
      {date ? <PrimaryText {...SMALL_PRINT}>{getDico('renew_on', { date })}</PrimaryText> : null}
      <View role="list" style={styles.list}>
        {listBenefits(tier, profile, getDico).map(({ key, title, subtitle }) => (
          <View key={key} role="listitem" style={styles.row}>
            <IconCheckCircle color={STYLES.SUCCESS_500} height={24} width={24} />
            <View style={styles.texts}>
              <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M}>{title}</PrimaryText>
              <TextRenderer boldTextProps={COUNT} regularTextProps={SMALL_PRINT}>
                {subtitle}
              </TextRenderer>
            </View>
            {key === 'advance_search' && <AdvancedSearchHelp />}
          </View>
        ))}
      </View>
    </CenterInfoModal>
  );
}

/**
 * Keeps its own open state, so opening or closing the explanation doesn't draw the whole list of
 * benefits again.
 */
function AdvancedSearchHelp() {
  const { getDico } = useDictionary();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable
        accessibilityLabel={getDico('advanced_search')}
        hitSlop={16}
        onPress={() => setIsOpen(true)}
        testID="advanced-search-info"
      >
        <IconInfo />
      </Touchable>
      <AdvancedSearchInfo onDismiss={() => setIsOpen(false)} visible={isOpen} />
    </>
  );
}

/**
 * as const keeps 'italic' a literal, which a fontStyle prop needs; a plain string would not fit
 * its type. The renewal line and the subtitles share this look.
 */
const SMALL_PRINT = { size: 11, fontStyle: 'italic' } as const;
/**
 * For the parts of a subtitle that TextRenderer shows in bold; the rest of it is small print.
 */
const COUNT = { size: 10, color: STYLES.GREEN_500, fontFamily: STYLES.FONT_WORKSANS_B };

const styles = StyleSheet.create({
  body: { alignItems: 'stretch', gap: SPACING.SPACE_4 },
  list: { gap: SPACING.SPACE_12, marginTop: 26 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_12 },
  texts: { flexShrink: 1 },
});
