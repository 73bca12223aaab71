import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearAuthInfo,
  getDeeplinkSignin,
  getSigninAttempt,
  report,
  setDeeplinkPushNotification,
} from '@dmrdev/valtry';
import { selectIsDown } from '@/app/service/is-down';
import { engagement } from '@/platform/engagement';
import { links } from '@/platform/links';
import { push } from '@/platform/push';

import { useLoginDeeplink } from '@/app/hooks/use-login-deeplink';
import { handleDeeplink } from '@/app/navigation/links/handle-deeplink';
import { takeLaunchLink } from '@/app/navigation/links/launch-link';
import { onPressedLink } from '@/app/navigation/links/open-address';
import { NavigationService } from '@/app/navigation/navigation-service';

interface Link {
  url: string;
  isShown?: boolean;
}

/**
 * Follows the links that reach the app. They wait for the screens, and for the sign-in that one of
 * them may cause; true while that is under way.
 */
export function useLinks({ hasScreens, mustUpdate }: { hasScreens: boolean; mustUpdate: boolean }) {
  const dispatch = useDispatch();
  const isDown = useSelector(selectIsDown);
  const [launch] = useState(() => (mustUpdate ? undefined : takeLaunchLink()));
  const [credentials, setCredentials] = useState(launch?.credentials);
  const waiting = useRef<Link[]>(launch ? [launch] : []);
  const isSigningIn = credentials !== undefined;
  const canFollow = hasScreens && !isSigningIn && !isDown && !mustUpdate;

  useEffect(() => {
    if (!credentials) return;
    dispatch(getSigninAttempt(true));
    dispatch(getDeeplinkSignin(credentials));
  }, [credentials, dispatch]);

  useLoginDeeplink({
    isListenEffectLogin: isSigningIn,
    onCallbackFinish(isSignedIn) {
      // Maintenance refuses nobody: the link tries again after it.
      if (!isSignedIn && !isDown) waiting.current = [];
      setCredentials(undefined);
    },
  });

  const follow = useEffectEvent((...arrived: Link[]) => {
    waiting.current.push(...arrived);
    if (!canFollow) return;
    for (const link of waiting.current.splice(0))
      handleDeeplink({
        ...link,
        setDeeplink: (code) => dispatch(setDeeplinkPushNotification(code)),
        navigatePublicScreen() {
          dispatch(clearAuthInfo());
          NavigationService.navigate('HomeStack', { screen: 'Login', pop: true }, { pop: true });
        },
        handleLoginDeeplink(uuid, secret) {
          waiting.current.push(link);
          setCredentials((running) => running ?? { uuid, secret });
        },
      }).catch(report('following a link'));
  });
  useEffect(() => follow(), [canFollow]);
  useEffect(() => links.onLink((url) => follow({ url })), []);
  useEffect(() => onPressedLink((url) => follow({ url })), []);
  useEffect(
    () =>
      push.onOpened((tap) => {
        const url = engagement.linkOf(tap);
        if (url) follow({ url });
      }),
    [],
  );

  return isSigningIn;
}
