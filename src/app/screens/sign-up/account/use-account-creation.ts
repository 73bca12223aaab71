import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import {
  clearCheckGoogleApple,
  getRegistration,
  getSigninSuccess,
  report,
  setAuthInfo,
  type ApplicationState,
  type AuthInformation,
} from '@dmrdev/valtry';
import { REACTIVATION_TYPE } from '@/app/constants/tables';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { selectIsSigningIn, useUndoLeftSignIn } from '@/app/hooks/use-undo-left-sign-in';
import { valueLocal } from '@/app/i18n';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { Navigation } from '@/app/navigation/routes';
import type { SocialService } from '@/app/screens/login/social/providers';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { registerDevice } from '@/app/service/register-device';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';

import { forgetAnswers, useAnswer, useNoWayBack } from '../steps';

const COMEBACK_EVENTS: Partial<Record<string, string>> = {
  [REACTIVATION_TYPE.SUSPENDED]: ANALYTIC_EVENTS.REACTIVATION_SUSPENSION_SIGNUP,
  [REACTIVATION_TYPE.EXISTED]: ANALYTIC_EVENTS.REACTIVATION_EXISTING_ACCOUNT,
  [REACTIVATION_TYPE.DELETED]: ANALYTIC_EVENTS.REACTIVATION_DELETION_SIGNUP,
};

function logComeback(reason: string) {
  if (reason === REACTIVATION_TYPE.DELETED) void LogService.reactivationUser();
  const event = COMEBACK_EVENTS[reason];
  if (event) void LogService.sendLogAnalyticEvent(event);
}

/** On the day of the sign-up a man is told of his free invitations. */
function noteRegistration({ uuid, entity }: AuthInformation) {
  const record = { dateCreate: dayjs().format('YYYY-MM-DD HH:mm:ss'), uuid, entity };
  void storage.setItem('register_success_free_invitation', JSON.stringify(record));
}

/**
 * Follows an outside account from its check to the sign-in. A new one is registered with the
 * answers so far and goes on to the photos; one that is known brings its old account back.
 */
export function useAccountCreation(onSignedIn: () => void) {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const isBusy = useSelector(selectIsSigningIn);
  const signin = useSelector((state: ApplicationState) => state.signin);
  // Set once the server has called an outside account new: whatever it opens is new, too.
  const [newEmail, setEmail] = useAnswer<string>('signUpEmail');
  const [pressed, setPressed] = useState<SocialService | ''>('');
  // Calling it off forgets the answers, so Back waits for the server.
  useNoWayBack(isBusy);
  useUndoLeftSignIn();

  useRequestDone('checkGoogleApple', async ({ data }) => {
    const { email, authid } = data?.new_user ?? {};
    if (!data?.success || !email || !authid) return;
    setEmail(email);
    const [language, device_uuid] = await Promise.all([valueLocal(), device.getUniqueId()]);
    dispatch(clearCheckGoogleApple());
    dispatch(getRegistration({ deviceOS: 'android', language, auth_id: authid, device_uuid }));
  });

  function comeBack(session: AuthInformation, reason: string) {
    logComeback(reason);
    // The first screen greets the member according to the reason.
    dispatch(getSigninSuccess({ ...session, comeback_from: reason }));
    dispatch(setAuthInfo({ uuid: session.uuid, token: session.token, puk: session.puk }));
  }

  function enter(session: AuthInformation) {
    const oldAccount = store.getState().checkGoogleApple.data?.reactivate_user;
    void NavigationService.init();
    registerDevice(dispatch).catch(report('registering the device'));
    onSignedIn();
    dispatch(forgetAnswers());
    dispatch(clearCheckGoogleApple());
    // An account whose registration had no answer is found as an old one at the next try.
    const isNew = Boolean(newEmail) && session.email === newEmail;
    if (oldAccount && !isNew) return comeBack(session, session.comeback_from || oldAccount.reason);
    noteRegistration(session);
    navigation.replace('RegisterInfo');
  }

  useOnChange(signin.isFetching, (wasFetching) => {
    if (!wasFetching || !navigation.isFocused()) return;
    if (signin.fraud) {
      dispatch(forgetAnswers());
      navigation.navigate('VPN', { referrer: 'signin' });
    } else if (signin.signin?.uuid && !signin.error) enter(signin.signin);
  });

  return {
    isBusy,
    propsFor: (service: SocialService) => ({
      register: true,
      loading: isBusy && pressed === service,
      onClickButton: (hasStarted: boolean) => setPressed(hasStarted ? service : ''),
    }),
  };
}
