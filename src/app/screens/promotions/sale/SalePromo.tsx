/*
 * Runs the sale screen: it takes the promotion's id from the profile, looks the offer up and shows
 * its prices beside a countdown. Whether the promotion is over is read from the store and outranks
 * the state of the lookup, so an offer already loaded disappears once the time is up. Paying goes
 * through `useTakePromotion`, which gets the offer along with whether the discount was used
 * before. Opening, taking and declining are each logged.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import {
  isCurrencyCode,
  isPromotionOver,
  localizePrice,
  parseMoney,
  selectMe,
  type ApplicationState,
  type PricedOffer,
} from '@dmrdev/valtry';

import { CountDownTime } from '@/app/components/CountDownTime';
import { Failure } from '@/app/components/failure/Failure';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { PrimaryText } from '@/app/components/text';
import { getAppname } from '@/app/constants/brand';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import type { ScreenProps } from '@/app/navigation/routes';
import { linkCgu, linkPrivacy } from '@/app/screens/offers/legal/addresses';
import { Spinner } from '@/app/screens/payment/Page';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { SPACING, STYLES } from '@/app/theme';

import { Gift } from '../Gift';
import { PromoPage, PromoTitle } from '../PromoPage';
import { usePromotedOffer } from '../use-promoted-offer';
import { Decision } from './Decision';
import { useTakePromotion } from './use-take-promotion';

const BOLD = { fontFamily: STYLES.FONT_WORKSANS_SB };

/**
 * `void` makes this return undefined, so the effect below can return its result without handing
 * React a promise as a cleanup.
 */
const log = (event: string) => void LogService.sendLogAnalyticEvent(event);

/** Looked at again when the countdown ends, as that loads the profile. */
const selectIsOver = (state: ApplicationState) => isPromotionOver(selectMe(state));

/** The first month at half price, for as long as the countdown runs. */
export function SalePromo({ navigation }: ScreenProps<'SalePromo'>) {
  const { getDico } = useDictionary();
  const id = useSelector((state: ApplicationState) => selectMe(state).hasAndroidPromo);
  const isOver = useSelector(selectIsOver);
  // Without an id the query is disabled, which counts neither as loading nor as failed; `Prices`
  // then gets no offer and `canPay` stays false.
  const { data, isLoading, isError, refetch } = usePromotedOffer(id);
  // Logged when the payment really begins, not at the press: a cancelled confirmation leaves no
  // event.
  const take = useTakePromotion(() => log(ANALYTIC_EVENTS.CLICK_PROFITE_PROMO));
  const onGoBack = () => navigation.goBack();
  useEffect(() => log(ANALYTIC_EVENTS.PROMO_1_ANDROID), []);

  // The order of the cases matters. The end of the promotion comes first, then loading, and a
  // failure counts only when there is no data to show instead. The countdown box goes away with
  // the promotion, while the decision block stays in every case so that the visitor can still
  // decline; its pay button needs both data and a running promotion.
  return (
    <PromoPage onClose={onGoBack} testID="screen-sale-promo">
      <Gift size={124} />
      {isOver ? (
        <NoOffer reason="promo_not_available" />
      ) : isLoading ? (
        <Spinner />
      ) : isError && !data ? (
        <Failure onRetry={() => void refetch()} />
      ) : (
        <Prices offer={data?.offer} />
      )}
      {!isOver && (
        <View style={styles.box}>
          <TextRenderer
            boldTextProps={{ ...BOLD, size: 14 }}
            regularTextProps={{ size: 14 }}
            style={styles.centred}
          >
            {getDico('take_this_offer_and_access_all_the_features', {
              app_name: `<b>${getAppname()}</b>`,
            })}
          </TextRenderer>
          <CountDownTime />
        </View>
      )}
      <Decision
        canPay={Boolean(data) && !isOver}
        style={styles.decision}
        onClickPay={() => data && take(data.offer, data.isUsed)}
        onDecline={() => {
          log(ANALYTIC_EVENTS.CLICK_NOTNOW_PROMO);
          onGoBack();
        }}
        openPrivacy={() => openLinkInappbrowser(linkPrivacy)}
        openTerms={() => openLinkInappbrowser(linkCgu)}
      />
    </PromoPage>
  );
}

/**
 * Moves the unit behind the number, so that both prices read alike. Integer "4", decimals ".99"
 * and unit "€" become "4.99€"; a unit that is a currency code is set apart by a no-break space,
 * which keeps the two on one line. A price that starts with a digit, or that can't be parsed, is
 * returned unchanged, and a missing one becomes an empty string.
 */
function amountFirst(price = '') {
  const money = parseMoney(price);
  if (!money || /^\d/.test(price)) return price;
  const { integer, decimals, unit } = money;
  return integer + decimals + (isCurrencyCode(unit) ? `\u00a0${unit}` : unit);
}

function Prices({ offer }: { offer?: PricedOffer }) {
  const { getDico } = useDictionary();
  const price1 = amountFirst(offer?.localizedPrice);
  const price2 = amountFirst(localizePrice(offer?.regularTotal));
  // The comparison is between the written texts, which works because both went through
  // `amountFirst`. Equal prices mean that no discount applies. If `price1` alone is empty, the 50%
  // stays and just the sentence below it is left out.
  if (!price2 || price1 === price2) return <NoOffer reason="already_benefited_offer_confirm" />;
  return (
    <>
      <View style={styles.discount}>
        <PromoTitle size={56}>50%</PromoTitle>
        <PrimaryText color={STYLES.GREEN_500} fontFamily={STYLES.FONT_RECIFEDISPLAY_B} size={24}>
          {getDico('reduce').replace(' ', '\n')}
        </PrimaryText>
      </View>
      {price1 && (
        <TextRenderer boldTextProps={BOLD} style={styles.centred}>
          {getDico('sale_per_half', { price1, price2 })}
        </TextRenderer>
      )}
    </>
  );
}

/**
 * `reason` is a dictionary key, not a text to show as it is.
 */
function NoOffer({ reason }: { reason: string }) {
  const { getDico } = useDictionary();
  return (
    <PrimaryText {...BOLD} color={STYLES.CRIMSON_500} textAlign="center">
      {getDico(reason)}
    </PrimaryText>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  // On a small phone the buttons have to stay in sight.
  decision: { marginTop: isNarrowScreen ? SPACING.SPACE_8 : 30 },
  discount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  box: {
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    marginTop: isNarrowScreen ? SPACING.SPACE_8 : SPACING.SPACE_32,
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.GREEN_500,
  },
});
