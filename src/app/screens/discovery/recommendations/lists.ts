/*
 * Ties the slices of suggested members to their loaders, list types and chip labels in one table,
 * LISTS, from which the rest is derived. The selectors fold the slices into one boolean, so that a
 * caller can tell loading, failed, come and empty apart, and useFilledLists turns the table into
 * what the chips and cards draw. A slice counts as come once it is no longer the very object
 * initialListUser, compared by identity. The first row has to stay first, since its loader is
 * taken out as loadRecommended.
 */
import { shallowEqual, useSelector } from 'react-redux';

import {
  getAroundMeUsers,
  getNearOnlineUsers,
  getRecentRegisteredUsers,
  getRecommendUsers,
  getReverseMatchUsers,
  LIST_USER,
  selectIsMan,
  type ApplicationState,
} from '@dmrdev/valtry';
import { initialListUser } from '@dmrdev/valtry/discovery/slices';
import { isFresh } from '@/app/helpers/is-fresh';

/** The lists in the order of their chips; `labels` for a man and for anybody else. */
export const LISTS = [
  {
    slice: 'recommendUsers',
    load: getRecommendUsers,
    type: LIST_USER.RECOMMEND,
    labels: ['you_will_like_them_male', 'you_will_like_them_female'],
  },
  {
    slice: 'reverseMatchUsers',
    load: getReverseMatchUsers,
    type: LIST_USER.REVERSE_MATCH,
    labels: ['theyre_going_to_love_you', 'theyre_going_to_love_you'],
  },
  {
    slice: 'recentRegisteredUsers',
    load: getRecentRegisteredUsers,
    type: LIST_USER.JUST_REGISTER,
    labels: ['welcome_the_newcomers_male', 'welcome_the_newcomers'],
  },
  {
    slice: 'nearOnlineUsers',
    load: getNearOnlineUsers,
    type: LIST_USER.ONLINE,
    labels: ['recently_online_male', 'invitation_filters.recently_online'],
  },
  {
    slice: 'aroundMeUsers',
    load: getAroundMeUsers,
    type: LIST_USER.AROUND_ME,
    labels: ['they_are_close_to_you_male', 'they_are_close_to_you'],
  },
] as const;

/** What asks for each list. The others leave out whoever the first one recommends. */
export const [loadRecommended, ...loadOthers] = LISTS.map(({ load }) => load);

/**
 * True while even one slice is fetching. The three selectors below that negate it therefore stay
 * false until the last fetch has ended.
 */
export const isLoadingLists = (state: ApplicationState) =>
  LISTS.some(({ slice }) => state[slice].isFetching);

/**
 * An error counts only when there is nobody to show. With an error in one slice and three members
 * in another, this is false and the three can still be shown.
 */
export const haveListsFailed = (state: ApplicationState) =>
  !isLoadingLists(state) &&
  !hasListedMembers(state) &&
  LISTS.some(({ slice }) => state[slice].error);

/** The first ones may still wait for the member's position. */
export const haveListsCome = (state: ApplicationState) =>
  !isLoadingLists(state) && LISTS.some(({ slice }) => state[slice] !== initialListUser);

/** Every list has come, and holds nobody. */
export const areListsEmpty = (state: ApplicationState) =>
  !isLoadingLists(state) &&
  LISTS.every(({ slice }) => state[slice] !== initialListUser && !state[slice].data.length);

export const hasListedMembers = (state: ApplicationState) =>
  LISTS.some(({ slice }) => state[slice].data.length > 0);

/**
 * The first member stands for the whole list, and one fresh list is enough. For an empty list
 * isFresh is given undefined.
 */
export const areListsFresh = (state: ApplicationState, seconds?: number) =>
  LISTS.some(({ slice }) => isFresh(state[slice].data[0], seconds));

/** The lists that hold somebody. */
export function useFilledLists() {
  const isMan = useSelector(selectIsMan);
  // The map builds a new array on every run, so a plain comparison would render again after each
  // store change. shallowEqual compares the data arrays inside by reference.
  const members = useSelector(
    (state: ApplicationState) => LISTS.map(({ slice }) => state[slice].data),
    shallowEqual,
  );
  // Data is matched to its row by position, so the filter has to come after the map; filtering
  // first would shift the indices.
  return LISTS.map(({ type, labels }, i) => ({
    type,
    label: labels[isMan ? 0 : 1],
    data: members[i],
  })).filter(({ data }) => data.length > 0);
}
