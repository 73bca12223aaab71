import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type Dispatch } from 'redux';

import { clearAuthInfo, rootReducer, setAuthInfo, updateApiError } from '@dmrdev/valtry';
import { storage } from '@/platform/storage';
import { withDevice } from '@dmrdev/valtry/testing/run-hook';

import { GlobalProvider } from '@/app/start-up/GlobalProvider';
import { queryClient } from '@/app/service/query-client';
import { Navigation } from './Navigation';
import { NavigationService } from '@/app/navigation/navigation-service';

jest.mock('./screens', () => ({ getScreen: () => () => null }));
jest.mock('./main/use-init-profile', () => ({
  useInitProfile: () => ({ openLocationPermissionModal: false }),
}));
jest.mock('@/app/service/log-out', () => ({
  asyncLogout: async (dispatch: Dispatch) => dispatch({ type: 'CLEAR_AUTH_INFO' }),
}));

withDevice();

const { container } = NavigationService;
const getScreenName = () => container.getCurrentRoute()?.name;

const signIn = (uuid: number) => setAuthInfo({ uuid, token: 'token', puk: 'puk' });

async function openApp(...actions: Parameters<Dispatch>[0][]) {
  const store = createStore(rootReducer);
  actions.forEach(store.dispatch);
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <GlobalProvider>
          <Navigation />
        </GlobalProvider>
      </Provider>
    </QueryClientProvider>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  return (...later: typeof actions) => act(async () => later.forEach(store.dispatch));
}

const navigate = (...target: Parameters<typeof NavigationService.navigate>) =>
  act(async () => NavigationService.navigate(...target));

test('a tab is reached from a screen above the tabs, and a screen of the root from both', async () => {
  await openApp(signIn(1));
  expect(getScreenName()).toBe('Search');
  await navigate('Profile', { uuid: 2 });
  await navigate('Demandes');
  expect(getScreenName()).toBe('Demandes');
  expect(NavigationService.getActiveTab()).toBe('Demandes');
  await navigate('Search');
  expect(getScreenName()).toBe('Search');
  await navigate('VPN');
  expect(getScreenName()).toBe('VPN');
  await act(async () => NavigationService.goBack());
  expect(getScreenName()).toBe('Search');
});

test.each([
  [{ entity: '2' }, 'Discovery'],
  [{ entity: '2', perfectMatchCount: '0' }, 'Search'],
  [{ entity: '1', perfectMatchCount: '2' }, 'Search'],
])('a member with %j begins on %s', async (stored, screen) => {
  for (const [key, value] of Object.entries(stored)) await storage.setItem(key, value);
  await openApp(signIn(1));
  expect(getScreenName()).toBe(screen);
});

test('maintenance that is found out before there are screens shows as the first one', async () => {
  const dispatch = await openApp(signIn(1), updateApiError({ error: 503 }));
  expect(getScreenName()).toBe('Maintenance');
  await dispatch(clearAuthInfo());
  expect(getScreenName()).toBe('Maintenance');
});

test('a refused session ends, whatever error came before, and leaves no way back', async () => {
  const dispatch = await openApp(signIn(1));
  await navigate('Chat', { uuid: 2, guest: { name: 'Rayan' } });
  await dispatch(updateApiError({ error: 500 }), updateApiError({ error: 401 }));
  expect(getScreenName()).toBe('Home');
  await dispatch(signIn(3));
  expect(getScreenName()).toBe('Search');
  expect(JSON.stringify(container.getRootState())).not.toContain('Rayan');
});

test('a refusal from before the sign-in does not end the new session', async () => {
  await openApp(updateApiError({ error: 401 }), signIn(1));
  expect(getScreenName()).toBe('Search');
});
