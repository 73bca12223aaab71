import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { getCanExpressPay, getData, selectIsMan, type ApplicationState } from '@dmrdev/valtry';

import { useLater } from '@/app/hooks/use-later';
import { useOnChange } from '@/app/hooks/use-on-change';
import type { ScreenProps } from '@/app/navigation/routes';
import { startCardPayment } from '@/app/screens/payment/start-card-payment';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { storage } from '@/platform/storage';

import { OfferList } from '../cards/OfferList';
import { OffersFailure } from '../OffersFailure';
import { selectHasNoOffers, selectIsLoadingOffers } from '../selectors';
import { usePaywall, useUnlessPaused } from '../use-paywall';
import { IntroSubscription } from './IntroSubscription';
import { SubscriptionUpsell } from './SubscriptionUpsell';
import { SwitchPlan } from './SwitchPlan';
import { useOfferChoice } from './use-offer-choice';
import { YoungOffer } from './YoungOffer';

/** The paywall: the passes on sale, one of them chosen, and the way to pay for it. */
export function Subscription(props: ScreenProps<'Subscription'>) {
  const { limitType, showSwitchPlan, fromClickMyCriteria } = props.route.params ?? {};
  const dispatch = useDispatch();
  usePaywall(props, () => {
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.PAYWALL_LEFT);
    const payload = { event_name: 'paywall_left' };
    dispatch(getData('batchRegisterEvent', { payload, dontAtempt: true }));
  });
  const unlessPaused = useUnlessPaused();
  const choice = useOfferChoice();
  const isMan = useSelector(selectIsMan);
  const isLoading = useSelector(selectIsLoadingOffers);
  const hasNoOffers = useSelector(selectHasNoOffers);
  const [isBusy, setIsBusy] = useBusyUntilReturn();
  usePaymentCheck();

  function onPurchase() {
    const key = 'fromClickMyCriteria';
    void (fromClickMyCriteria ? storage.setItem(key, 'true') : storage.removeItem(key));
    unlessPaused(() => choice.offerSelected && setIsBusy(startCardPayment(choice.offerSelected)));
  }

  const purchase = { onPurchase, disabled: isBusy || isLoading };
  if (choice.offers.length === 2) return <YoungOffer {...choice} {...purchase} />;
  return (
    <SubscriptionUpsell
      {...purchase}
      hasNoOffers={hasNoOffers}
      hasSelection={Boolean(choice.offerSelected)}
      limitType={limitType}
      processing={isBusy}
      showSwitchPlan={showSwitchPlan && isMan}
    >
      {showSwitchPlan ? <SwitchPlan /> : !limitType && <IntroSubscription />}
      {hasNoOffers ? (
        <OffersFailure />
      ) : (
        <OfferList {...choice} isFetchingOffers={isLoading} showSwitchPlan={showSwitchPlan} />
      )}
    </SubscriptionUpsell>
  );
}

/** Ends a second after the member has come back from the payment. */
function useBusyUntilReturn() {
  const [isBusy, setIsBusy] = useState(false);
  const isFocused = useIsFocused();
  const later = useLater();
  useOnChange(isFocused, () => {
    if (isFocused) later(() => setIsBusy(false), 1000);
  });
  return [isBusy, setIsBusy] as const;
}

/** Asks once, when the offers are there, whether the member can pay. */
function usePaymentCheck() {
  const dispatch = useDispatch();
  const hasAsked = useRef(false);
  const canAsk = useSelector(
    ({ offers, canExpressPay }: ApplicationState) =>
      offers.benefits.length > 0 && !offers.isFetching && !canExpressPay.isFetching,
  );
  useEffect(() => {
    if (!canAsk || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(getCanExpressPay('android'));
  }, [canAsk, dispatch]);
}
