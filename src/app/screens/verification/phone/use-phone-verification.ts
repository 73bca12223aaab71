import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  checkPhoneNumber,
  checkSmsCodeVerify,
  clearDataCheckPhoneNumber,
  closeVerifyPhonePopup,
  displayError,
  getMyProfile,
  resendSmsCodeVerify,
  type ApplicationState,
} from '@dmrdev/valtry';
import {
  dataStorageCheckEditPhone as counters,
  noteFailedCode,
  removeCheckEditPhoneSmsStorage,
  saveDateAndIdRequest,
} from '@/app/helpers/request-counters';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import { judgeNumber } from './limits';

type View = 'ask' | 'number' | 'code' | 'success' | 'in-use';

const log = (event: string) => void LogService.sendLogAnalyticEvent(event);

/** The way from a typed number to a verified one. Closed from outside, it stays where it was. */
export function usePhoneVerification() {
  const dispatch = useDispatch();
  const { open, isUpdate } = useSelector((state: ApplicationState) => state.verifyPhonePopup);
  const request = useSelector((state: ApplicationState) => state.checkPhoneNumberVerify);
  const check = useSelector((state: ApplicationState) => state.checkSmsCodeVerify);
  const uuid = useSelector((state: ApplicationState) => state.sharedInfo.uuid);
  const ownNumber = useSelector((state: ApplicationState) => state.sharedInfo.phoneNumber);
  const [view, setView] = useState<View>(isUpdate ? 'number' : 'ask');
  const [isDone, setIsDone] = useState(false);
  const [sent, setSent] = useState({ number: '', isFirstNumber: false });
  const [codeError, setCodeError] = useState('');
  const requestId = request.data?.request_id ?? '';

  useEffect(() => {
    dispatch(clearDataCheckPhoneNumber());
    removeCheckEditPhoneSmsStorage(true, true);
  }, [dispatch]);
  // Only at the next opening: the last view stays on the page while it slides away.
  useOnChange(open, () => {
    if (!open) return;
    if (isUpdate || isDone) setView(isUpdate ? 'number' : 'ask');
    setIsDone(false);
  });
  useEffect(() => {
    if (open && !isUpdate) log(ANALYTIC_EVENTS.ACCOUNT_VERIFICATION_PN);
  }, [open, isUpdate]);

  function askForCode() {
    setCodeError('');
    setView('code');
  }

  async function submitNumber(number: string) {
    const verdict = await judgeNumber(number, Boolean(requestId) && number === sent.number);
    if (verdict === 'refuse') return void dispatch(displayError('can_change_three_times'));
    if (verdict === 'use-last') return askForCode();
    if (verdict === 'start-anew') removeCheckEditPhoneSmsStorage(true);
    setSent({ number, isFirstNumber: !ownNumber });
    dispatch(clearDataCheckPhoneNumber());
    dispatch(checkPhoneNumber(number));
  }

  useRequestDone('checkPhoneNumberVerify', ({ data }) => {
    if (!data?.success) return;
    void saveDateAndIdRequest(counters, data.request_date, data.request_id);
    if (view === 'number') askForCode();
  });

  function submitCode(code: string) {
    setCodeError('');
    dispatch(checkSmsCodeVerify(code, requestId, sent.number, false, true));
  }

  function succeed() {
    setView('success');
    removeCheckEditPhoneSmsStorage(true, true);
    if (sent.isFirstNumber) log(ANALYTIC_EVENTS.ACCOUNT_VERIFIED);
    log(
      isUpdate
        ? ANALYTIC_EVENTS.NUMBER_CHANGE_SUCCESSFUL_SETTINGS
        : ANALYTIC_EVENTS.ACCOUNT_VERIFIED_PN,
    );
    if (uuid) dispatch(getMyProfile(uuid));
  }

  useOnChange(check.isFetching, (wasFetching) => {
    if (!wasFetching) return;
    if (check.error) {
      setCodeError(check.error);
      void noteFailedCode(check.error, check.dateError, counters);
    } else if (check.data?.success) succeed();
    else if (check.phoneExist) setView('in-use');
  });

  const close = () => void dispatch(closeVerifyPhonePopup());

  function goBack() {
    if (view === 'code') return setView('number');
    setIsDone(true);
    close();
  }

  return {
    open,
    isUpdate,
    view,
    ownNumber,
    number: sent.number,
    codeError,
    isSending: request.isFetching,
    otherEmail: check.phoneExist?.email ?? '',
    editNumber: () => setView('number'),
    submitNumber,
    submitCode,
    resend: () => void (requestId && dispatch(resendSmsCodeVerify(requestId))),
    goBack,
    close,
  };
}
