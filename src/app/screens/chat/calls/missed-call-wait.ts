import { EStatusCall, sameId, type CanSend, type MessageDetail } from '@dmrdev/valtry';

export const WAIT_SECONDS = 300;

/**
 * Seconds for which a member may not call again after their own call went unanswered. `messages`
 * begin with the newest; the server's clock counts before the device's.
 */
export function getCallWait(
  messages: MessageDetail[],
  { audioCall, utcNow }: CanSend,
  meUuid: number | undefined,
) {
  if (audioCall?.status && audioCall.status !== EStatusCall.accepted) return 0;
  const last = messages.find(({ options }) =>
    ['missed', 'ended'].includes(options?.call_status ?? ''),
  );
  const { call_status, call_end_at } = last?.options ?? {};
  if (call_status !== 'missed' || !call_end_at || !sameId(last?.from, meUuid)) return 0;
  const waited = (utcNow || Date.now() / 1000) - call_end_at;
  return Math.min(WAIT_SECONDS, Math.max(0, WAIT_SECONDS - waited));
}
