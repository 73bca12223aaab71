import { useDispatch, useStore } from 'react-redux';

import { LIST_SIZE_USER, setGeolocation, type ApplicationState } from '@dmrdev/valtry';
import { tryWithPermission } from '@/app/helpers/permissions';
import { loadMissing } from '@/app/service/load-missing';
import { getPosition } from '@/platform/position';
import { storage } from '@/platform/storage';

import { loadOthers, loadRecommended } from './recommendations/lists';

interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Loads the lists and the perfect match anew. */
export function useReload(reloadMatch?: () => void) {
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();

  function getKnownPosition(): Coordinates | null {
    const { latitude, longitude } = store.getState().geolocation.geolocation;
    return latitude && longitude ? { latitude, longitude } : null;
  }

  function loadLists(position = getKnownPosition()) {
    loadMissing(store);
    const search = position ? { ...position, unit: 'DEG' as const } : undefined;
    const criteria = { start: 0, size: LIST_SIZE_USER, search };
    dispatch(loadRecommended(criteria, true));
    // The other lists leave out whoever is recommended.
    setTimeout(() => {
      for (const load of loadOthers) dispatch(load(criteria, true));
      reloadMatch?.();
    }, 100);
  }

  async function loadNearby() {
    const position = getKnownPosition() ? null : await getPosition();
    if (!position) return loadLists();
    const { latitude, longitude } = position.coords;
    void storage.setItem('lastFetchLocation', String(Math.floor(Date.now() / 1000)));
    dispatch(setGeolocation(position));
    loadLists({ latitude, longitude });
  }

  return {
    loadLists,
    /** Asks first whether the member may be located, if that is still open. */
    reload: () => void tryWithPermission('location', loadNearby, () => loadLists(null)),
  };
}
