import { useSelector, useStore } from 'react-redux';

import {
  toNumber,
  updateMyProfil,
  writeAmount,
  type ApplicationState,
  type PricedOffer,
} from '@dmrdev/valtry';

import { getAppname } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { PaywallParams } from '@/app/navigation/params';
import { Spinner } from '@/app/screens/payment/Page';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import { OffersFailure } from '../OffersFailure';
import { LimitTitle } from '../paywall/SubscriptionLimitHeader';
import { selectHasNoOffers, selectOfferList } from '../selectors';
import { Comparison } from './Comparison';
import { PlanTable } from './PlanTable';

/** The monthly price of the longest pass. */
function getStartingPrice(offers: PricedOffer[]) {
  const most = Math.max(...offers.map(({ month }) => toNumber(month)));
  return writeAmount(offers.find(({ month }) => toNumber(month) === most)?.localizedPricePerPeriod);
}

export function ManPlans({ params }: { params?: PaywallParams }) {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const { isFetching, benefits } = useSelector((state: ApplicationState) => state.offers);
  const hasNoOffers = useSelector(selectHasNoOffers);
  const price = getStartingPrice(useSelector(selectOfferList));

  function goOn() {
    const { monprofil, offers } = store.getState();
    const { uuid, paywallEngaged } = monprofil.monprofil;
    if (uuid && !paywallEngaged) {
      void LogService.sendPaywallEngagedEvent();
      store.dispatch(updateMyProfil(uuid, { account: { paywall_engaged: true } }, true));
    }
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_SUBSCRIPTION_PLAN, {
      isEliteForMan: String(offers.isEliteForMan),
    });
    NavigationService.navigate('Subscription', { ...params, showSwitchPlan: true });
  }

  if (isFetching) return <Spinner />;
  if (hasNoOffers) return <OffersFailure />;
  if (!benefits.length) return null;
  return (
    <Comparison
      intro={getDico('description_30_choose_plan_subcriptions', { app_name: getAppname() })}
      note={price ? getDico('description_14_choose_plan_subcriptions', { price }) : undefined}
      onContinue={goOn}
      title={<LimitTitle limitType={params?.limitType} />}
    >
      <PlanTable />
    </Comparison>
  );
}
