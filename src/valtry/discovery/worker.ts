/*
 * Runs the discovery requests and puts their outcome into the store. `discoverySaga` ties each
 * request action to a worker; the list workers come from `listWorker`, which adds the steps they
 * share to `serverWorker`. Two of them also compare their page with the other's list in the store,
 * so that a recommended member doesn't appear among the reverse matches too. The around-me worker
 * first settles a distance from the member's own profile.
 */
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';

import { latestAction } from '../core/listeners';
import { serverWorker } from '../core/server-worker';
import type { ApplicationState } from '../vindara/root-reducer';
import type { EventKey } from '../core/state/event-names';
import type { WorkerStep } from '../core/state/worker-step';
import { getMinDistance } from '../helpers/units';
import type { Utilisateur } from '../members/records';
import * as actions from './actions';
import type { ListActions } from './actions';
import * as requests from './requests';
import type { ListQuery, MemberList } from './requests';

const TROUBLE = 'Error while fetching recent registered inforamation for Discovery.';

interface List {
  name: string;
  event: EventKey;
  actions: ListActions;
  ask: (query: ListQuery) => ReturnType<typeof requests.getRecommendUsers>;
  /** Gives the members of the page that the list may show. */
  choose?: (page: Utilisateur[], isFirst: boolean) => WorkerStep<Utilisateur[]>;
  trouble?: string;
}

/** A list that is walked page by page; an empty entry has done its duty as a place holder. */
const listWorker = ({ name, event, actions: list, ask, choose, trouble = TROUBLE }: List) =>
  serverWorker(name, {
    event,
    attempt: list.attempt,
    ask: ({ criteria }: ReturnType<ListActions['get']>) => ask(criteria),
    *success({ data }: MemberList, { initial }): WorkerStep {
      // The action gets both the members to show and the page as it came. For `[null, a, b]` the
      // list shows two but records three, and a page whose members are all left out still doesn't
      // count as an empty one.
      const page = data.filter((member) => member !== null);
      // `choose` runs to its end before success is put, so it still sees the list without the new
      // page.
      yield put(list.success(choose ? yield* choose(page, initial) : page, data));
    },
    failure: list.error,
    trouble,
  });

/**
 * Uuids are compared as texts, so 12 and "12" are the same member.
 */
const uuidsOf = (members: Utilisateur[]) => new Set(members.map(({ uuid }) => String(uuid)));
const without = (members: Utilisateur[], taken: Set<string>) =>
  members.filter(({ uuid }) => !taken.has(String(uuid)));

/** Who is recommended isn't shown a second time among the reverse matches. */
function* takeFromReverseMatches(page: Utilisateur[], isFirst: boolean): WorkerStep<Utilisateur[]> {
  if (isFirst) {
    const { recommendUsers, reverseMatchUsers }: ApplicationState = yield select();
    // The new page isn't in the store yet and has to be added by hand; without it, its members
    // would stay among the reverse matches.
    const recommended = uuidsOf([...recommendUsers.data, ...page]);
    yield put(actions.setReverseMatchUsers(without(reverseMatchUsers.data, recommended)));
  }
  return page;
}

/**
 * Covers the other order of arrival: when the recommendations are already held, the reverse
 * matches are thinned as they come in. Unlike its counterpart it does so for every page, and
 * changes only its own list.
 */
function* leaveOutRecommended(page: Utilisateur[]): WorkerStep<Utilisateur[]> {
  const { recommendUsers }: ApplicationState = yield select();
  return without(page, uuidsOf(recommendUsers.data));
}

const loadRecommended = listWorker({
  name: 'getRecommendUsers',
  event: 'recommendUsers',
  actions: actions.recommend,
  ask: requests.getRecommendUsers,
  choose: takeFromReverseMatches,
});

const loadOnline = listWorker({
  name: 'getNearOnlineUsers',
  event: 'nearOnlineUsers',
  actions: actions.nearOnline,
  ask: requests.getNearOnlineUsers,
});

const loadReverseMatches = listWorker({
  name: 'getReverseMatchUsers',
  event: 'reverseMatchUsers',
  actions: actions.reverseMatch,
  ask: requests.getReverseMatchUsers,
  choose: leaveOutRecommended,
});

const loadNewest = listWorker({
  name: 'getRecentRegisteredUsers',
  event: 'recentRegisteredUsers',
  actions: actions.recentRegistered,
  ask: requests.getRecentRegisteredUsers,
});

const loadAround = listWorker({
  name: 'getAroundMeUsers',
  event: 'aroundMeUsers',
  actions: actions.aroundMe,
  ask: requests.getAroundMeUsers,
  trouble: 'Error while fetching around me information for Discovery.',
});

type AroundAction = ReturnType<typeof actions.getAroundMeUsers>;

/** How near is near depends on how many members live in the country. */
function* loadAroundMe(action: AroundAction): SagaIterator {
  const { monprofil }: ApplicationState = yield select();
  const search: ListQuery['search'] = action.criteria.search;
  // A distance of 0 or none gives way to the first step for the country's size class: 5 for XS, 10
  // for L, and 5 again for an unknown class. The default of 10 in `getAroundMeUsers` therefore
  // doesn't come into play on this path.
  const distance = search?.distance || getMinDistance(monprofil.monprofil.countryFilterSize);
  // Copies the criteria and the search rather than writing into the action, which others may hold.
  const criteria = { ...action.criteria, search: { ...search, distance } };
  yield* loadAround({ ...action, criteria } as AroundAction);
}

const search = serverWorker('getDiscoveryProfils', {
  event: 'discovery',
  attempt: actions.getDiscoveryGetUsersAttempt,
  ask: ({ criteria }: ReturnType<typeof actions.getDiscoveryGetUsers>) =>
    requests.getDiscoveryProfils(criteria),
  // The criteria travel on with the result, because the reducer decides by their `start` whether
  // to replace or append.
  success: ({ profils, noBoostProfile }, { criteria }) =>
    actions.getDiscoveryGetUsersSuccess(profils, criteria, noBoostProfile),
  failure: actions.getDiscoveryGetUsersError,
  trouble: 'Error while fetching User inforamation for Discovery.',
});

export function* discoverySaga(): SagaIterator {
  yield latestAction(actions.getDiscoveryGetUsers.type, search);
  yield latestAction(actions.getRecommendUsers.type, loadRecommended);
  yield latestAction(actions.getNearOnlineUsers.type, loadOnline);
  yield latestAction(actions.getReverseMatchUsers.type, loadReverseMatches);
  yield latestAction(actions.getRecentRegisteredUsers.type, loadNewest);
  // Goes to `loadAroundMe` and not straight to `loadAround`, which would skip the choice of a
  // distance.
  yield latestAction(actions.getAroundMeUsers.type, loadAroundMe);
}
