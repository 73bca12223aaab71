import { ENDPOINTS } from '../core/endpoints';
import { foldMessages, send, withoutEmpty } from '../core/factory';
import type { Id } from '../core/state/ids';

/** Answers of the survey that a member sees who cancels a subscription. */
export const sendUnsubscribeFeedback = (
  why_unsub: Id,
  what_like: Id,
  confirm: 0 | 1,
  feedback_id?: Id,
  what_dislike?: Id,
  what_exp?: Id,
) =>
  send(ENDPOINTS.PROFIL.SEND_UNSUB_FEEDBACK, {
    form: {
      why_unsub,
      what_like,
      confirm,
      feedback_id,
      ...withoutEmpty({ what_dislike, what_exp }),
    },
  }).catch(foldMessages);

/** Takes the present that the survey offers for staying. */
export const claimFreeOffer = (freetype: Id) =>
  send(ENDPOINTS.PAYMENT.OFFER_FREE, { path: { freetype } }).catch(foldMessages);

export interface AppConsent {
  consentUuid: string;
  consentState: unknown;
}

export const sendDataAppConsent = (consent: AppConsent) =>
  send(ENDPOINTS.APP_CONSENT.POST_APP_CONSENT, { json: consent, withToken: false });
