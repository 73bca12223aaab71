import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';

import { serviceAddress } from '../service-link/address';
import { buildRequest, readIdentity } from './request';
import type { SocialSignIn } from './types';

export type { Identity, IdentityProvider } from './types';

export const socialSignIn: SocialSignIn = {
  isAvailable: () => serviceAddress !== undefined,
  async signIn(provider) {
    const returnTo = createURL('identity');
    const { url, state } = buildRequest(provider, returnTo);
    const result = await openAuthSessionAsync(url, returnTo);
    if (result.type !== 'success') return null;
    return readIdentity(new URLSearchParams(result.url.split('?')[1]), state);
  },
};
