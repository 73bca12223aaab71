/*
 * Names the actions of discovery and makes their creators. All names stand in one table, to which
 * `action` is bound; a creator is made from a name and, where the action carries something, a
 * function that shapes it. The search has creators of its own, while the five lists of
 * recommendations get theirs from `listActions`, in the same four steps: get, attempt, then
 * success or error. The actions on saved searches and contact filters are passed on from here as
 * well.
 */
import { actionsOf, failed, fetching, nameTable } from '../core/state/action';
import type { Utilisateur } from '../members/records';
import type { DiscoveryCriteria } from './records';

export * from './filter-actions';

/**
 * `listActions` puts its names together from "GET_", the list and an ending. A new list therefore
 * needs four entries here besides its name in `ListName`.
 */
export const DiscoveryActionsTypes = nameTable(
  'GET_DISCOVERY_GET_USERS_SUCCESS',
  'GET_DISCOVERY_GET_USERS_FAIL',
  'GET_DISCOVERY_GET_USERS_ATTEMPT',
  'GET_DISCOVERY_GET_USERS',
  'RESET_DISCOVERY',
  'GET_RECOMMEND_USERS',
  'GET_RECOMMEND_USERS_ATTEMPT',
  'GET_RECOMMEND_USERS_SUCCESS',
  'GET_RECOMMEND_USERS_FAIL',
  'GET_NEAR_ONLINE_USERS',
  'GET_NEAR_ONLINE_USERS_ATTEMPT',
  'GET_NEAR_ONLINE_USERS_SUCCESS',
  'GET_NEAR_ONLINE_USERS_FAIL',
  'GET_REVERSE_MATCH_USERS',
  'GET_REVERSE_MATCH_USERS_ATTEMPT',
  'GET_REVERSE_MATCH_USERS_SUCCESS',
  'GET_REVERSE_MATCH_USERS_FAIL',
  'SET_REVERSE_MATCH_USERS',
  'GET_RECENT_REGISTERED_USERS',
  'GET_RECENT_REGISTERED_USERS_ATTEMPT',
  'GET_RECENT_REGISTERED_USERS_SUCCESS',
  'GET_RECENT_REGISTERED_USERS_FAIL',
  'GET_AROUND_ME_USERS',
  'GET_AROUND_ME_USERS_ATTEMPT',
  'GET_AROUND_ME_USERS_SUCCESS',
  'GET_AROUND_ME_USERS_FAIL',
  'ADD_VISITED_USER',
  'RESET_VISITED_USER_LIST',
  'REMOVE_USER_FROM_DISCOVERY',
  'SEARCH_USER_BY_CRITERIA',
);

const action = actionsOf(DiscoveryActionsTypes);

export const getDiscoveryGetUsers = action(
  'GET_DISCOVERY_GET_USERS',
  (criteria: DiscoveryCriteria, initial: boolean) => ({ criteria, initial }),
);
export const getDiscoveryGetUsersAttempt = action('GET_DISCOVERY_GET_USERS_ATTEMPT', fetching);
/**
 * The criteria travel with the profiles, so that a result can be matched to the search it answers.
 */
export const getDiscoveryGetUsersSuccess = action(
  'GET_DISCOVERY_GET_USERS_SUCCESS',
  (profils: Utilisateur[], criteria: DiscoveryCriteria, noBoostProfile: boolean) => ({
    profils,
    criteria,
    noBoostProfile,
  }),
);
export const getDiscoveryGetUsersError = action('GET_DISCOVERY_GET_USERS_FAIL', failed);
export const resetDiscovery = action('RESET_DISCOVERY');

/** One page of a list of recommendations. */
export interface ListCriteria {
  start: number;
  size: number;
  /**
   * The position goes as a whole or not at all: once `search` is given, all three of its values
   * are required.
   */
  search?: { latitude: number; longitude: number; unit: 'DEG' };
}

/**
 * The middle part of the action names, which has to be spelled as in the table.
 */
type ListName =
  | 'RECOMMEND_USERS'
  | 'NEAR_ONLINE_USERS'
  | 'REVERSE_MATCH_USERS'
  | 'RECENT_REGISTERED_USERS'
  | 'AROUND_ME_USERS';

/**
 * For "RECOMMEND_USERS" this gives GET_RECOMMEND_USERS and the same name with _ATTEMPT, _SUCCESS
 * and _FAIL. The type parameter ties a set to its own list instead of to all five. A success
 * without `page` passes `data` for it; the two differ once entries were left out, and `page` alone
 * may hold nulls.
 */
const listActions = <List extends ListName>(list: List) => ({
  /** `initial` marks the first page, which takes the place of the whole list. */
  get: action(`GET_${list}`, (criteria: ListCriteria, initial: boolean) => ({ criteria, initial })),
  attempt: action(`GET_${list}_ATTEMPT`),
  /** `page`: all that the server sent, of which the list shows `data`. */
  success: action(
    `GET_${list}_SUCCESS`,
    (data: Utilisateur[], page: (Utilisateur | null)[] = data) => ({ data, page }),
  ),
  error: action(`GET_${list}_FAIL`, failed),
});
/**
 * The set with its list left open, so that one function can work with whichever list it is handed.
 */
export type ListActions = ReturnType<typeof listActions<ListName>>;

export const recommend = listActions('RECOMMEND_USERS');
export const nearOnline = listActions('NEAR_ONLINE_USERS');
export const reverseMatch = listActions('REVERSE_MATCH_USERS');
export const recentRegistered = listActions('RECENT_REGISTERED_USERS');
export const aroundMe = listActions('AROUND_ME_USERS');

/**
 * The same functions under longer names: `getRecommendUsers` is `recommend.get`, and so on for the
 * other lists.
 */
export const {
  get: getRecommendUsers,
  attempt: getRecommendUsersAttempt,
  success: getRecommendUsersSuccess,
  error: getRecommendUsersError,
} = recommend;
export const {
  get: getNearOnlineUsers,
  attempt: getNearOnlineUsersAttempt,
  success: getNearOnlineUsersSuccess,
  error: getNearOnlineUsersError,
} = nearOnline;
export const {
  get: getReverseMatchUsers,
  attempt: getReverseMatchUsersAttempt,
  success: getReverseMatchUsersSuccess,
  error: getReverseMatchUsersError,
} = reverseMatch;
export const {
  get: getRecentRegisteredUsers,
  attempt: getRecentRegisteredUsersAttempt,
  success: getRecentRegisteredUsersSuccess,
  error: getRecentRegisteredUsersError,
} = recentRegistered;
export const {
  get: getAroundMeUsers,
  attempt: getAroundMeUsersAttempt,
  success: getAroundMeUsersSuccess,
  error: getAroundMeUsersError,
} = aroundMe;

/** Takes the members out who stand in the recommendations already. */
export const setReverseMatchUsers = action('SET_REVERSE_MATCH_USERS', (data: Utilisateur[]) => ({
  data,
}));

/**
 * The id is passed on as it came, number or text, so a comparison has to allow for 12 and "12".
 */
export const addVisitedUser = action('ADD_VISITED_USER', (uuid: number | string) => ({ uuid }));
export const resetVisitedUserList = action('RESET_VISITED_USER_LIST');
/** One of the two no longer shows themselves to the other. */
export const removeUserFromDiscovery = action(
  'REMOVE_USER_FROM_DISCOVERY',
  (uuid: number | string) => ({ uuid }),
);
