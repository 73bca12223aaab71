import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { ENDPOINTS, type ContactRequest, type Id, type Message } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';

import { tellsOnly } from './thread-rules';

const PAGE = ENDPOINTS.DESTIN.REQUESTS_QUERY_SIZE;

/** What a man said when he invited the women who accepted, by their uuids. */
async function loadOwnWords(count: number) {
  const client = VindaraClient.getInstance();
  const starts = Array.from({ length: Math.ceil(count / PAGE) }, (_, page) => page * PAGE);
  const pages = await Promise.all(
    starts.map((start) => client.getContactRequests({ start, filter: 'accepted' })),
  );
  return Object.fromEntries(
    pages
      .flatMap((page): ContactRequest[] => (Array.isArray(page) ? page : []))
      .map(({ from, message = '' }) => [from?.uuid, message]),
  ) as Record<Id, string | undefined>;
}

/**
 * Tells which conversations hold nothing that a pass would uncover. Their rows don't say who wrote
 * last, but each accepted invitation has begun one of them.
 */
export function useOwnWords(isNeeded: boolean, threads: readonly Message[]) {
  const count = threads.length;
  const { data: words = {} } = useQuery({
    queryKey: ['own words', count],
    queryFn: () => loadOwnWords(count),
    enabled: isNeeded && count > 0,
    placeholderData: keepPreviousData,
    staleTime: Infinity,
  });
  return (thread: Message) => tellsOnly(thread, words[thread.user.uuid ?? 0]);
}
