import { consent } from '@/platform/consent';

import { IS_SELVANE_ANDROID } from '../constants/brand';

/** The advertisers' list knows the analytics service by this number. */
const ANALYTICS_VENDOR = 755;

/** Whether analytics events may be sent; only one build has to ask its members. */
export async function appConsentStatus(): Promise<{ firebase: boolean }> {
  if (!IS_SELVANE_ANDROID) return { firebase: true };
  return { firebase: await consent.isIABVendorAllowed(ANALYTICS_VENDOR).catch(() => false) };
}
