import {
  EHiddenNotice,
  EStatusCall,
  sameId,
  type CanSend,
  type MessageDetail,
} from '@dmrdev/valtry';

import { EShowCallRequestModal } from './call-request';
import { WAIT_SECONDS } from './missed-call-wait';

type Agreement = NonNullable<CanSend['audioCall']>;

const { none, pending, accepted, rejected, deactivated } = EStatusCall;

/** What the call button does for the member `me`. */
export function decidePress(agreement: Agreement, me: number) {
  const { status, request_by, hide_notice, blocked_me, blocked_partner } = agreement;
  const isMine = sameId(request_by, me);
  if (status === none) return EShowCallRequestModal.request;
  if (status === pending && isMine && hide_notice?.pending === 0)
    return EShowCallRequestModal.cancel;
  if (status === pending && !isMine && hide_notice?.pending === 1)
    return EShowCallRequestModal.receive;
  if (status === rejected) return EShowCallRequestModal[isMine ? 'refused' : 'request'];
  if (status === accepted) return 'call';
  if (status === deactivated && blocked_me !== 1 && blocked_partner === 1) return 'options';
  return undefined;
}

/** The first notice that applies, and that the member hasn't put away. */
export function chooseNotice(agreement: Agreement, me: number) {
  const { status, request_by, hide_notice: hidden = {}, blocked_me } = agreement;
  const isMine = sameId(request_by, me);
  if (status === pending && hidden.pending === 0 && isMine) return 'CallRequestPending';
  if (status === accepted && hidden.reactivated === 0 && agreement.partner_reactivated)
    return 'CallRequestReactivated';
  if (status === accepted && hidden.accepted === 0 && hidden.reactivated !== 1)
    return isMine ? 'CallRequestAccepted' : 'CallReceiveAccepted';
  if (status === rejected && hidden.refused === 0)
    return isMine ? 'CallRequestRefused' : 'CallReceiveRefused';
  if (status === deactivated && hidden.deactivated === 0 && blocked_me === 1)
    return 'CallRequestDeactivated';
  return undefined;
}

export type NoticeName = NonNullable<ReturnType<typeof chooseNotice>>;

/** What closing a notice tells the server. That of a waiting request can't be closed. */
export const HIDING_CODES: Partial<Record<NoticeName, EHiddenNotice>> = {
  CallRequestReactivated: EHiddenNotice.STATUS_REACTIVATE,
  CallRequestAccepted: EHiddenNotice.STATUS_ACCEPTED,
  CallReceiveAccepted: EHiddenNotice.STATUS_ACCEPTED,
  CallRequestRefused: EHiddenNotice.STATUS_REFUSED,
  CallReceiveRefused: EHiddenNotice.STATUS_REFUSED,
  CallRequestDeactivated: EHiddenNotice.STATUS_DEACTIVATE,
};

/**
 * The missed call that gets a card in place of its row: the newest message, or a recent one that no
 * conversation by phone has followed.
 */
export function findMissedCall(messages: MessageDetail[], now = Date.now()) {
  const call = messages.find(({ options }) => options?.call_status);
  if (call?.options?.call_status !== 'missed') return undefined;
  const isRecent = (call.options.call_end_at ?? 0) > now / 1000 - WAIT_SECONDS;
  return isRecent || call === messages[0] ? call : undefined;
}
