import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearRequestForgotPassword,
  displayError,
  requestForgotPasswordPhoneEmail,
  type ApplicationState,
} from '@dmrdev/valtry';
import type { TargetValues } from '@/app/components/fields/verification';
import { formatPhoneNumber } from '@/app/helpers/phone';
import {
  dataStorageCheckForgotPassword,
  saveDateAndIdRequest,
} from '@/app/helpers/request-counters';
import { useRequestDone } from '@/app/hooks/use-request-done';
import type { SentCode } from '@/app/navigation/params';

import { planRequest } from './limits';

/** Has a code sent, within the limits, and tells where it went. */
export function useCodeRequest(onSent: (sent: SentCode) => void) {
  const dispatch = useDispatch();
  const isLoading = useSelector(
    (state: ApplicationState) => state.requestForgotPasswordPhoneEmail.isFetching,
  );
  // Not the form's values: the member may have typed on while the answer was on its way.
  const asked = useRef<Omit<SentCode, 'request_id'>>(undefined);
  const isCounting = useRef(false);

  useRequestDone('requestForgotPasswordPhoneEmail', ({ data }) => {
    if (!data?.request_id || !asked.current) return;
    void saveDateAndIdRequest(dataStorageCheckForgotPassword, data.request_date, data.request_id);
    dispatch(clearRequestForgotPassword());
    onSent({ ...asked.current, request_id: data.request_id });
  });

  async function requestCode(values: TargetValues) {
    const email = values.email?.trim() ?? '';
    const phone = formatPhoneNumber(values.phoneNumber);
    const target = email || phone;
    if (!target || isLoading || isCounting.current) return;

    isCounting.current = true;
    const plan = await planRequest(target).finally(() => (isCounting.current = false));
    if (plan.step === 'refuse') return void dispatch(displayError('can_change_three_times'));
    if (plan.step === 'reuse') return onSent({ email, phone, request_id: plan.requestId });
    asked.current = { email, phone };
    dispatch(requestForgotPasswordPhoneEmail(Boolean(email), target));
  }

  return { isLoading, requestCode };
}
