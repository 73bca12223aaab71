import { StyleSheet, View } from 'react-native';

import { writeAmount } from '@dmrdev/valtry';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { CardPaymentParams } from '@/app/navigation/params';
import { SPACING, STYLES } from '@/app/theme';

import { Benefits } from '../Benefits';
import { findPercentage } from '../discount';
import { getPeriodWord } from '../period-word';

const PER: Partial<Record<string, string>> = { week: 'per_week', month: 'per_month' };

/** What is being paid for. */
export function Summary(props: CardPaymentParams) {
  const { paymentInfo, promoInfo, isPromoEmptyInfor, offerDiscountPercent } = props;
  const { periodNumber, periodicity = '', localizedPrice } = paymentInfo;
  const { getDico } = useDictionary();
  if (promoInfo)
    return (
      <Block line={promoInfo.subtitle} title={promoInfo.title}>
        <Benefits lines={promoInfo.benefits} />
      </Block>
    );
  if (isPromoEmptyInfor || !periodNumber || !periodicity) return null;
  const price = writeAmount(localizedPrice);
  const percentage = findPercentage(offerDiscountPercent);
  // The price is that of the whole pass.
  const per = periodNumber === 1 ? getDico(PER[periodicity]) : '';
  return (
    <Block
      line={
        percentage
          ? getDico('description_payment_1_screen', { percentage, price })
          : `${getDico('description_payment_3_screen', { price })} ${per}`.trim()
      }
      title={`${periodNumber} ${getDico(getPeriodWord(periodNumber, periodicity))}`}
    />
  );
}

const Block = (props: { title?: string; line?: string; children?: React.ReactNode }) => (
  <View style={styles.block} testID="payment-summary">
    <PrimaryText fontFamily={STYLES.FONT_WORKSANS_B} size={22} textAlign="center">
      {props.title}
    </PrimaryText>
    {props.line ? (
      <PrimaryText size={14} textAlign="center">
        {props.line}
      </PrimaryText>
    ) : null}
    {props.children}
  </View>
);

const styles = StyleSheet.create({
  block: {
    gap: SPACING.SPACE_4,
    padding: SPACING.SPACE_16,
    borderRadius: 16,
    backgroundColor: STYLES.SAPPHIRE_100,
  },
});
