import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';

import { tracking } from '../tracking';
import { buildRequest, readIdentity } from './request';
import type { AskStandIn } from './types';

export const askStandIn: AskStandIn = async (provider) => {
  const returnTo = createURL('identity');
  const isLimited = provider === 'facebook' && !(await tracking.isAllowed());
  const { url, state } = buildRequest(provider, returnTo, isLimited);
  const result = await openAuthSessionAsync(url, returnTo);
  if (result.type !== 'success') return null;
  const identity = readIdentity(new URLSearchParams(result.url.split('?')[1]), state);
  return identity && { ...identity, isLimited };
};
