/*
 * Passes events from the engagement service on to the store and the analytics, and tells the
 * service when to hold its messages back. A click leaves a code in the store, which
 * `BatchTracking` picks up and routes.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import {
  setBatchLandingMessageShow,
  setDeeplinkPushNotification,
  setPayloadBatchEvent,
} from '@dmrdev/valtry';
import { engagement } from '@/platform/engagement';

import { useIsCovered } from '@/app/components/modals/windows';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { logMessageEvent } from './codes';

/** A click on these counts only if the offers really open. */
const PAYWALLS = ['Paywall', 'femalePaywall'];

/** Lets the engagement service show its messages, and turns their buttons into codes. */
export function useEngagementMessages() {
  const dispatch = useDispatch();
  useEffect(() => {
    const subscriptions = [
      engagement.onPushDisplayed((message) => {
        void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.BATCH_NOTIF_DISPLAYED, {
          payload: JSON.stringify(message),
        });
      }),
      engagement.onMessageShown(({ trackingId }) => {
        dispatch(setBatchLandingMessageShow(true));
        logMessageEvent(ANALYTIC_EVENTS.SEEN_BATCH_SCREEN, trackingId);
      }),
      engagement.onMessageClosed(() => dispatch(setBatchLandingMessageShow(false))),
      engagement.onMessageClicked(({ trackingId, deeplink = '' }) => {
        dispatch(setBatchLandingMessageShow(false));
        // Must come before the code is dispatched: a paywall reads its tracking id from this
        // payload.
        dispatch(setPayloadBatchEvent({ trackingId, deeplink }));
        if (!PAYWALLS.includes(deeplink))
          logMessageEvent(ANALYTIC_EVENTS.CLICK_BATCH_SCREEN, trackingId);
        // A button without a deeplink only closes the message and logs the click.
        if (deeplink) dispatch(setDeeplinkPushNotification(deeplink));
      }),
    ];
    // Each registration returns its own ending, so an unmount leaves no listener behind to log
    // events twice.
    return () => subscriptions.forEach((end) => end());
  }, [dispatch]);

  const isCovered = useIsCovered();
  useEffect(() => {
    engagement.setDoNotDisturb(isCovered);
    // Runs before each change and on unmount, so messages stay held back once this component is
    // gone.
    return () => engagement.setDoNotDisturb(true);
  }, [isCovered]);
}
