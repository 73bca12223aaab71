import { useState } from 'react';

import type { usePerfectMatchQuery } from '@/app/hooks/use-perfect-match-query';

import { MatchCard } from './MatchCard';
import { MatchPlaceholder } from './MatchPlaceholder';
import { PerfectMatchCountDown } from './PerfectMatchCountDown';
import { TryAgain } from './TryAgain';

interface PerfectMatchProps {
  query: ReturnType<typeof usePerfectMatchQuery>;
  onRetry: () => void;
}

/** The members whom the service picked for today, or the time until it picks again. */
export function PerfectMatch({ query, onRetry }: PerfectMatchProps) {
  const { isFetching, isError, refetch } = query;
  const [answer, setAnswer] = useState(query);
  // What was there stays until a newer answer comes, also when a request fails.
  const isNewer =
    query.perfectMatchUsers !== answer.perfectMatchUsers || query.resetTime !== answer.resetTime;
  if (query.perfectMatchUsers && isNewer) setAnswer(query);

  const matches = (answer.perfectMatchUsers ?? []).flatMap((member) => member ?? []);
  const hasFailed = isError && !isFetching;
  return (
    <>
      {matches[0]?.uuid ? (
        <MatchCard matches={matches} />
      ) : isFetching ? (
        <MatchPlaceholder />
      ) : (
        <PerfectMatchCountDown refresh={refetch} resetTime={answer.resetTime} />
      )}
      {hasFailed && <TryAgain onPress={onRetry} />}
    </>
  );
}
