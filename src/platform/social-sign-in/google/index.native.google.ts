import { GoogleSignin } from '@react-native-google-signin/google-signin';

import type { OwnSignIn } from '../types';

export const signIn: OwnSignIn = async ({ googleClientId }) => {
  GoogleSignin.configure({ webClientId: googleClientId });
  await GoogleSignin.hasPlayServices();
  // One that the app was closed over; its account would be taken without a question.
  if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
  try {
    const { data } = await GoogleSignin.signIn();
    return data && { token: data.idToken ?? '', permissions: [] };
  } finally {
    GoogleSignin.signOut().catch(() => {});
  }
};
