import { useDispatch, useSelector } from 'react-redux';

import { displayError, type ApplicationState } from '@dmrdev/valtry';

import { NavigationService } from '../navigation/navigation-service';
import { restoreSession } from '@/app/service/restore-session';
import { followUpSignIn } from '../service/after-sign-in';
import { getDico } from './use-dictionary';
import { useOnChange } from './use-on-change';

interface LoginDeeplinkOptions {
  /** The caller has started a sign-in and waits for its end. */
  isListenEffectLogin: boolean;
  /** Told once whether the member is signed in now. */
  onCallbackFinish: (isSignedIn: boolean) => void;
}

/** Finishes a sign-in that needed no form: from a link, or of a remembered device. */
export function useLoginDeeplink({ isListenEffectLogin, onCallbackFinish }: LoginDeeplinkOptions) {
  const dispatch = useDispatch();
  const { isFetching, fraud, error, signin } = useSelector(
    (state: ApplicationState) => state.signin,
  );

  async function finish() {
    await followUpSignIn(dispatch, signin, { needsToken: true });
    return restoreSession(dispatch);
  }

  useOnChange(isFetching, (wasFetching) => {
    if (!wasFetching || !isListenEffectLogin) return;
    if (!fraud && !error)
      return void finish().then(onCallbackFinish, () => onCallbackFinish(false));
    onCallbackFinish(false);
    if (fraud) NavigationService.navigate('VPN', { referrer: 'signin' });
    else dispatch(displayError(getDico(error)));
  });
}
