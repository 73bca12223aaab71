import type { Dispatch, Store } from 'redux';

import { LIST_SIZE_USER, report, setGeolocation, type ApplicationState } from '@dmrdev/valtry';
import { permissions } from '@/platform/permissions';
import { getPosition } from '@/platform/position';
import { storage, type StoredKey } from '@/platform/storage';

import { isGranted } from '@/app/helpers/permissions';
import { perfectMatchQuery } from '@/app/hooks/use-perfect-match-query';
import { tryLocating } from '@/app/screens/discovery/load-lists';
import {
  hasListedMembers,
  isLoadingLists,
  loadOthers,
  loadRecommended,
} from '@/app/screens/discovery/recommendations/lists';
import { queryClient } from '@/app/service/query-client';

const DAY = 86_400;

interface Coordinates {
  latitude: number;
  longitude: number;
}

const readNumbers = async (...keys: StoredKey[]) =>
  (await Promise.all(keys.map(storage.getItem))).map(Number);

/** Where the member is; the device is asked once a day. */
async function findPosition(): Promise<Coordinates | undefined> {
  const now = Math.floor(Date.now() / 1000);
  const [lastFix, latitude, longitude] = await readNumbers(
    'lastFetchLocation',
    'latitude',
    'longitude',
  );
  if (now - lastFix < DAY) return latitude && longitude ? { latitude, longitude } : undefined;
  const position = await getPosition();
  if (position) await storage.setItem('lastFetchLocation', String(now));
  return position?.coords;
}

function loadLists(dispatch: Dispatch, position?: Coordinates) {
  const search = position && { ...position, unit: 'DEG' as const };
  for (const load of [loadRecommended, ...loadOthers])
    dispatch(load({ start: 0, size: LIST_SIZE_USER, search }, true));
}

async function loadListsNearby(dispatch: Dispatch) {
  const found = await findPosition().catch(report('locating the member', undefined));
  const position = found && { latitude: found.latitude, longitude: found.longitude };
  if (position) dispatch(setGeolocation({ coords: position }));
  loadLists(dispatch, position);
  return position;
}

async function loadWithoutAsking(dispatch: Dispatch) {
  const permission = await permissions.check('location');
  // The system's question comes when there is a screen behind it.
  if (permission === 'denied') return;
  const position = isGranted(permission) ? await loadListsNearby(dispatch) : loadLists(dispatch);
  void queryClient.prefetchQuery(perfectMatchQuery(position ?? {}));
}

let early: Promise<void> | undefined;

/** Whoever comes back has their first tab loaded while its screen is still being built. */
export const loadEarly = (dispatch: Dispatch) => {
  early = loadWithoutAsking(dispatch).catch(report('loading the first tab early'));
};

/** Loads the lists of the first tab once it is settled whether the member may be located. */
export async function loadFirstLists(store: Store<ApplicationState>, onSettled: () => void) {
  await early;
  const { dispatch, getState } = store;
  const hasBegun = () => isLoadingLists(getState()) || hasListedMembers(getState());
  if (hasBegun()) return onSettled();
  const settle = (load: () => unknown) => () => {
    onSettled();
    return load();
  };
  await tryLocating(
    store,
    settle(() => loadListsNearby(dispatch)),
    // Discovery may show people by now.
    settle(() => hasBegun() || loadLists(dispatch)),
  );
}
