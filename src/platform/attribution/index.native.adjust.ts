import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust';

import type { attribution as standIn } from '.';

// The service drops what it is told before its start.
let markStarted: () => void;
const started = new Promise<void>((resolve) => (markStarted = resolve));

export const attribution: typeof standIn = {
  async start({ appToken, environment, onAttribution }) {
    const config = new AdjustConfig(appToken, environment);
    if (onAttribution) config.setAttributionCallback(onAttribution);
    Adjust.initSdk(config);
    markStarted();
  },
  stop: () => Adjust.componentWillUnmount(),
  async trackEvent({ token, callbackParameters, callbackId, revenue, deduplicationId }) {
    await started;
    const event = new AdjustEvent(token);
    for (const [name, value] of Object.entries(callbackParameters))
      event.addCallbackParameter(name, value);
    if (callbackId) event.setCallbackId(callbackId);
    if (revenue) event.setRevenue(revenue.amount, revenue.currency);
    if (deduplicationId) event.setDeduplicationId(deduplicationId);
    Adjust.trackEvent(event);
  },
  getAttribution: () =>
    started.then(() => new Promise((resolve) => Adjust.getAttribution(resolve))),
  getAdvertisingId: () =>
    started.then(() => new Promise((resolve) => Adjust.getGoogleAdId(resolve))),
};
