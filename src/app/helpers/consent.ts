import { createUuid, report, sendDataAppConsent } from '@dmrdev/valtry';
import { allowsMeasuring, consent, type ConsentAnswer } from '@/platform/consent';
import { showDialog } from '@/platform/dialogs';
import { createSignal } from '@/platform/signal';
import { storage } from '@/platform/storage';

import { getAppname, IS_SELVANE_ANDROID } from '@/app/constants/brand';
import { APP_CONSENT_KEY } from '@/app/constants/service-keys';
import { displayXmppMessage as say } from './dictionary';

/** The advertisers' list knows the analytics service by this number. */
const ANALYTICS_VENDOR = 755;

const answered = createSignal();

export const onConsentAnswer = answered.on;

async function askMember() {
  let answer: ConsentAnswer | null = null;
  const button = (label: string, isGiven: boolean) => ({
    text: say(label),
    onPress() {
      const status = isGiven ? 'given' : 'refused';
      answer = { consentUuid: createUuid(), status, isGoogleVendor755: isGiven };
    },
  });
  await showDialog(say('consent_title'), say('consent_question', { app_name: getAppname() }), [
    button('refuse', false),
    button('accept', true),
  ]);
  return answer as ConsentAnswer | null;
}

async function reportAnswer(answer: ConsentAnswer) {
  answered.emit();
  const { consentUuid } = answer;
  if (!consentUuid || consentUuid === (await storage.getItem('consentUuid'))) return;
  await storage.setItem('consentUuid', consentUuid);
  sendDataAppConsent({ consentUuid, consentState: answer }).catch(report('sending the consent'));
}

/** Asks where it has to, once `mayAsk` has come; true when measuring may begin. */
export async function askConsent(mayAsk = Promise.resolve()) {
  if (!IS_SELVANE_ANDROID) return true;
  const answer = await consent.init(APP_CONSENT_KEY, () => mayAsk.then(askMember));
  if (!answer) return false;
  await reportAnswer(answer);
  return allowsMeasuring(answer);
}

/** Lets the member give consent later, or take it back. */
export async function askConsentAgain() {
  const answer = await consent.choose(askMember);
  if (answer) await reportAnswer(answer);
}

/** Whether analytics events may be sent; only one build has to ask its members. */
export async function appConsentStatus(): Promise<{ firebase: boolean }> {
  if (!IS_SELVANE_ANDROID) return { firebase: true };
  return {
    firebase: await consent
      .isIABVendorAllowed(ANALYTICS_VENDOR)
      .catch(report('reading the consent', false)),
  };
}
