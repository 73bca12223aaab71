import { useQueryClient, type QueryClient } from '@tanstack/react-query';
import { useStore } from 'react-redux';

import {
  addVisitedUser,
  getMyProfile,
  ListUserService,
  report,
  updateVisit,
  type ApplicationState,
  type Id,
} from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { useOnValue } from '@/app/hooks/use-on-change';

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
export function useVisit(uuid?: Id, isBack?: boolean) {
  const { dispatch, getState } = useStore<ApplicationState>();
  const queries = useQueryClient();

  useOnValue(uuid, async () => {
    if (!uuid) return;
    const client = VindaraClient.getInstance();
    const source = ListUserService.getCurrentList();
    dispatch(addVisitedUser(uuid));
    void client.updateVisit(uuid, source);
    updateVisit(uuid).catch(report('counting a visit'));
    forgetOldProfiles(queries);
    if (!isBack) return;
    const uriVariables = { uuid };
    await client.requestServer({ type: 'profileBack', uriVariables, payload: { source } });
    // Only now does the server count one second chance less.
    const me = getState().monprofil.monprofil.uuid;
    if (me) dispatch(getMyProfile(me));
  });
}
