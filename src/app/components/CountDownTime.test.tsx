import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';

import { getMyProfile, getMyProfileSuccess, rootReducer, Utilisateur } from '@dmrdev/valtry';

import { CountDownTime } from './CountDownTime';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-17T12:00:00Z') }));

function start(profile: Partial<Utilisateur>) {
  const actions: UnknownAction[] = [];
  const store = createStore((state, action) => {
    actions.push(action);
    return rootReducer(state as never, action);
  });
  store.dispatch(getMyProfileSuccess(new Utilisateur(profile as never)));
  render(
    <Provider store={store}>
      <CountDownTime />
    </Provider>,
  );
  return () => actions.filter(({ type }) => type === getMyProfile.type);
}

const getTime = () => screen.getAllByText(/^\d+$/).map(({ props }) => props.children as string);

test.each([
  ['2026-06-15 12:00:30', 2, ['00', '00', '30'], ['00', '00', '29']],
  ['2026-06-17 16:00:01', 4, ['100', '00', '01'], ['100', '00', '00']],
])('a promotion of %s for %d days has %j left, then %j', (from, days, first, second) => {
  const requests = start({
    id: 7,
    androidPromoStarttime: from,
    androidPromoDisplayDay: days,
  });
  expect(getTime()).toEqual(first);
  act(() => jest.advanceTimersByTime(1000));
  expect(getTime()).toEqual(second);
  expect(requests()).toEqual([]);
});

test.each([
  ['ended', { id: 7, androidPromoStarttime: '2026-06-01 12:00:00' }, [getMyProfile(7)]],
  ['unreadable', { id: 7, androidPromoStarttime: 'soon' }, [getMyProfile(7)]],
  ['without a member', {}, []],
])('one that is %s asks at most once what follows', (_case, profile, expected) => {
  const requests = start(profile);
  act(() => jest.advanceTimersByTime(5000));
  expect(getTime()).toEqual(['24', '00', '00']);
  expect(requests()).toEqual(expected);
});
