import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { getCanExpressPay, report, type ApplicationState } from '@dmrdev/valtry';
import { remoteConfig } from '@/platform/remote-config';
import { hasSession } from '@/app/helpers/session';

import { setAnalyticsUserProperties } from '@/app/service/measurement';

const SHORTEST_INTERVAL = 300_000;

async function initRemoteConfig() {
  remoteConfig.setMinimumInterval(SHORTEST_INTERVAL);
  await remoteConfig.fetchAndActivate();
}

/** Keeps the remote parameters fresh; a change may also change how the member can pay. */
export function useRemoteConfig() {
  const store = useStore<ApplicationState>();
  useEffect(() => {
    async function update() {
      if (!(await hasSession())) return;
      await remoteConfig.activate();
      void setAnalyticsUserProperties(store.getState().monprofil.monprofil);
      store.dispatch(getCanExpressPay('android'));
    }
    initRemoteConfig().catch(report('reading the remote settings'));
    return remoteConfig.onUpdate(() => void update().catch(report('updating the remote settings')));
  }, [store]);
}
