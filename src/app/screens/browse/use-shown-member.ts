import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  getMyProfileSuccess,
  ListUserService,
  toNumber,
  Utilisateur,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useOnValue } from '@/app/hooks/use-on-change';
import { useRequestDone } from '@/app/hooks/use-request-done';
import type { SearchRouteParams } from '@/app/navigation/params';
import { preloadPhotos, useFreeScreen } from '@/app/screens/profile/body/frames';
import { photosQuery, profileQuery } from '@/app/screens/profile/queries';
import { useMemberQueries } from '@/app/screens/profile/use-member-queries';
import { whenIdle } from '@/platform/idle';

import { findNext, selectEntries } from './lists';

const staleTime = 15 * 60_000;

/** A step here draws the screen anew anyway; one from another tab waits until that tab is painted. */
const onMove = (redraw: () => void) => ListUserService.onMove(() => whenIdle(redraw));

/** The member on display; the next one is fetched meanwhile, photos included. */
export function useShownMember({ uuid, guest, isBack }: SearchRouteParams) {
  const cursor = useSyncExternalStore(onMove, ListUserService.getNavigateInfo);
  const source = cursor.list;
  const { loaded, ...queried } = useMemberQueries(uuid, { source, isBack }, staleTime);

  const next = useSelector((state: ApplicationState) => {
    const entries = selectEntries(state, source);
    return entries[findNext(entries, cursor, uuid)]?.uuid;
  });
  const ahead = { staleTime, enabled: Boolean(uuid) && !queried.isFetchingProfile };
  const nextProfile = useQuery({ ...profileQuery(next, { source, preload: true }), ...ahead }).data;
  const nextPhotos = useQuery({ ...photosQuery(next), ...ahead }).data;
  const screen = useFreeScreen();
  useEffect(() => {
    if (nextProfile && nextPhotos) preloadPhotos(nextPhotos, nextProfile.photoPrivate, screen);
  }, [nextPhotos, nextProfile, screen]);

  // Every profile tells the viewer's own count, and the one fetched ahead tells the newest.
  const told = nextProfile?.visitProfileRemain ?? loaded?.visitProfileRemain;
  const visitsLeft = told == null ? undefined : toNumber(told);
  useOwnVisitCount(visitsLeft);
  const queries = useQueryClient();
  useRequestDone('statistic', ({ statistic }) => {
    const visitProfileRemain = statistic.visit_profile_remain;
    if (!visitProfileRemain || toNumber(visitProfileRemain) === visitsLeft) return;
    // A new day has begun: none of those fetched before knows of it.
    queries.setQueriesData<Utilisateur | null>(
      { queryKey: ['profile'] },
      (held) => held && new Utilisateur({ ...held, visitProfileRemain }),
    );
  });

  return {
    ...queried,
    source,
    cursor,
    visitsLeft,
    profile: loaded ?? guest,
    isLoaded: Boolean(loaded),
    isLast: !next,
  };
}

/** Other screens read the count in the member's own profile. */
function useOwnVisitCount(visitProfileRemain?: number) {
  const store = useStore<ApplicationState>();
  useOnValue(visitProfileRemain, () => {
    if (visitProfileRemain === undefined) return;
    const me = store.getState().monprofil.monprofil;
    if (me.uuid && !me.premium && me.visitProfileRemain !== visitProfileRemain)
      store.dispatch(getMyProfileSuccess(new Utilisateur({ ...me, visitProfileRemain })));
  });
}
