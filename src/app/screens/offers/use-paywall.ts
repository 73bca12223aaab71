import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { getMissingOffers, setActiveModalSearchScreen } from '@dmrdev/valtry';

import { useSaveDataForSendAnalytic } from '@/app/hooks/use-save-data-for-send-analytic';
import { useTimeout } from '@/app/hooks/use-timeout';
import { useWayBack } from '@/app/hooks/use-way-back';
import { MainContext } from '@/app/modals/main/MainContext';
import type { RouteParams } from '@/app/navigation/routes';
import { openTab } from '@/app/navigation/shortcuts';

/** The screen has slid in, and was seen for a moment. */
const PAUSE_NOTICE_AFTER = 550;

/** Nothing can be bought while the pass is paused: a press then only says so. */
export function useUnlessPaused() {
  const { datePauseSubscription, showRedirectToResumeSubscription } = useContext(MainContext);
  return (proceed: () => void) =>
    datePauseSubscription ? showRedirectToResumeSubscription() : proceed();
}

interface PaywallScreen {
  route: { params?: RouteParams['Subscription'] };
}

/** What both screens of the offers do when they open, and on the way back. */
export function usePaywall({ route }: PaywallScreen, onLeave?: () => void) {
  const dispatch = useDispatch();
  const { datePauseSubscription, showRedirectToResumeSubscription } = useContext(MainContext);
  const isPaused = Boolean(datePauseSubscription);
  useSaveDataForSendAnalytic(route);

  useEffect(() => {
    dispatch(getMissingOffers());
  }, [dispatch]);

  useTimeout(showRedirectToResumeSubscription, isPaused && PAUSE_NOTICE_AFTER);

  useWayBack(() => {
    onLeave?.();
    const { fromTabSearch, fromTabDiscovery, showSwitchPlan } = route.params ?? {};
    if (showSwitchPlan || !(fromTabSearch || fromTabDiscovery)) return false;
    // The screen below is the one whose limit was reached.
    dispatch(setActiveModalSearchScreen(''));
    openTab('Discovery');
    return true;
  });
}
