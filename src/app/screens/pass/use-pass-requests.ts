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
  type ApplicationState,
  type Subscription,
} from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { LogService } from '@/app/service/log-service';
import { storage } from '@/platform/storage';

import { isPaused, isUnsubPending } from './rules';

/** Without one it is the plain pause. How long each lasts is the server's matter. */
export type SubscriptionPauseKind = '60days' | 'ramadan' | undefined;

const GIFT = 1;
const MESSAGE_DELAY = 1000;

type Test = (pass: Subscription) => boolean;

/** What changes a pass. Each tells the member how it went; true means that it is done. */
export function usePassRequests() {
  const dispatch = useDispatch();
  const uuid = useSelector((state: ApplicationState) => state.monprofil.monprofil.uuid);
  const cancellation = useOwnRequest('cancelledSub');
  const withdrawal = useOwnRequest('cancelledUnsub');
  const renewal = useOwnRequest('renewToken');
  const inquiry = useOwnRequest('subscription');
  const client = VindaraClient.getInstance();

  function fail(message?: string) {
    dispatch(displayError(message || 'error_service_unavailable'));
    return false;
  }

  /** An answer may get lost, and what is done already is refused: the pass itself tells. */
  async function isDone(test: Test) {
    const { data, error } = await inquiry.send(getMySubscription(true));
    return !error && Boolean(data?.id && test(data));
  }

  async function change(
    type: 'pauseSubscription' | 'resumeSubscription',
    test: Test,
    uriQueries?: { from: string },
  ) {
    const reply = await client.requestServer({ type, uriQueries });
    const message = reply?.success?.message;
    if (message) dispatch(displaySuccess(message));
    else if (!(await isDone(test))) return fail(reply?.message || reply?.errors?.[0]?.message);
    dispatch(getMySubscription());
    return true;
  }

  async function pause(from: SubscriptionPauseKind) {
    if (!(await change('pauseSubscription', isPaused, from && { from }))) return false;
    dispatch(renewToken());
    return true;
  }

  /** The rights come back with a new token; a renewal that fails is made up for after the start. */
  async function resume() {
    if (!(await change('resumeSubscription', (pass) => !isPaused(pass)))) return false;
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
    const request = unsubscribe('', feedbackId, MESSAGE_DELAY);
    const { data, error } = await cancellation.send({ ...request, dontShowError: true });
    dispatch(clearUnsubscribeData());
    const isAnswered = !error && data?.success?.message;
    if (!isAnswered && !(await isDone(isUnsubPending))) return fail(error);
    void LogService.sendSubscriptionCancelledAdjust();
    dispatch(getMySubscription());
    return true;
  }

  async function withdraw() {
    const request = cancelUnsubscribe('');
    const { data, error } = await withdrawal.send({ ...request, dontShowError: true });
    dispatch(clearCancelUnsubscribe());
    const { success, message } = readCancelUnsubscribe(data);
    const isAnswered = !error && success;
    if (!isAnswered && !(await isDone((pass) => !isUnsubPending(pass))))
      return fail(error || message);
    dispatch(getMySubscription());
    dispatch(displaySuccess('cancel_unsubscript_successful'));
    return true;
  }

  return { pause, resume, claimGift, cancel, withdraw };
}
