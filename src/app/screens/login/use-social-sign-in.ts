import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearCheckGoogleApple,
  getDeeplinkAuthGoogleApple,
  type ApplicationState,
} from '@dmrdev/valtry';
import { checkVPN } from '@dmrdev/valtry/session/requests';
import { useOnChange } from '@/app/hooks/use-on-change';

import type { SocialService } from './social/providers';

async function isConnectionRefused() {
  const reply = await checkVPN();
  // A firewall before the server answers with a page of text.
  return typeof reply === 'string' ? /access denied/i.test(reply) : Boolean(reply.CONTENT?.fraud);
}

/** Signs in with an account of an outside service, once the connection has been looked at. */
export function useSocialSignIn(onRefused: () => void) {
  const dispatch = useDispatch();
  const [busyService, setBusyService] = useState<SocialService | ''>('');
  const [isCheckedVPN, setIsCheckedVPN] = useState(false);
  const { isFetching, data, error } = useSelector(
    (state: ApplicationState) => state.checkGoogleApple,
  );

  async function checkConnection(service: SocialService) {
    setBusyService(service);
    setIsCheckedVPN(false);
    if (!(await isConnectionRefused())) return setIsCheckedVPN(true);
    setBusyService('');
    onRefused();
  }

  useOnChange(isFetching, (wasFetching) => {
    if (!wasFetching) return;
    const { user, authid } = data ?? {};
    if (user?.id && user.puk && authid)
      dispatch(getDeeplinkAuthGoogleApple(user.id, user.puk, authid));
    if (error) setBusyService('');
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
