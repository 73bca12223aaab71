import { AccessToken, AuthenticationToken, LoginManager, Settings } from 'react-native-fbsdk-next';

import { tracking } from '../../tracking';
import type { Identity, OwnSignIn } from '../types';

async function readIdentity(isLimited: boolean): Promise<Identity | null> {
  if (isLimited) {
    const found = await AuthenticationToken.getAuthenticationTokenIOS();
    return found && { token: found.authenticationToken, permissions: [], isLimited };
  }
  const found = await AccessToken.getCurrentAccessToken();
  return found && { token: found.accessToken, permissions: found.permissions };
}

export const signIn: OwnSignIn = async () => {
  Settings.initializeSDK();
  const isLimited = !(await tracking.isAllowed());
  try {
    const { isCancelled } = await LoginManager.logInWithPermissions(
      ['public_profile', 'email'],
      isLimited ? 'limited' : 'enabled',
    );
    if (isCancelled) return null;
    const identity = await readIdentity(isLimited);
    if (!identity) throw new Error('Facebook gave no token');
    return identity;
  } finally {
    LoginManager.logOut();
  }
};
