/*
 * Drives the buttons of the outside services through a sign-in: a press has the connection judged,
 * a welcome verdict lets the button go on, and the server's answer is then picked up from the
 * store. One busyService is shared by all buttons, so at most one shows as loading. It is cleared
 * when an attempt fails, and stays set when a sign-in goes through.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearCheckGoogleApple,
  displayError,
  getDeeplinkAuthGoogleApple,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { judgeConnection } from '@dmrdev/valtry/session/requests';

import type { SocialService } from './social/providers';

/** Signs in with an account of an outside service, once the connection has been looked at. */
export function useSocialSignIn(onRefused: () => void) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const [busyService, setBusyService] = useState<SocialService | ''>('');
  const [isCheckedVPN, setIsCheckedVPN] = useState(false);
  const { isFetching, data, error } = useSelector(
    (state: ApplicationState) => state.checkGoogleApple,
  );

  async function checkConnection(service: SocialService) {
    setBusyService(service);
    // Drops the verdict of an earlier press, which would otherwise count for this service while
    // the new one is awaited.
    setIsCheckedVPN(false);
    const verdict = await judgeConnection();
    // busyService stays set here, since the button still has its own sign-in to run.
    if (verdict === 'welcome') return setIsCheckedVPN(true);
    setBusyService('');
    if (verdict === 'refused') onRefused();
    else dispatch(displayError('error_try_again'));
  }

  useOnChange(isFetching, (wasFetching) => {
    if (!wasFetching) return;
    // The sign-up, which lies over this screen, sees to its own checks.
    if (!isFocused) return setBusyService('');
    // After a failure data may be missing; the empty object then leads to the branch that frees
    // the buttons.
    const { user, authid, reactivate_user: comeback } = data ?? {};
    if (user?.id && user.puk && authid)
      dispatch(getDeeplinkAuthGoogleApple(user.id, user.puk, authid));
    // Whoever comes back is signed in by the request itself.
    else if (!comeback?.id || !comeback.puk) {
      setBusyService('');
      // With an error already in the store, no general message is added to it.
      if (!error) dispatch(displayError('error_try_again'));
    }
    // Takes the handled answer out of the store, so that it isn't left there for a later check.
    dispatch(clearCheckGoogleApple());
  });

  return {
    isBusy: busyService !== '',
    stop: () => setBusyService(''),
    propsFor: (service: SocialService) => ({
      loading: busyService === service,
      isCheckedVPN: isCheckedVPN && busyService === service,
      onCheckingVPN: () => void checkConnection(service),
      onClickButton: (isBusy: boolean) => setBusyService(isBusy ? service : ''),
    }),
  };
}
