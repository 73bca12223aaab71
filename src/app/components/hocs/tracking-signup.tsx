import type { ComponentType } from 'react';

import type { ApplicationState } from '@dmrdev/valtry';
import { IS_SELVANE_ANDROID } from '@/app/constants/brand';
import { LogService } from '@/app/service/log-service';
import { appConsentStatus } from '@/app/helpers/consent';
import { attribution } from '@/platform/attribution';

import { mapProps } from './map-props';

type Slices = Pick<ApplicationState, 'signin' | 'registration'>;

/** Reports a sign-up that has just been completed. */
async function reportSignup({ signin, registration }: Slices) {
  if (signin.isFetching || signin.error || !signin.signin?.uuid) return;
  const { uuid, entity } = registration.data ?? {};
  // An unknown consent counts: the log asks once more before it sends.
  const mayAnalyse = !IS_SELVANE_ANDROID || (await appConsentStatus()).firebase !== false;
  const origin = await attribution.getAttribution();
  if (!uuid || !entity) return;
  await LogService.sendLogConfirmRegisterEvent(origin?.campaign, uuid, entity, true, mayAnalyse);
}

interface TrackingProps extends Slices {
  trackingOtherLib: () => Promise<void>;
}

/** Gives a component the report of a completed sign-up. */
export const trackingSignup =
  () =>
  <Own extends object>(Component: ComponentType<Own & TrackingProps>) => {
    const WithTracking = (props: Own & Slices) => (
      <Component {...props} trackingOtherLib={() => reportSignup(props)} />
    );
    return mapProps(({ signin, registration }) => ({ signin, registration }))<Own>(WithTracking);
  };
