import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';

import { openSessionStore } from '@dmrdev/valtry/core/stored-session';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { toNumber, type ApplicationState } from '@dmrdev/valtry';
import { hasSession } from '@/app/helpers/session';

type Position = ApplicationState['geolocation']['geolocation'];

async function loadPerfectMatch(position: Position) {
  if (!(await hasSession())) return null;
  const store = openSessionStore();
  const search = { ...position, unit: 'DEG' };
  const reply = await VindaraClient.getInstance().getPerfectMatchUsers({
    start: 0,
    size: 10,
    search,
  });
  // A failure must not count as a day without matches.
  if ('errors' in reply) throw new Error(reply.errors?.[0]?.message);
  // Throws when the member has left meanwhile.
  void store({
    perfectMatchCount: reply.data?.length ?? 0,
    perfectMatchNext: toNumber(reply.resetTime),
  });
  return reply;
}

export const perfectMatchQuery = (position: Position) => ({
  queryKey: ['perfect-match-users', position],
  queryFn: () => loadPerfectMatch(position),
});

/** The day's perfect match. One screen loads it; others read along with `enabled` false. */
export function usePerfectMatchQuery({ enabled = true } = {}) {
  const position = useSelector((state: ApplicationState) => state.geolocation.geolocation);
  const { data, isFetching, isPending, isError, refetch } = useQuery({
    ...perfectMatchQuery(position),
    enabled,
    retry: 1,
    // Each position is a question of its own; the old answer stands until the new one is there.
    placeholderData: keepPreviousData,
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
  return {
    perfectMatchUsers: data?.data,
    resetTime: toNumber(data?.resetTime),
    // Whoever only reads along is drawn before the loading begins.
    isFetching: isFetching || isPending,
    isError,
    refetch,
  };
}
