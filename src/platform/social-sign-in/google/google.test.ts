import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { signIn } from './index.native.google';

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    hasPlayServices: jest.fn(),
    hasPreviousSignIn: jest.fn(() => false),
    signIn: jest.fn(),
    signOut: jest.fn(),
  },
}));

const google = jest.mocked(GoogleSignin);
const clients = { googleClientId: 'ours', appleServiceId: '', appleRedirect: '' };

test.each([
  ['a sign-in', { type: 'success', data: { idToken: 'hers' } }, 'hers'],
  ['one that was given up', { type: 'cancelled', data: null }, undefined],
])('after %s nobody stays signed in to Google', async (_case, answer, token) => {
  google.signIn.mockResolvedValue(answer as never);
  google.signOut.mockClear().mockRejectedValue(new Error('offline'));
  expect((await signIn(clients))?.token).toBe(token);
  expect(google.signOut).toHaveBeenCalledTimes(1);
});
