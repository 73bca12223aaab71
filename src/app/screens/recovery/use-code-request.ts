/*
 * Turns the email or phone number of a recovery form into a request for a code. planRequest looks
 * at the target first: the answer is a refusal, the id of an earlier request to use again, or a
 * new request. Both an id used again and a new one reach the caller through onSent.
 */
import { useRef } from 'react';
import { useDispatch } from 'react-redux';

import {
  clearRequestForgotPassword,
  displayError,
  requestForgotPasswordPhoneEmail,
} from '@dmrdev/valtry';
import type { TargetValues } from '@/app/components/fields/verification/validators';
import { formatPhoneNumber } from '@/app/helpers/phone';
import {
  dataStorageCheckForgotPassword,
  saveDateAndIdRequest,
} from '@/app/helpers/request-counters';
import { useIsMounted } from '@/app/hooks/use-is-mounted';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import type { SentCode } from '@/app/navigation/params';

import { planRequest } from './limits';

/** Has a code sent, within the limits, and tells where it went. */
export function useCodeRequest(onSent: (sent: SentCode) => void) {
  const dispatch = useDispatch();
  const { send, isBusy: isLoading } = useOwnRequest('requestForgotPasswordPhoneEmail');
  const isMounted = useIsMounted();
  const isCounting = useRef(false);

  async function requestCode(values: TargetValues) {
    const email = values.email?.trim() ?? '';
    const phone = formatPhoneNumber(values.phoneNumber);
    // The email wins when both are given; with neither, target is empty and nothing happens.
    const target = email || phone;
    // isLoading only changes with a render, while the ref changes at once and so stops a second
    // tap during planRequest.
    if (!target || isLoading || isCounting.current) return;

    isCounting.current = true;
    // Resets the ref after a rejection too, or one failed look-up would block later tries.
    const plan = await planRequest(target).finally(() => (isCounting.current = false));
    if (plan.step === 'refuse') return void dispatch(displayError('can_change_three_times'));
    if (plan.step === 'reuse') return onSent({ email, phone, request_id: plan.requestId });

    const { data, error } = await send(requestForgotPasswordPhoneEmail(Boolean(email), target));
    if (error || !data?.request_id) return;
    void saveDateAndIdRequest(dataStorageCheckForgotPassword, data.request_date, data.request_id);
    dispatch(clearRequestForgotPassword());
    // The request is recorded and cleared even when the screen has gone; only the callback needs
    // it mounted.
    if (isMounted()) onSent({ email, phone, request_id: data.request_id });
  }

  return { isLoading, requestCode };
}
