/*
 * Tests the perfect match and the recommendation lists against the real root reducer, with
 * navigation, the list component and the keyboard library replaced. open builds a store that holds
 * the member's profile and draws one part of the page in it; match gives PerfectMatch a query made
 * by hand in place of a request. redraw passes new props to the same mounted tree, which lets a
 * test follow a component from one answer to the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import {
  getMyProfileSuccess,
  getNearOnlineUsersAttempt,
  getNearOnlineUsersSuccess,
  getRecommendUsersSuccess,
  limitVisitProfile,
  ListUserService,
  rootReducer,
  Utilisateur,
} from '@dmrdev/valtry';
import { getDico } from '@/app/hooks/use-dictionary';
import { MainContext, type MainContextValue } from '@/app/modals/main/MainContext';
import { withDevice } from '@/valtry/testing/run-hook';

import { PerfectMatch } from './perfect-match/PerfectMatch';
import { RecommendationLists } from './recommendations/RecommendationLists';

jest.mock('react-native-keyboard-controller', () => ({}));
// React Native's own FlatList takes over the list and its props.
jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual('react-native').FlatList,
}));

/**
 * Jest lifts the mock calls above the imports and lets their factories refer to outer variables
 * only under certain names, such as those that start with mock.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // mockNavigate is read when the hook runs, by which time it has been assigned.
  useNavigation: () => ({ navigate: mockNavigate }),
}));

const member = (uuid: number, more = {}) =>
  new Utilisateur({ uuid, name: `Member ${uuid}`, age: 30, city: 'Lyon', ...more });

/** Draws a part of the page for a member; whoever may visit profiles is let through at once. */
function open(children: ReactNode, profile: Partial<Utilisateur> = { premium: true }, photo = {}) {
  // The action carries its own redirect callback. Calling it from the reducer stands in for the
  // check that decides on the visit.
  const store = createStore((state, action) => {
    if (action.type === limitVisitProfile.type)
      (action as never as { redirect(): void }).redirect();
    return rootReducer(state as never, action);
  });
  // A given profile replaces the default as a whole, so a test that passes only visitProfileRemain
  // gets a member without premium set.
  store.dispatch(getMyProfileSuccess(member(1, { entity: 1, ...profile })));
  const main = { isShowForcePhoto: false, ...photo } as MainContextValue;
  const wrap = (part: ReactNode) => (
    <Provider store={store}>
      <MainContext value={main}>{part}</MainContext>
    </Provider>
  );
  const { rerender } = render(wrap(children));
  return { store, redraw: (part: ReactNode) => rerender(wrap(part)) };
}

/**
 * Undefined users mean that there is no answer, while an empty list is an answer without members;
 * the tests below rely on the difference.
 */
const answer = {
  perfectMatchUsers: undefined as Utilisateur[] | undefined,
  resetTime: 0,
  isFetching: false,
  isError: false,
  refetch: jest.fn(),
};
const onRetry = jest.fn();
const match = (state: Partial<typeof answer>) => (
  <PerfectMatch onRetry={onRetry} query={{ ...answer, ...state }} />
);

withDevice();
beforeEach(() => {
  // Fake timers move Date.now() and the countdown on together.
  jest.useFakeTimers({ now: new Date('2026-06-17T12:00:00Z') });
  // The mocks are shared, and some tests look at the first call or the number of calls, so earlier
  // ones must be gone.
  jest.clearAllMocks();
});

