/*
 * Draws the two answers to an offer, a button that pays and a plain one that declines, above a
 * line of small print with two links. It keeps no state: the screen that renders it decides
 * whether paying is possible and what each press does. The small print is one translated sentence
 * cut into pieces, and a piece's position decides whether it becomes a link.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PlainButton } from '@/app/components/modals/layouts/PlainButton';
import { PrimaryText } from '@/app/components/text';
import { splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LegalLink } from '@/app/screens/offers/legal/LegalLinks';
import { SPACING, STYLES } from '@/app/theme';

interface DecisionProps {
  /** From the buttons to the small print. */
  apart?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * False disables the pay button alone; declining and the two links keep working.
   */
  canPay: boolean;
  onClickPay: () => void;
  onDecline: () => void;
  openTerms: () => void;
  openPrivacy: () => void;
}

/** Yes or no, and what a yes agrees to. */
export function Decision({ apart = SPACING.SPACE_16, style, ...props }: DecisionProps) {
  const { canPay, onClickPay, onDecline, openTerms, openPrivacy } = props;
  const { getDico } = useDictionary();
  const pieces = splitTitleBold(
    getDico('description_legacy_1_payment', {
      des_1: getDico('legal_text_2_for_the_production'),
      des_2: getDico('privacy_policy'),
    }),
  );
  // Paired with the pieces by index: 1 opens the terms, 3 the privacy policy, and any other piece
  // stays plain text. A translation therefore has to name the terms first.
  const links = [undefined, openTerms, undefined, openPrivacy];
  return (
    <View style={[styles.block, style]}>
      <CardButton
        disabled={!canPay}
        onPress={onClickPay}
        style={styles.button}
        testID="btn-take-offer"
        text="enjoy_it"
      />
      <PlainButton onPress={onDecline} testID="btn-not-now" text="not_now" />
      <PrimaryText
        color={STYLES.NEUTRAL_BLUE_700}
        lineHeight={18}
        size={12}
        style={{ marginTop: apart }}
        textAlign="center"
      >
        {pieces.map((piece, index) =>
          links[index] ? (
            <LegalLink key={index} fontFamily={STYLES.FONT_WORKSANS_SB} onPress={links[index]}>
              {piece}
            </LegalLink>
          ) : (
            piece
          ),
        )}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: SPACING.SPACE_16 },
  button: { minHeight: 50 },
});
