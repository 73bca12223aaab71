/*
 * Presents an offer whose first month is cheaper: a gift, the title, the two prices in one
 * sentence, the benefits and the yes-or-no block. While the promotion is being fetched, a spinner
 * takes the place of all this inside the same page. The prices come from the item and the wording
 * from the dictionary; presses go back to the caller or open the legal pages.
 */
import { StyleSheet } from 'react-native';

import { writeAmount, type PricedOffer } from '@dmrdev/valtry';

import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { openPrivacy, openTerms } from '@/app/screens/offers/legal/LegalLinks';
import { Benefits } from '@/app/screens/payment/Benefits';
import { Spinner } from '@/app/screens/payment/Page';
import { SPACING, STYLES } from '@/app/theme';

import { Gift } from '../Gift';
import { PromoPage, PromoTitle } from '../PromoPage';
import { Decision } from './Decision';

interface OneMonthProps {
  /**
   * Required, unlike in the card view: the caller comes here only with a priced offer.
   */
  item: PricedOffer;
  /** Dictionary keys. */
  benefits?: string[];
  fetching: boolean;
  /**
   * Serves both the page's close control and the decline button, so both ways out do the same.
   */
  onClose: () => void;
  onClickPay: () => void;
}

/**
 * `price1` is what is paid now and `price2` the regular total it replaces; the translated sentence
 * relies on these two names. A missing `benefits` list is passed on as undefined.
 */
export function PromoSubscriptionOneMonth(props: OneMonthProps) {
  const { item, benefits, onClose, onClickPay } = props;
  const { getDico } = useDictionary();
  return (
    <PromoPage margin={SPACING.SPACE_16} onClose={onClose} testID="screen-promo-month">
      {props.fetching ? (
        <Spinner />
      ) : (
        <>
          <Gift size={158} />
          <PromoTitle size={32}>{item.title}</PromoTitle>
          <TextRenderer
            boldTextProps={{ fontFamily: STYLES.FONT_WORKSANS_SB }}
            textProps={{ textAlign: 'center' }}
          >
            {getDico('first_month_insted_of', {
              price1: writeAmount(item.amount),
              price2: writeAmount(item.regularTotal),
            })}
          </TextRenderer>
          <Benefits lines={benefits?.map((key) => getDico(key))} style={styles.benefits} />
          <Decision
            apart={SPACING.SPACE_32}
            canPay={item.price !== undefined}
            onDecline={onClose}
            {...{ onClickPay, openTerms, openPrivacy }}
          />
        </>
      )}
    </PromoPage>
  );
}

// With the column's own gap, 48 from the title and 32 from the buttons.
const styles = StyleSheet.create({ benefits: { marginTop: SPACING.SPACE_32, marginBottom: 0 } });
