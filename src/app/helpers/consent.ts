import { sendDataAppConsent } from '@dmrdev/valtry';
import { allowsMeasuring, consent, type ConsentAnswer } from '@/platform/consent';
import { storage } from '@/platform/storage';

import { IS_SELVANE_ANDROID } from '@/app/constants/brand';
import { APP_CONSENT_KEY } from '@/app/constants/service-keys';

/** The advertisers' list knows the analytics service by this number. */
const ANALYTICS_VENDOR = 755;

async function reportAnswer(answer: ConsentAnswer) {
  const { consentUuid } = answer;
  if (!consentUuid || consentUuid === (await storage.getItem('consentUuid'))) return;
  await storage.setItem('consentUuid', consentUuid);
  sendDataAppConsent({ consentUuid, consentState: answer }).catch(() => {});
}

/** Lets the consent service ask where it has to; true when measuring may begin. */
export async function askConsent() {
  if (!IS_SELVANE_ANDROID) return true;
  const answer = await consent.init(APP_CONSENT_KEY);
  if (!answer) return false;
  await reportAnswer(answer);
  return allowsMeasuring(answer);
}

/** Whether analytics events may be sent; only one build has to ask its members. */
export async function appConsentStatus(): Promise<{ firebase: boolean }> {
  if (!IS_SELVANE_ANDROID) return { firebase: true };
  return { firebase: await consent.isIABVendorAllowed(ANALYTICS_VENDOR).catch(() => false) };
}
