import { useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { useOnValue } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';

const DAY = 86_400_000;

const isRunning = ({ monprofil: { monprofil } }: ApplicationState) => {
  const { androidPromoStarttime, androidPromoDisplayDay } = monprofil;
  const start = Date.parse(`${androidPromoStarttime?.replace(' ', 'T')}Z`);
  return start + Number(androidPromoDisplayDay) * DAY > Date.now();
};

/**
 * Shows the half-price offer once when the profile brings it. Gives a function that shows it again
 * while it runs.
 */
export function usePromotion() {
  const store = useStore<ApplicationState>();
  const isOffered = useSelector((state: ApplicationState) =>
    Boolean(state.monprofil.monprofil.hasAndroidPromo),
  );
  const wasShown = useRef(false);

  function open() {
    const isAway = store.getState().checkServiceClientOpen.open;
    if (!isOffered || isAway || NavigationService.getCurrentScreen() === 'SalePromo') return;
    wasShown.current = true;
    // `navigate` alone counts no change of screen.
    NavigationService.changePageTracking('SalePromo');
    NavigationService.navigate('SalePromo');
  }

  useOnValue(isOffered, () => {
    if (!wasShown.current) open();
  });

  return () => {
    if (isRunning(store.getState())) open();
  };
}
