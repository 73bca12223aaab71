import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  getSignin,
  report,
  setAuthInfo,
  type ApplicationState,
  type AuthInformation,
} from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useUndoLeftSignIn } from '@/app/hooks/use-undo-left-sign-in';
import { NavigationService } from '@/app/navigation/navigation-service';
import { followUpSignIn } from '@/app/service/after-sign-in';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import { toCredentials, type LoginType, type LoginValues } from './credentials';
import { keepLastLogin } from './last-login';

interface Submitted {
  loginType: LoginType;
  values: LoginValues;
}

interface SignInHandlers {
  /** Whatever came of it. */
  onEnd: () => void;
  /** The server takes the member's connection for a fraud. */
  onRefused: () => void;
  onError: (error: string) => void;
}

/** Signs in with a password, and brings in whoever has signed in on this screen in any way. */
export function useSignIn({ onEnd, onRefused, onError }: SignInHandlers) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { isFetching, error, fraud, signin } = useSelector(
    (state: ApplicationState) => state.signin,
  );
  const sent = useRef<Submitted>(undefined);

  async function enter({ uuid, token, puk }: AuthInformation, submitted?: Submitted) {
    const { loginType, values } = submitted ?? {};
    if (loginType && values)
      await keepLastLogin(loginType, values).catch(report('keeping the last login'));
    void LogService.sendLogAnalyticEvent(
      loginType === 'PHONE_NUMBER' ? ANALYTIC_EVENTS.LOGIN_PHONE : ANALYTIC_EVENTS.LOGIN_EMAIL,
    );
    await followUpSignIn(dispatch, signin).catch(report('following up a sign-in'));
    await NavigationService.init();
    dispatch(setAuthInfo({ uuid, token, puk }));
  }

  useUndoLeftSignIn();
  useOnChange(isFetching, (wasFetching) => {
    if (!wasFetching) return;
    const submitted = sent.current;
    sent.current = undefined;
    onEnd();
    // The sign-up, which lies over this screen, sees to its own sign-in.
    if (!isFocused) return;
    if (fraud) onRefused();
    else if (signin?.token && !error) void enter(signin, submitted);
    else onError(error);
  });

  return {
    // Until the signed-in screens are there.
    isSigningIn: isFetching || Boolean(signin?.token),
    signIn(loginType: LoginType, values: LoginValues) {
      if (isFetching) return;
      sent.current = { loginType, values };
      dispatch(getSignin(toCredentials(loginType, values)));
    },
  };
}
