import { useQueryClient, type QueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import {
  addVisitedUser,
  getMyProfile,
  ListUserService,
  updateVisit,
  type ApplicationState,
} from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';

const PROFILES_KEPT = 8;

/** An evening of browsing must not fill the phone's memory. */
function forgetOldProfiles(queries: QueryClient) {
  const cache = queries.getQueryCache();
  for (const key of ['profile', 'profilePhoto']) {
    const unused = cache.findAll({ queryKey: [key] }).filter((one) => !one.getObserversCount());
    for (const query of unused.slice(0, -PROFILES_KEPT)) cache.remove(query);
  }
}

/** Counts each member who comes on display, here and at the server. */
export function useVisit(uuid?: number, isBack?: boolean) {
  const { dispatch, getState } = useStore<ApplicationState>();
  const queries = useQueryClient();

  const record = useEffectEvent(async (visited: number) => {
    const client = VindaraClient.getInstance();
    const source = ListUserService.getCurrentList();
    dispatch(addVisitedUser(visited));
    void client.updateVisit(visited, source);
    updateVisit(visited).catch(() => {});
    forgetOldProfiles(queries);
    if (!isBack) return;
    const uriVariables = { uuid: visited };
    await client.requestServer({ type: 'profileBack', uriVariables, payload: { source } });
    // Only now does the server count one second chance less.
    const me = getState().monprofil.monprofil.uuid;
    if (me) dispatch(getMyProfile(me));
  });

  useEffect(() => {
    if (uuid) void record(uuid);
  }, [uuid]);
}
