import type { Store } from 'redux';

import {
  getDiscoveryGetUsers,
  isMember,
  LIST_SIZE_USER,
  LIST_USER,
  sameId,
  type ApplicationState,
  type Id,
  type ListUser,
  type NavigateInfo,
  type Utilisateur,
} from '@dmrdev/valtry';
import { LISTS } from '@/app/screens/discovery/recommendations/lists';
import { whenState } from '@/app/service/when-state';

const NOBODY: Utilisateur[] = [];

const findList = (kind?: ListUser) => LISTS.find(({ type }) => type === kind);

export function selectEntries(state: ApplicationState, kind?: ListUser) {
  const list = findList(kind);
  if (list) return state[list.slice].data;
  return kind === LIST_USER.SEARCH ? state.discovery.profils : NOBODY;
}

/** The action that lengthens a list, unless it has ended or is being lengthened. */
export function askNextPage(state: ApplicationState, kind?: ListUser) {
  const list = findList(kind);
  if (list) {
    const { criteria, error, isFetching, lastFetch } = state[list.slice];
    // These lists hold the criteria of a failed page, too: it is asked for again.
    const start = criteria.start + (error && criteria.start ? 0 : LIST_SIZE_USER);
    return !isFetching && lastFetch.length ? list.load({ ...criteria, start }, false) : undefined;
  }
  const { criteria, isFetching, lastFetchedProfils } = state.discovery;
  if (kind !== LIST_USER.SEARCH || isFetching || !lastFetchedProfils.length) return undefined;
  return getDiscoveryGetUsers({ ...criteria, start: criteria.start + LIST_SIZE_USER }, false);
}

const { SEARCH, RECOMMEND, REVERSE_MATCH, ONLINE, AROUND_ME, JUST_REGISTER } = LIST_USER;

const isLoading = (state: ApplicationState, kind: ListUser) => {
  const list = findList(kind);
  return list ? state[list.slice].isFetching : false;
};

/** Resolves once a list's page has come, or won't, and tells which. */
export async function whenPageCame(store: Store<ApplicationState>, kind?: ListUser) {
  const slice = findList(kind)?.slice ?? 'discovery';
  await whenState(store, (state) => !state[slice].isFetching);
  return !store.getState()[slice].error;
}

/** Where browsing begins when nobody was chosen; not yet known while a list before it is loading. */
export function selectFirstList(state: ApplicationState) {
  const kind = [SEARCH, RECOMMEND, REVERSE_MATCH, ONLINE, AROUND_ME, JUST_REGISTER].find(
    (one) => isLoading(state, one) || selectEntries(state, one)[0]?.uuid,
  );
  return kind && !isLoading(state, kind) ? kind : undefined;
}

/** The place of the next member, or -1. Lists lose members and repeat them while they are walked. */
export function findNext(entries: Utilisateur[], cursor: NavigateInfo, shown?: Id) {
  const { index, uuid, passed = [] } = cursor;
  const hasShifted = index >= 0 && !isMember(uuid)(entries[index]);
  const found = hasShifted ? entries.findIndex(isMember(uuid)) : index;
  // Whoever has left the list has made room for the next.
  const from = hasShifted && found < 0 ? index : found + 1;
  const hadTurn = (entry: Utilisateur) => [shown, ...passed].some((one) => sameId(entry.uuid, one));
  return entries.findIndex((entry, i) => i >= from && entry.uuid && !hadTurn(entry));
}
