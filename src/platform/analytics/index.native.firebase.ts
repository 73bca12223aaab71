import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setConsent,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';

import type { analytics as standIn } from '.';

export const analytics: typeof standIn = {
  logEvent: async (name, parameters) => logEvent(getAnalytics(), name, parameters),
  setUserId: (userId) => setUserId(getAnalytics(), userId),
  setUserProperties: (properties) => setUserProperties(getAnalytics(), properties),
  async setConsents(consents) {
    await setConsent(getAnalytics(), { ...consents });
    await setAnalyticsCollectionEnabled(getAnalytics(), consents.analytics_storage);
  },
};
