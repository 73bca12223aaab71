import { useEffect, type ReactNode } from 'react';
import { useSelector, useStore } from 'react-redux';

import { report, type ApplicationState } from '@dmrdev/valtry';
import { attribution } from '@/platform/attribution';
import { engagement } from '@/platform/engagement';
import { permissions } from '@/platform/permissions';
import { canHaveServices } from '@/platform/service-link/address';
import { storage } from '@/platform/storage';
import { tracking } from '@/platform/tracking';

import { askConsent } from '@/app/helpers/consent';
import { delay } from '@/app/helpers/values';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { LogService } from '@/app/service/log-service';
import {
  applyConsent,
  resetAnalyticsUser,
  setAnalyticsUserProperties,
  startAttribution,
} from '@/app/service/measurement';

/** The first screen stands before anything is asked. */
const BEFORE_QUESTIONS = 1200;

async function startMeasuring(hasConsent: boolean) {
  await applyConsent(hasConsent);
  void startAttribution();
  if (await storage.getItem('firstLaunched')) return;
  await LogService.sendLogFirstLaunchEvent();
  await storage.setItem('firstLaunched', '1');
}

/** One after the other: an iPhone drops a question that comes while another is open. */
async function askQuestions() {
  const mayTrack = await tracking.ask().catch(report('asking to track', null));
  if (mayTrack !== null) void LogService.userTracking(mayTrack);
  // Without services no notification ever comes.
  if (!canHaveServices) return;
  await Promise.all([permissions.request('notifications'), engagement.optIn()]);
}

/** Starts the outside services that measure, and tells them who the member is. */
export function FirebaseProvider({ children }: { children: ReactNode }) {
  const store = useStore<ApplicationState>();
  const isSignedIn = useSelector(({ auth }: ApplicationState) => Boolean(auth.uuid));

  useEffect(() => {
    const mayAsk = delay(BEFORE_QUESTIONS);
    const answer = askConsent(mayAsk).catch(report('asking for the consent', false));
    answer
      .then(startMeasuring)
      // The profile may have come before the consent.
      .then(() => setAnalyticsUserProperties(store.getState().monprofil.monprofil))
      .catch(report('beginning to measure'));
    Promise.all([mayAsk, answer]).then(askQuestions).catch(report('asking for permissions'));
    return attribution.stop;
  }, [store]);

  useRequestDone('monprofil', ({ monprofil }) => void setAnalyticsUserProperties(monprofil));
  useOnChange(isSignedIn, () => {
    if (!isSignedIn) void resetAnalyticsUser();
  });
  return children;
}
