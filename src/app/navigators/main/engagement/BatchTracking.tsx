import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';

import { clearDeeplinkPushNotification, type ApplicationState } from '@dmrdev/valtry';

import { ErrorBoundary } from '@/app/components/failure/ErrorBoundary';
import { useOnValue } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { features } from '../../features';
import { saveEngagementProfile } from './attributes';
import { routeCode } from './codes';
import { useEngagementMessages } from './use-messages';
import { usePromotionFollowUp } from './use-promotion-follow-up';

const SurveyThanks = features.survey.component('SurveyThanks', null);

/** The member's link to the engagement service: its messages, and where they lead. */
export function BatchTracking() {
  const store = useStore<ApplicationState>();
  const code = useSelector((state: ApplicationState) => state.deepLinkState.data);
  const hasAnswered = useSelector((state: ApplicationState) => Boolean(state.batchSurvey.data));

  useEngagementMessages();
  usePromotionFollowUp();

  useOnValue(code, () => {
    if (!code) return;
    routeCode(code, store);
    // The header of that screen takes this one itself.
    if (code !== 'searchScreen') store.dispatch(clearDeeplinkPushNotification());
  });

  useRequestDone('monprofil', ({ monprofil }) => void saveEngagementProfile(monprofil));
  // The start of the app, or the sign-in, may have loaded it already.
  useEffect(() => void saveEngagementProfile(store.getState().monprofil.monprofil), [store]);

  if (!hasAnswered) return null;
  return (
    // The answer has arrived: nobody misses thanks that can't be shown.
    <ErrorBoundary fallback={() => null} place="SurveyThanks">
      <SurveyThanks />
    </ErrorBoundary>
  );
}
