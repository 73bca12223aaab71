import { createURL } from 'expo-linking';
import { getTrackingPermissionsAsync, isAvailable } from 'expo-tracking-transparency';
import { openAuthSessionAsync } from 'expo-web-browser';

import { deviceOS } from '../device';
import { serviceAddress } from '../service-link/address';
import { buildRequest, readIdentity } from './request';
import type { SocialSignIn } from './types';

export type { Identity, IdentityProvider } from './types';

/** Only an iPhone asks its owner about that. */
const refusesTracking = async () =>
  deviceOS === 'ios' && isAvailable() && !(await getTrackingPermissionsAsync()).granted;

export const socialSignIn: SocialSignIn = {
  isAvailable: () => serviceAddress !== undefined,
  async signIn(provider) {
    const returnTo = createURL('identity');
    const isLimited = provider === 'facebook' && (await refusesTracking());
    const { url, state } = buildRequest(provider, returnTo, isLimited);
    const result = await openAuthSessionAsync(url, returnTo);
    if (result.type !== 'success') return null;
    const identity = readIdentity(new URLSearchParams(result.url.split('?')[1]), state);
    return identity && { ...identity, isLimited };
  },
};
