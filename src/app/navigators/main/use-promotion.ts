import { useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import { readUtc, toNumber, type ApplicationState, type Utilisateur } from '@dmrdev/valtry';

import { useIsCovered } from '@/app/components/modals/windows';
import { useOnValue } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';
import { hasWindow } from '@/app/navigation/open-windows';

const DAY = 86_400_000;

const isRunning = ({ androidPromoStarttime, androidPromoDisplayDay }: Partial<Utilisateur>) =>
  readUtc(androidPromoStarttime) + toNumber(androidPromoDisplayDay) * DAY > Date.now();

/**
 * The offer never covers itself, a call or a payment, and never opens under a window. The profile's
 * next load brings it again.
 */
const NEVER_COVERED = ['SalePromo', 'Call', 'CardPayment', 'CongratulationPayment'];

function openSale() {
  if (NEVER_COVERED.includes(NavigationService.getCurrentScreen()) || hasWindow()) return;
  // `navigate` alone counts no change of screen.
  NavigationService.changePageTracking('SalePromo');
  NavigationService.navigate('SalePromo');
}

/** Says whether there is one. */
export function openRunningPromotion(me: Partial<Utilisateur>) {
  const isOffered = Boolean(me.hasAndroidPromo) && isRunning(me);
  if (isOffered) openSale();
  return isOffered;
}

/**
 * Shows the half-price offer once when the profile brings it, or when the window over the screens
 * has closed. Gives a function that shows it again while it runs.
 */
export function usePromotion() {
  const store = useStore<ApplicationState>();
  const isOffered = useSelector((state: ApplicationState) =>
    Boolean(state.monprofil.monprofil.hasAndroidPromo),
  );
  const wasShown = useRef(false);

  function open() {
    const isAway = store.getState().checkServiceClientOpen.open;
    if (!isOffered || isAway || hasWindow()) return;
    wasShown.current = true;
    openSale();
  }

  const isCovered = useIsCovered();
  const isDue = isOffered && !isCovered;
  useOnValue(isDue, () => {
    if (isDue && !wasShown.current) open();
  });

  return () => {
    if (isRunning(store.getState().monprofil.monprofil)) open();
  };
}
