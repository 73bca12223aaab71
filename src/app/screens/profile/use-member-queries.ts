import { useNavigation } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { Id, ProfileQuery, Utilisateur } from '@dmrdev/valtry';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { onNetworkChange } from '@/platform/network';

import { photosQuery, profileQuery } from './queries';

/** The profile and the photos of the member on display, kept up to date. */
export function useMemberQueries(
  uuid: Id | undefined,
  circumstances: Omit<ProfileQuery, 'uuid'>,
  staleTime = 0,
) {
  const queries = useQueryClient();
  const options = profileQuery(uuid, circumstances);
  const { data, error, isFetching } = useQuery({ ...options, staleTime });
  const { data: photos } = useQuery({ ...photosQuery(uuid), staleTime });
  const keys = [options.queryKey, photosQuery(uuid).queryKey];

  function refetchProfile() {
    for (const queryKey of keys) void queries.invalidateQueries({ queryKey });
  }

  function refetchStale() {
    for (const queryKey of keys)
      void queries.refetchQueries(
        { queryKey, type: 'active', stale: true },
        { cancelRefetch: false },
      );
  }

  const navigation = useNavigation();
  const refetchOnFocus = useEffectEvent(refetchStale);
  // Not `useIsFocused`: that would draw the whole profile at each change of tab.
  useEffect(() => navigation.addListener('focus', () => refetchOnFocus()), [navigation]);
  useRequestDone('postAgeFilter', refetchProfile);

  const tryAgain = useEffectEvent(refetchProfile);
  useEffect(() => {
    if (error) return onNetworkChange(({ isConnected }) => isConnected && tryAgain());
  }, [error]);

  return {
    /** Null when the server had nothing to say. */
    loaded: data,
    error,
    photos,
    isFetchingProfile: isFetching,
    refetchProfile,
    setProfile: (profile: Utilisateur) => void queries.setQueryData(options.queryKey, profile),
  };
}
