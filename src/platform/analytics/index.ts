import { sendRecord } from '../service-link';

export type AnalyticsValues = Record<string, string | number | boolean>;

export interface AnalyticsConsents {
  analytics_storage: boolean;
  ad_storage: boolean;
  ad_user_data: boolean;
  ad_personalization: boolean;
}

/** Product events. Whether one may be sent is the caller's question. */
export const analytics = {
  logEvent: (name: string, parameters: AnalyticsValues = {}) =>
    sendRecord('analytics', { type: 'event', name, parameters }),
  setUserId: (userId: string | null) => sendRecord('analytics', { type: 'user', userId }),
  /** Null clears a property. */
  setUserProperties: (properties: Record<string, string | null>) =>
    sendRecord('analytics', { type: 'properties', properties }),
  setConsents: (consents: AnalyticsConsents) =>
    sendRecord('analytics', { type: 'consents', consents }),
};
