import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';

import { getDeeplinkSignin, getSigninAttempt, type LinkCredentials } from '@dmrdev/valtry';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { useLoginDeeplink } from '@/app/hooks/use-login-deeplink';
import { readCredentials, takeLaunchCredentials } from '@/app/navigation/sign-in-link';

/** Signs in whoever follows a link of the service's e-mails; true while that is under way. */
export function useLinkSignIn() {
  const dispatch = useDispatch();
  const [credentials, setCredentials] = useState<LinkCredentials | null>(takeLaunchCredentials);
  const isListenEffectLogin = credentials !== null;
  useLoginDeeplink({ isListenEffectLogin, onCallbackFinish: () => setCredentials(null) });

  useEffect(() => {
    if (!credentials) return;
    dispatch(getSigninAttempt(true));
    dispatch(getDeeplinkSignin(credentials));
  }, [credentials, dispatch]);

  const follow = useEffectEvent(async (link: string) => {
    const found = readCredentials(link);
    if (found && !(await storage.getItem('token'))) setCredentials(found);
  });
  useEffect(() => links.onLink((link) => void follow(link)), []);

  return isListenEffectLogin;
}
