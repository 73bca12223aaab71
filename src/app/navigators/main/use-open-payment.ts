import { useStore } from 'react-redux';

import { report, useReduxStoreEventListener, type ApplicationState } from '@dmrdev/valtry';

import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { whenIdle } from '@/platform/idle';
import { storage } from '@/platform/storage';

import { features } from '../features';

/** A payment may end long after its screen: in the bank's app, or behind an answer that got lost. */
export function useOpenPayment() {
  const store = useStore<ApplicationState>();

  async function follow() {
    if (!(await storage.getItem('openPayment'))) return;
    const payment = await features.payment.load();
    await payment?.followPayment(store);
  }
  // At a start the first screen goes before: on a phone this has to be decrypted.
  const look = () => whenIdle(() => void follow().catch(report('looking for an open payment')));

  useOnForegroundBackground(look);
  // The counters are asked for as long as the app is in sight.
  useReduxStoreEventListener('statisticSuccess', look);
}
