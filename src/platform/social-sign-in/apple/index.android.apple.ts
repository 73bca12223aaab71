import { appleAuthAndroid } from '@invertase/react-native-apple-authentication';

import type { OwnSignIn } from '../types';

/** Apple's web page, in a window of the app. Closing it is a failure here. */
export const signIn: OwnSignIn = ({ appleServiceId, appleRedirect }) => {
  appleAuthAndroid.configure({
    clientId: appleServiceId,
    redirectUri: appleRedirect,
    scope: appleAuthAndroid.Scope.ALL,
    responseType: appleAuthAndroid.ResponseType.ALL,
  });
  return appleAuthAndroid.signIn().then(
    ({ id_token }) => ({ token: id_token ?? '', permissions: [] }),
    () => null,
  );
};
