import { useDispatch, useSelector } from 'react-redux';

import {
  cancelUnsubscribe,
  clearCancelUnsubscribe,
  clearUnsubscribeData,
  displayError,
  displaySuccess,
  getMyProfile,
  getMySubscription,
  readCancelUnsubscribe,
  renewToken,
  unsubscribe,
  type ApiResponse,
  type ApplicationState,
} from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { LogService } from '@/app/service/log-service';
import { storage } from '@/platform/storage';

/** Without one it is the plain pause. How long each lasts is the server's matter. */
export type SubscriptionPauseKind = '60days' | 'ramadan' | undefined;

const GIFT = 1;
const MESSAGE_DELAY = 1000;

/** What changes a pass. Each tells the member how it went; true means that it is done. */
export function usePassRequests() {
  const dispatch = useDispatch();
  const uuid = useSelector((state: ApplicationState) => state.monprofil.monprofil.uuid);
  const cancellation = useOwnRequest('cancelledSub');
  const withdrawal = useOwnRequest('cancelledUnsub');
  const renewal = useOwnRequest('renewToken');
  const client = VindaraClient.getInstance();

  function fail(message?: string) {
    dispatch(displayError(message || 'error_service_unavailable'));
    return false;
  }

  function tell(reply?: ApiResponse) {
    const message = reply?.success?.message;
    if (!message) return fail(reply?.message || reply?.errors?.[0]?.message);
    dispatch(displaySuccess(message));
    return true;
  }

  async function pause(from: SubscriptionPauseKind) {
    const uriQueries = from && { from };
    if (!tell(await client.requestServer({ type: 'pauseSubscription', uriQueries }))) return false;
    dispatch(getMySubscription());
    dispatch(renewToken());
    return true;
  }

  /** The rights come back with a new token; a renewal that fails is made up for after the start. */
  async function resume() {
    if (!tell(await client.requestServer({ type: 'resumeSubscription' }))) return false;
    dispatch(getMySubscription());
    if (await storage.getItem('login')) await renewal.send(renewToken());
    return true;
  }

  async function claimGift() {
    const { errors } = await client.claimFreeOffer(GIFT);
    if (errors?.length) return fail(errors[0].message);
    dispatch(getMyProfile(uuid));
    return true;
  }

  async function cancel(feedbackId: number) {
    const { data, error } = await cancellation.send(unsubscribe('', feedbackId, MESSAGE_DELAY));
    dispatch(clearUnsubscribeData());
    if (error || !data?.success?.message) return fail(error);
    void LogService.sendSubscriptionCancelledAdjust();
    dispatch(getMySubscription());
    return true;
  }

  async function withdraw() {
    const { data, error } = await withdrawal.send(cancelUnsubscribe(''));
    dispatch(clearCancelUnsubscribe());
    const { success, message } = readCancelUnsubscribe(data);
    if (error || !success) return fail(error || message);
    dispatch(getMySubscription());
    dispatch(displaySuccess('cancel_unsubscript_successful'));
    return true;
  }

  return { pause, resume, claimGift, cancel, withdraw };
}
