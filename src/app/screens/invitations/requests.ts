import type { Store } from 'redux';

import { getStatistic, type ApplicationState } from '@dmrdev/valtry';
import { CONSTANTS } from '@/app/constants/links';
import { needsPass, type Viewer } from '@/app/hooks/use-viewer';

/** Keeps the number of free invitations true for whoever has to count them. */
export function loadFreeInvitations({ dispatch }: Store<ApplicationState>, viewer: Viewer) {
  const request = needsPass(viewer) && getStatistic(true, CONSTANTS.WEBAPP_TYPE_ANDROID);
  if (request) dispatch(request);
}

/** An answer, a block or a report is on its way; there is one at a time. */
export const isBusy = (state: ApplicationState) =>
  state.updateContactRequests.isFetching ||
  state.blockPerson.isFetching ||
  state.reportedUser.isFetching;
