import { useSelector, useStore } from 'react-redux';

import {
  isPromotionOver,
  isPromotionRunning,
  type ApplicationState,
  type Utilisateur,
} from '@dmrdev/valtry';

import { useIsCovered } from '@/app/components/modals/windows';
import { useOnValue } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';
import { hasWindow } from '@/app/navigation/open-windows';
import { syncStorage } from '@/platform/sync-storage';

const DAY = 86_400_000;

/**
 * The offer never covers itself, a call or a payment, and never opens under a window. The profile's
 * next load brings it again.
 */
const NEVER_COVERED = ['SalePromo', 'Call', 'CardPayment', 'CongratulationPayment'];

/** Whoever has gone on from the offer isn't led back to it by each load of the profile. */
const QUIET_FOR = DAY / 4;

const wasSeen = (promotion: string) => {
  const [seen, at] = JSON.parse(syncStorage.getItem('seenPromotion') ?? '[]') as [string?, number?];
  return seen === promotion && Date.now() - (at ?? 0) < QUIET_FOR;
};

/** For a member who asks for the offer, by its link: it opens again at once, or with the next load. */
export const forgetSeenPromotion = () => syncStorage.removeItem('seenPromotion');

function openSale({ androidPromoStarttime }: Partial<Utilisateur>) {
  const promotion = String(androidPromoStarttime);
  if (NEVER_COVERED.includes(NavigationService.getCurrentScreen()) || hasWindow()) return;
  if (wasSeen(promotion)) return;
  syncStorage.setItem('seenPromotion', JSON.stringify([promotion, Date.now()]));
  // `navigate` alone counts no change of screen.
  NavigationService.changePageTracking('SalePromo');
  NavigationService.navigate('SalePromo');
}

/** Says whether there is one. */
export function openRunningPromotion(me: Partial<Utilisateur>) {
  const isOffered = Boolean(me.hasAndroidPromo) && isPromotionRunning(me);
  if (isOffered) openSale(me);
  return isOffered;
}

/**
 * Shows the half-price offer when the profile brings it, or when the window over the screens has
 * closed. Gives a function for the member's return, who sees it again after some hours.
 */
export function usePromotion() {
  const store = useStore<ApplicationState>();
  const isOffered = useSelector((state: ApplicationState) =>
    Boolean(state.monprofil.monprofil.hasAndroidPromo),
  );

  function open() {
    const { checkServiceClientOpen, monprofil } = store.getState();
    const me = monprofil.monprofil;
    if (!isPromotionOver(me) && !checkServiceClientOpen.open) openSale(me);
  }

  const isCovered = useIsCovered();
  const isDue = isOffered && !isCovered;
  useOnValue(isDue, () => {
    if (isDue) open();
  });

  return () => {
    if (isPromotionRunning(store.getState().monprofil.monprofil)) open();
  };
}
