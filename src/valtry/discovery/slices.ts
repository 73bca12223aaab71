/*
 * Holds the state of the member search, of five lists walked page by page, of the members already
 * visited and of the filters. A request marks its slice as fetching, then success stores the page
 * or failure stores the error. A page whose `start` is 0 replaces what is held, and a later one is
 * appended. The lists take their criteria when a page is asked for and read them back on success,
 * whereas the search receives them with the success action. Removing a user reaches the search and
 * all five lists.
 */
import { LIST_SIZE_USER } from '../core/constants';
import { genericSlice } from '../core/state/generic-slice';
import { isMember } from '../core/state/ids';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import type { Utilisateur } from '../members/records';
import * as actions from './actions';
import type { AgeFilter, ListActions, ListCriteria } from './actions';
import { DiscoveryCriteria, type SavedSearchValues } from './records';

/** A list without one member; the very same one when they aren't in it. */
const without = (members: Utilisateur[], uuid: number | string) =>
  members.some(isMember(uuid)) ? members.filter((member) => !isMember(uuid)(member)) : members;

interface SearchState {
  isFetching: boolean;
  profils: Utilisateur[];
  /** The last page; an empty one ends the search. */
  lastFetchedProfils: Utilisateur[];
  /**
   * Of the last page that arrived, since only success writes them.
   */
  criteria: DiscoveryCriteria;
  error: string;
  noBoostProfile: boolean;
}

export const initialDiscoveryPageState: SearchState = {
  isFetching: false,
  profils: [],
  lastFetchedProfils: [],
  criteria: new DiscoveryCriteria(),
  error: '',
  noBoostProfile: false,
};

/**
 * With 20 members held, a page of 20 from `start` 20 makes 40 in `profils`, while
 * `lastFetchedProfils` holds just the new 20.
 */
const discovery = slice(initialDiscoveryPageState)
  .on(actions.getDiscoveryGetUsersAttempt, ({ isFetching }) => ({ isFetching }))
  .on(actions.getDiscoveryGetUsersSuccess, ({ profils, criteria, noBoostProfile }, held) => ({
    ...done,
    profils: criteria.start ? [...held.profils, ...profils] : profils,
    lastFetchedProfils: profils,
    criteria,
    noBoostProfile,
  }))
  .on(actions.getDiscoveryGetUsersError, ({ error }) => ({ error, isFetching: false }))
  .become(actions.removeUserFromDiscovery, (state, { uuid }) => {
    const profils = without(state.profils, uuid);
    // `without` gives back the same array when nobody was removed, so the same state is returned
    // and nothing seems changed. `lastFetchedProfils` stays as it was, so a removal can't look
    // like the end of the search.
    return profils === state.profils ? state : { ...state, profils };
  })
  .reset(actions.resetDiscovery);

interface ListState {
  isFetching: boolean;
  /**
   * Without empty entries and without members the worker left out, so its length doesn't tell
   * where the next page starts.
   */
  data: Utilisateur[];
  /** The last page as it came; an empty one ends the list. */
  lastFetch: (Utilisateur | null)[];
  /** Of the page last asked for. */
  criteria: ListCriteria;
  error: string;
}

export const initialListUser: ListState = {
  isFetching: false,
  data: [],
  lastFetch: [],
  criteria: { start: 0, size: LIST_SIZE_USER },
  error: '',
};

/** A list of members that is walked page by page. */
const memberList = ({ get, attempt, success, error: failure }: ListActions) =>
  slice(initialListUser)
    .on(get, ({ criteria }) => ({ criteria }))
    .on(attempt, { isFetching: true })
    .on(success, ({ data, page }, { criteria, data: held }) => ({
      ...done,
      data: criteria.start ? [...held, ...data] : data,
      lastFetch: page,
    }))
    .on(failure, ({ error }) => ({ error, isFetching: false }))
    .become(actions.removeUserFromDiscovery, (state, { uuid }) => {
      const data = without(state.data, uuid);
      // `lastFetch` is kept, so taking out the last member shown doesn't end the list.
      return data === state.data ? state : { ...state, data };
    });

const nobody: (number | string)[] = [];

/**
 * The reverse matches take one more action, which replaces `data` alone; their criteria and last
 * page stay, and paging goes on from the same place. `visitedUserList` is a bare array that keeps
 * duplicates: a uuid added twice is held twice.
 */
export const discoverySlices = {
  discovery,
  recommendUsers: memberList(actions.recommend),
  nearOnlineUsers: memberList(actions.nearOnline),
  aroundMeUsers: memberList(actions.aroundMe),
  reverseMatchUsers: memberList(actions.reverseMatch).on(
    actions.setReverseMatchUsers,
    ({ data }) => ({ data }),
  ),
  recentRegisteredUsers: memberList(actions.recentRegistered),
  visitedUserList: slice(nobody)
    .become(actions.addVisitedUser, (uuids, { uuid }) => [...uuids, uuid])
    .reset(actions.resetVisitedUserList),

  filter: genericSlice<null, { searchList: SavedSearchValues[] }>('filter'),
  ageFilter: genericSlice<AgeFilter>('ageFilter'),
  postAgeFilter: genericSlice<{ enable?: boolean | number }>('postAgeFilter'),
  countryFilter: genericSlice('countryFilter'),
};
