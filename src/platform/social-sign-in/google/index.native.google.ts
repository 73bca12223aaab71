import { GoogleSignin } from '@react-native-google-signin/google-signin';

import type { OwnSignIn } from '../types';

export const signIn: OwnSignIn = async ({ googleClientId }) => {
  GoogleSignin.configure({ webClientId: googleClientId });
  await GoogleSignin.hasPlayServices();
  // Else the account of the last time is taken without a question.
  if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
  const { data } = await GoogleSignin.signIn();
  return data && { token: data.idToken ?? '', permissions: [] };
};
