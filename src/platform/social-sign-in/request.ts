import { serviceAddress } from '../service-link/address';
import type { Identity, IdentityProvider } from './types';

/** The page on which the member chooses an account. `state` ties its answer to this request. */
export function buildRequest(provider: IdentityProvider, returnTo: string, isLimited = false) {
  const state = Math.random().toString(36).slice(2);
  const query = new URLSearchParams({
    provider,
    state,
    returnTo,
    ...(isLimited && { limited: '1' }),
  });
  return { state, url: `${serviceAddress}/lab/identities?${query}` };
}

export function readIdentity(answer: URLSearchParams, state: string): Identity | null {
  const token = answer.get('token');
  if (!token || answer.get('state') !== state) return null;
  return { token, permissions: answer.get('permissions')?.split(',') ?? [] };
}
