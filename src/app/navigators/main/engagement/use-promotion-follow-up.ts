import { useStore } from 'react-redux';

import { getMyProfile, toNumber, type ApplicationState } from '@dmrdev/valtry';

import { isIos } from '@/app/helpers/screen';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { NavigationService } from '@/app/navigation/navigation-service';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { forgetSeenPromotion, openRunningPromotion } from '../use-promotion';

/** Shows the offer behind a promotion's code, whichever screen asked for it. */
export function usePromotionFollowUp() {
  const store = useStore<ApplicationState>();

  useRequestDone('promotion', ({ data: offer, fromScreen }) => {
    if (!offer?.id) return;
    const { auth, monprofil } = store.getState();
    const uuid = monprofil.monprofil.uuid || auth.uuid;
    if (offer.freeTrial === '3D') {
      if (fromScreen === 'BatchTracking')
        void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_YES_BATCH_3DAY);
    } else if (toNumber(offer.discount) === 50 && !isIos && uuid) {
      forgetSeenPromotion();
      // The server starts the half-price days with this load.
      store.dispatch(getMyProfile(uuid, true));
    } else if (!monprofil.monprofil.hasAndroidPromo) {
      NavigationService.navigate('PromoSubscription', { code: btoa(String(offer.id)) });
    }
  });

  useRequestDone('monprofil', ({ monprofil: me }) => {
    if (!me.premium) openRunningPromotion(me);
  });
}
