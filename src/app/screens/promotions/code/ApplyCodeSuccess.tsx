import { useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';

import {
  displayError,
  setAppliedPromoCode,
  writeAmount,
  type ApplicationState,
} from '@dmrdev/valtry';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { getFreeTrialPeriod } from '@/app/helpers/prices';
import { useBackKey } from '@/app/hooks/use-back-key';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { ScreenProps } from '@/app/navigation/routes';
import { Benefits } from '@/app/screens/payment/Benefits';
import { renewSession } from '@/app/screens/payment/card/after-payment';
import { startCardPayment } from '@/app/screens/payment/start-card-payment';
import { STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import { Gift } from '../Gift';
import { PromoPage, PromoTitle } from '../PromoPage';
import { usePromotedOffer } from '../use-promoted-offer';
import { explainRefusal, redeemCode, TRY_AGAIN } from './check-code';
import { PolicyNote } from './PolicyNote';

/** The offer that a code has opened. The code counts for as long as this screen is there. */
export function ApplyCodeSuccess({ route, navigation }: ScreenProps<'ApplyCodeSuccess'>) {
  const { promoCode, offerId, heading, subHeading, benefits, policy, confirm } = route.params;
  const freeTrial = !route.params.requirePayment && route.params.freeTrial;
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const { width } = useScreenSize();
  const { data, isError, isFetching, refetch } = usePromotedOffer(offerId);
  const [isConfirming, setIsConfirming] = useState(false);
  const isPressed = useRef(false);
  const days = getFreeTrialPeriod(freeTrial || '');
  const price = writeAmount(data?.offer.localizedPrice);

  const close = () => navigation.pop(2);
  const goBack = () => navigation.goBack();
  useBackKey(goBack);
  // A browser's Forward brings the offer back without the field that the code was typed in.
  useEffect(() => {
    dispatch(setAppliedPromoCode(promoCode));
    return () => void dispatch(setAppliedPromoCode(''));
  }, [dispatch, promoCode]);
  useOnChange(isError, () => isError && dispatch(displayError('error_service_unavailable')));

  async function redeem() {
    if (isPressed.current) return;
    isPressed.current = true;
    setIsConfirming(true);
    const refusal = await redeemCode(promoCode, confirm).then(
      (reply) => (reply && !reply.errors ? '' : TRY_AGAIN),
      explainRefusal,
    );
    if (!refusal) {
      await renewSession(store);
      return NavigationService.navigate('CongratulationPayment', { isPromo: true });
    }
    dispatch(displayError(refusal));
    if (navigation.isFocused()) return close();
    // A call lies over the screen: the member comes back to the offer.
    isPressed.current = false;
    setIsConfirming(false);
  }

  function subscribe() {
    if (!offerId) return void dispatch(displayError('error_service_unavailable'));
    if (!data) return void refetch();
    const { offer } = data;
    // What is charged today stands above the card form.
    const subtitle = freeTrial ? subHeading : getDico('description_payment_3_screen', { price });
    const promoInfo = { title: heading, subtitle, benefits };
    startCardPayment(freeTrial ? { ...offer, price: 0 } : offer, { promoInfo });
  }

  return (
    <PromoPage
      onBack={goBack}
      onClose={close}
      testID="screen-code-offer"
      title={getDico('promo_code')}
    >
      <Gift size={width / 2} />
      {heading ? <Heading text={heading} /> : null}
      {subHeading ? <PrimaryText textAlign="center">{subHeading}</PrimaryText> : null}
      <Benefits lines={benefits} />
      <CardButton
        isLoading={confirm ? isConfirming : isFetching}
        onPress={confirm ? redeem : subscribe}
        testID="btn-take-offer"
        text="enjoy_it"
      />
      <PolicyNote
        text={days && price ? getDico('free_x_day_monthly_offer', { days, price }) : policy}
      />
    </PromoPage>
  );
}

function Heading({ text }: { text: string }) {
  const [before, ...after] = text.split('24h');
  return (
    <PromoTitle size={24}>
      {before}
      {after.length > 0 && (
        <PrimaryText color={STYLES.GREEN_700} fontFamily={STYLES.FONT_RECIFEDISPLAY_B} size={32}>
          24h
        </PrimaryText>
      )}
      {after.join('24h')}
    </PromoTitle>
  );
}
