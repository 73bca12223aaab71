import type { Store } from 'redux';

import { getMyPictures, type ApplicationState } from '@dmrdev/valtry';
import { picturesRetry } from '@/app/helpers/pictures-retry';

/** Asks again for what a session's start failed to bring, as it does without a network. */
export function loadMissing({ dispatch, getState }: Store<ApplicationState>) {
  picturesRetry.emit();
  const { auth, monprofil: mine } = getState();
  if (!auth.uuid || mine.isFetching || mine.isFetchingMedias) return;
  if (!mine.monprofil.uuid) dispatch({ type: 'START_UP_RN' });
  else if (!mine.arePhotosKnown) dispatch(getMyPictures(auth.uuid));
}
