import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsMan, writeAmount, type ApplicationState } from '@dmrdev/valtry';

import { BtnDefault } from '@/app/components/button-shells';
import { Error as ErrorMsg } from '@/app/components/Error';
import { KeyboardAware } from '@/app/components/frames/KeyboardAware';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { BtnText, PrimaryText } from '@/app/components/text';
import { isSelvane } from '@/app/constants/brand';
import { useBackKey } from '@/app/hooks/use-back-key';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING } from '@/app/theme';
import { canHaveServices } from '@/platform/service-link/address';

import { Page, Spinner } from '../Page';
import { PLAN_NAMES } from '../plan-names';
import { CardEntry } from './CardEntry';
import { openCheckPayment } from './cheque';
import { isPass } from './order';
import { Summary } from './Summary';
import { useCardService } from './use-card-service';
import { useCheckout } from './use-checkout';

/** The card service knows the United Kingdom by its ISO code. */
const selectCountry = ({ monprofil }: ApplicationState) =>
  (monprofil.monprofil.countryCode || 'FR').toUpperCase().replace('UK', 'GB');

/** A woman has no plan to choose. */
const selectPlanName = (state: ApplicationState) =>
  state.offers.eliteOffers.length && selectIsMan(state)
    ? PLAN_NAMES[state.offers.isEliteForMan ? 'elite' : 'plus']
    : '';

/** A pass or a product is paid by card, where one can be taken. */
export const CardPayment = canHaveServices ? PaymentPage : PhoneAppPage;

function PhoneAppPage() {
  const { getDico } = useDictionary();
  return (
    <Page testID="screen-card-payment">
      <DefaultHeader right={null} title={getDico('offer')} />
      <PrimaryText size={20} style={styles.content} textAlign="center">
        {getDico('download_our_application')}
      </PrimaryText>
    </Page>
  );
}

function PaymentPage({ route: { params }, navigation }: ScreenProps<'CardPayment'>) {
  const { paymentInfo, promoInfo, isPromoEmptyInfor } = params;
  const { getDico } = useDictionary();
  const country = useSelector(selectCountry);
  const planName = useSelector(selectPlanName);
  const service = useCardService();
  const checkout = useCheckout(paymentInfo, country);
  const isPromotion = Boolean(promoInfo || isPromoEmptyInfor);
  const isLoading = service === 'starting' || checkout.isWaitingForIntent;
  // While the card is at work, the offers below would invite to pay again.
  const isHeld = checkout.isBusy && !isLoading;
  useBackKey(() => !isHeld && navigation.goBack());

  const title = promoInfo ? 'offer' : 'description_15_choose_plan_subcriptions';
  const label = isPromoEmptyInfor
    ? `${getDico('validate_pay')} ${writeAmount(paymentInfo.localizedPrice)}`
    : promoInfo
      ? 'i_validate'
      : 'description_payment_3_module';

  return (
    <Page testID="screen-card-payment">
      <DefaultHeader
        disabled={isHeld}
        right={null}
        title={`${getDico(title)} ${isPromotion ? '' : getDico(planName)}`.trim()}
      />
      {service === 'failed' ? (
        <ErrorMsg text="Can not config Stripe payment" />
      ) : isLoading ? (
        <Spinner />
      ) : (
        <KeyboardAware isKeyboardAware>
          <View style={styles.content}>
            <Summary {...params} />
            <CardEntry {...checkout} country={country} label={label} />
            {isPass(paymentInfo) && !isPromotion && !isSelvane && (
              <BtnDefault disabled={isHeld} onPress={openCheckPayment} testID="btn-cheque">
                <BtnText size={16}>{getDico('description_payment_2_screen')}</BtnText>
              </BtnDefault>
            )}
          </View>
        </KeyboardAware>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.SPACE_16, padding: SPACING.SPACE_24 },
});
