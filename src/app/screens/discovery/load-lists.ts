import type { Store } from 'redux';

import {
  LIST_SIZE_USER,
  renewHighlightedInvitations,
  setGeolocation,
  type ApplicationState,
} from '@dmrdev/valtry';
import { tryWithPermission } from '@/app/helpers/permissions';
import { perfectMatchQuery } from '@/app/hooks/use-perfect-match-query';
import { loadMissing } from '@/app/service/load-missing';
import { queryClient } from '@/app/service/query-client';
import { permissions } from '@/platform/permissions';
import { getPosition } from '@/platform/position';
import { storage } from '@/platform/storage';

import { areListsFresh, haveListsCome, loadOthers, loadRecommended } from './recommendations/lists';

type AppStore = Store<ApplicationState>;

interface Coordinates {
  latitude: number;
  longitude: number;
}

function getKnownPosition(store: AppStore): Coordinates | null {
  const { latitude, longitude } = store.getState().geolocation.geolocation;
  return latitude && longitude ? { latitude, longitude } : null;
}

/** Loads anew what stands on the page: the lists, the perfect match, the unread invitations. */
export function loadLists(store: AppStore, position = getKnownPosition(store)) {
  loadMissing(store);
  store.dispatch(renewHighlightedInvitations());
  const search = position ? { ...position, unit: 'DEG' as const } : undefined;
  const criteria = { start: 0, size: LIST_SIZE_USER, search };
  store.dispatch(loadRecommended(criteria, true));
  // The other lists leave out whoever is recommended.
  setTimeout(() => {
    for (const load of loadOthers) store.dispatch(load(criteria, true));
    const { geolocation } = store.getState().geolocation;
    void queryClient.prefetchQuery({ ...perfectMatchQuery(geolocation), retry: 1 });
  }, 100);
}

async function loadNearby(store: AppStore) {
  const position = getKnownPosition(store) ? null : await getPosition();
  if (!position) return loadLists(store);
  const { latitude, longitude } = position.coords;
  void storage.setItem('lastFetchLocation', String(Math.floor(Date.now() / 1000)));
  store.dispatch(setGeolocation(position));
  loadLists(store, { latitude, longitude });
}

const LONGEST_QUESTION = 4000;
let isLeftOpen = false;

/**
 * Asks whether the member may be located, if that is still open. Whoever leaves a browser's question
 * open finds people, too, and waits for it no second time; a late yes counts from the next load on.
 */
export async function tryLocating(
  { getState }: AppStore,
  onGranted: () => unknown,
  onDenied: () => unknown,
) {
  if (isLeftOpen && (await permissions.check('location')) === 'denied') return onDenied();
  let isSettled = false;
  const once = (load: () => unknown) => () => {
    if (isSettled) return;
    isSettled = true;
    return load();
  };
  const goOn = once(() => {
    isLeftOpen = true;
    return getState().auth.token && onDenied();
  });
  if (permissions.canStayOpen) setTimeout(goOn, LONGEST_QUESTION);
  await tryWithPermission('location', once(onGranted), once(onDenied));
  isLeftOpen = false;
}

export const reloadNearby = (store: AppStore) =>
  void tryLocating(
    store,
    () => loadNearby(store),
    () => loadLists(store, null),
  );

/** Whoever was only away for a moment finds the members in their places. */
const OLD_SECONDS = 300;

/** For a return to the app, which the end of that question is, too. */
export function renewLists(store: AppStore) {
  const state = store.getState();
  if (haveListsCome(state) && !areListsFresh(state, OLD_SECONDS)) loadLists(store);
}
