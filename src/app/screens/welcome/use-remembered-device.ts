import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  getDeeplinkSigninRememberMe,
  onClearDataSignIn,
  report,
  type ApplicationState,
} from '@dmrdev/valtry';
import { INVALID_RESPONSE } from '@dmrdev/valtry/core/http';
import { delay } from '@/app/helpers/values';
import { useLoginDeeplink } from '@/app/hooks/use-login-deeplink';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import { useUndoLeftSignIn } from '@/app/hooks/use-undo-left-sign-in';

import {
  getValueRememberDevice,
  removeValueRememberDevice,
  type RememberDeviceRecord,
} from '@/app/service/remember-device';

const DAYS_VALID = 60;

/** The server may still be closing the session of a logout that short ago, in seconds. */
const RECENT = 5;
const CLOSING_MS = 1200;
const USUAL_MS = 200;

/** Also false for a time that is none. */
const isValid = ({ uuid, puk, dateLogout }: RememberDeviceRecord) =>
  Boolean(uuid && puk && dateLogout) && dayjs().diff(dateLogout, 'day') <= DAYS_VALID;

async function readValidRecord() {
  const record = await getValueRememberDevice();
  if (!record || isValid(record)) return record;
  await removeValueRememberDevice();
  return null;
}

/** The member who may sign in again on this device without a password; null without one. */
export function useRememberedDevice() {
  const { dispatch, getState } = useStore<ApplicationState>();
  const isFocused = useIsFocused();
  const isInSight = useSyncedRef(isFocused);
  const [record, setRecord] = useState<RememberDeviceRecord | null>(null);
  const [isWaiting, setIsWaiting] = useState(false);
  const isFetching = useSelector((state: ApplicationState) => state.signin.isFetching);

  useEffect(() => {
    readValidRecord().then(setRecord).catch(report('reading the remembered device'));
  }, []);

  useUndoLeftSignIn(isWaiting);
  useLoginDeeplink({
    isListenEffectLogin: isFocused && record !== null,
    onCallbackFinish(isSignedIn) {
      setIsWaiting(false);
      // The server hasn't refused the key if it was out of reach.
      const mayTryAgain = !isSignedIn && getState().signin.error === INVALID_RESPONSE;
      if (!mayTryAgain) setRecord(null);
      if (isSignedIn) return;
      if (!mayTryAgain) void removeValueRememberDevice();
      dispatch(onClearDataSignIn());
    },
  });

  if (isWaiting && !isFocused) setIsWaiting(false);

  return {
    isRemembered: record !== null,
    isReconnecting: isWaiting || isFetching,
    async reconnect() {
      if (!record) return;
      const { uuid, puk: secret, connectBy, dateLogout } = record;
      setIsWaiting(true);
      const isRecent = dayjs().diff(dateLogout, 'second') <= RECENT;
      await delay(isRecent ? CLOSING_MS : USUAL_MS);
      if (!isInSight.current) return;
      dispatch(getDeeplinkSigninRememberMe({ uuid, secret, connectBy: connectBy || '' }));
    },
  };
}
