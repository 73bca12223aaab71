import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

import type { OwnSignIn } from '../types';

const { EMAIL, FULL_NAME } = AppleAuthenticationScope;

/** Giving up is a failure here, and the system has told the member of the others. */
export const signIn: OwnSignIn = () =>
  signInAsync({ requestedScopes: [EMAIL, FULL_NAME] }).then(
    ({ identityToken }) => ({ token: identityToken ?? '', permissions: [] }),
    () => null,
  );