describe('perfect match', () => {
  const two = [member(7, { listBy: 'AI_PMATCH' }), member(8, { listBy: 'PROGRAM_PMATCH' })];
  const press = () => fireEvent.press(screen.getByTestId('perfect-match-profile-btn'));

  test('leads through all the profiles of the day', () => {
    open(match({ perfectMatchUsers: two }));
    expect(screen.getByText('1/2')).toBeTruthy();
    press();
    // The tapped member is at index 0, and the two lists run parallel: 7 belongs to AI_PMATCH and
    // 8 to PROGRAM_PMATCH.
    expect(mockNavigate).toHaveBeenCalledWith('Profile', {
      uuid: 7,
      guest: two[0],
      navigateFrom: 'PerfectMatch',
      listUuid: [7, 8],
      listByArray: ['AI_PMATCH', 'PROGRAM_PMATCH'],
      hideSkip: false,
      currentIndex: 0,
    });
  });

  test('counts down to the next selection and asks for it', () => {
    // resetTime counts in seconds. The 90 that are left show as 00:01, whole minutes rounded down.
    const resetTime = Date.now() / 1000 + 90;
    const perfectMatchUsers: Utilisateur[] = [];
    const { redraw } = open(match({ perfectMatchUsers, resetTime }));
    expect(screen.getByText('00:01')).toBeTruthy();
    // One second remains, so nothing is asked for yet.
    act(() => jest.advanceTimersByTime(89_000));
    expect(answer.refetch).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(1000));
    expect(answer.refetch).toHaveBeenCalledTimes(1);
    expect(screen.queryByTestId('perfect-match-countdown')).toBeNull();
    // The clock has moved on by 90 seconds, so the new time lies exactly 3600 ahead and shows as
    // 01:00.
    redraw(match({ perfectMatchUsers, resetTime: resetTime + 3600 }));
    expect(screen.getByText('01:00')).toBeTruthy();
  });

  test('stays when a request fails, and can be asked for again', () => {
    const { redraw } = open(match({ perfectMatchUsers: two }));
    // The failed query has no users, yet the earlier ones stay on the page; the empty answer
    // further down does remove them.
    redraw(match({ isError: true }));
    expect(screen.getByText('Member 7')).toBeTruthy();
    fireEvent.press(screen.getByTestId('perfect-match-retry'));
    expect(onRetry).toHaveBeenCalledTimes(1);
    redraw(match({ perfectMatchUsers: [] }));
    expect(screen.queryByText('Member 7')).toBeNull();
  });

  test.each([
    ['a photo is required', { premium: true }, true, undefined],
    ['no visit is left', { visitProfileRemain: 0 }, false, 'Subscription'],
    ['visits are left', { visitProfileRemain: 3 }, false, 'Profile'],
  ])('when %s', (_case, profile, isShowForcePhoto, screenName) => {
    const onCheckPhotoUser = jest.fn();
    open(match({ perfectMatchUsers: two }), profile, { isShowForcePhoto, onCheckPhotoUser });
    press();
    // When a photo is required navigate isn't called, and the optional access gives the undefined
    // of the first row.
    expect(mockNavigate.mock.calls[0]?.[0]).toBe(screenName);
    expect(onCheckPhotoUser).toHaveBeenCalledTimes(isShowForcePhoto ? 1 : 0);
  });
});

test('a tap in a list goes on through the whole of it', () => {
  // Index i has uuid 100 + i, so the fifth card is member 104.
  const online = Array.from({ length: 25 }, (_, i) => member(100 + i));
  const { store } = open(<RecommendationLists />);
  act(() => void store.dispatch(getNearOnlineUsersAttempt()));
  act(() => {
    store.dispatch(getRecommendUsersSuccess([member(7)]));
    store.dispatch(getNearOnlineUsersSuccess(online));
  });
  fireEvent.press(screen.getByText(getDico('recently_online_male')));
  const cards = screen.getAllByTestId('recommend-profile-item');
  expect(cards).toHaveLength(10);

  fireEvent.press(cards[4]);
  const user = online[4];
  // The tap hands over the list's name and an index in it, so browsing isn't bound to the 10 cards
  // drawn of the 25.
  expect(ListUserService.getNavigateInfo()).toEqual({ index: 4, uuid: 104, list: 'online', user });
  const params = { uuid: 104, guest: user };
  expect(mockNavigate).toHaveBeenCalledWith('SearchTab', { screen: 'Search', params });

  // Once the online list is empty, the view returns to the recommended member.
  act(() => void store.dispatch(getNearOnlineUsersSuccess([])));
  expect(screen.getByLabelText('Member 7, 30, Lyon')).toBeTruthy();
});
