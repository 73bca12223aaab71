import type { ApiResponse } from '../core/http';
import { sendOrFind } from '../core/lost-answers';
import { requestServer } from '../core/request-server';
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

/** Keeps the language with the account. The server's word counts, also where it records another. */
export async function recordLanguage(
  language: string,
): Promise<ApiResponse & { recorded?: string }> {
  const payload = { language_code: language };
  const record = () => requestServer({ type: 'updateUserLanguage', payload });
  // To record it twice changes nothing, and brings the answer that got lost.
  const reply = await sendOrFind<ApiResponse>('language', record, { findDone: record });
  return { ...reply, recorded: reply.CONTENT?.params?.language_code };
}
