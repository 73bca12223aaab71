import { queryOptions, skipToken } from '@tanstack/react-query';
import { isAxiosError } from 'axios';

import type { Id, ProfileQuery } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { queryClient } from '@/app/service/query-client';

/** A link may carry anything, and the number goes into the paths of requests. */
export const readUuid = (uuid: unknown) =>
  (/^\d{1,15}$/.test(String(uuid)) && Number(uuid)) || undefined;

/** The server has answered that this profile isn't to be had; a lost session is something else. */
export function isRefusal(failure: unknown) {
  const status = (isAxiosError(failure) && failure.response?.status) || 0;
  return status >= 400 && status < 500 && ![401, 408, 429].includes(status);
}

/** The dictionary key of what the member is told. */
export function explainFailure(failure: unknown) {
  if (isRefusal(failure)) return 'profile_no_longer_active';
  return isAxiosError(failure) && !failure.response ? 'unable_connect' : 'error_try_again';
}

const asking = {
  refetchOnWindowFocus: false,
  retry: (failures: number, failure: Error) => failures < 1 && !isRefusal(failure),
} as const;

/** 5 and "5" are the same member. */
const keyOf = (uuid?: Id) => uuid && String(uuid);

export const profileQuery = (uuid?: Id, circumstances?: Omit<ProfileQuery, 'uuid'>) =>
  queryOptions({
    ...asking,
    queryKey: ['profile', keyOf(uuid)],
    queryFn: uuid
      ? () => VindaraClient.getInstance().getProfil({ ...circumstances, uuid })
      : skipToken,
  });

export const photosQuery = (uuid?: Id) =>
  queryOptions({
    ...asking,
    queryKey: ['profilePhoto', keyOf(uuid)],
    queryFn: uuid ? () => VindaraClient.getInstance().getProfilMedias(uuid) : skipToken,
  });

/**
 * Brings the profile on show up to date without a sign of loading, and not as another visit. Whoever is
 * gone since is asked for openly, so that the screen says so.
 */
export async function renewProfile(uuid?: Id) {
  const { queryKey } = profileQuery(uuid);
  if (!uuid || !queryClient.getQueryData(queryKey)) return;
  const client = VindaraClient.getInstance();
  try {
    const profile = await client.getProfil({ uuid, preload: true });
    if (profile) queryClient.setQueryData(queryKey, profile);
    queryClient.setQueryData(photosQuery(uuid).queryKey, await client.getProfilMedias(uuid));
  } catch (failure) {
    if (isRefusal(failure)) void queryClient.invalidateQueries({ queryKey });
  }
}

/** Nobody waits for the answer: a failure comes back as a value. */
export const sendSkip = (uuid: Id, source = '') =>
  void VindaraClient.getInstance().requestServer({
    type: 'skipProfile',
    uriVariables: { uuid },
    uriQueries: { source },
  });
