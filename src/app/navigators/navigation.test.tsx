/*
 * Opens the navigators on a store with empty screens, moves about by navigation or by dispatched
 * actions, and checks the name of the route that ends up in sight. Each step is settled before the
 * next check, since effects and navigation follow later than the call.
 */
import type { Action, Dispatch } from 'redux';

import { clearAuthInfo, setAuthInfo, updateApiError } from '@dmrdev/valtry';
import { storage, type StoredKey } from '@/platform/storage';
import { withDevice } from '@dmrdev/valtry/testing/run-hook';

import { NavigationService } from '@/app/navigation/navigation-service';
import { openNavigators, settle } from './testing/empty-screens';

// Jest lifts this above the imports, so the navigators get the short log-out: one action and
// nothing else.
jest.mock('@/app/service/log-out', () => ({
  asyncLogout: async (dispatch: Dispatch) => dispatch({ type: 'CLEAR_AUTH_INFO' }),
}));

withDevice();

const { container } = NavigationService;
const getScreenName = () => container.getCurrentRoute()?.name;

const signIn = (uuid: number) => setAuthInfo({ uuid, token: 'token', puk: 'puk' });

/**
 * Takes the actions of the start and gives back a way to dispatch later ones.
 */
async function openApp(...actions: Action[]) {
  const { store } = await openNavigators(...actions);
  return (...later: Action[]) => settle(() => later.forEach(store.dispatch));
}

const navigate = (...target: Parameters<typeof NavigationService.navigate>) =>
  settle(() => NavigationService.navigate(...target));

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
  await settle(() => NavigationService.goBack());
  expect(getScreenName()).toBe('Search');
});

// With entity 2 and a count of 0, perfectMatchNext decides: 4102444800 leads to Search, 1 to
// Discovery. Entity 1 gets Search even with a count of 2.
test.each([
  [{ entity: '2' }, 'Discovery'],
  [{ entity: '2', perfectMatchCount: '0' }, 'Search'],
  [{ entity: '2', perfectMatchCount: '0', perfectMatchNext: '4102444800' }, 'Search'],
  [{ entity: '2', perfectMatchCount: '0', perfectMatchNext: '1' }, 'Discovery'],
  [{ entity: '1', perfectMatchCount: '2' }, 'Search'],
])('a member with %j begins on %s', async (stored, screen) => {
  // Stored before the app opens, because the tab navigator takes its initial route only once.
  for (const [key, value] of Object.entries(stored) as [StoredKey, string][])
    await storage.setItem(key, value);
  await openApp(signIn(1));
  expect(getScreenName()).toBe(screen);
});

test('maintenance that is found out before there are screens shows as the first one', async () => {
  const dispatch = await openApp(signIn(1), updateApiError({ error: 503 }));
  expect(getScreenName()).toBe('Maintenance');
  // Losing the session must not take the maintenance screen away.
  await dispatch(clearAuthInfo());
  expect(getScreenName()).toBe('Maintenance');
});

test('a refused session ends, whatever error came before, and leaves no way back', async () => {
  const dispatch = await openApp(signIn(1));
  await navigate('Chat', { uuid: 2, guest: { name: 'Rayan' } });
  // The 500 comes first so that the 401 has to be noticed as a change between two errors.
  await dispatch(updateApiError({ error: 500 }), updateApiError({ error: 401 }));
  expect(getScreenName()).toBe('Home');
  await dispatch(signIn(3));
  expect(getScreenName()).toBe('Search');
  // The whole tree is searched, not just the current route, as the chat's params could linger
  // beneath.
  expect(JSON.stringify(container.getRootState())).not.toContain('Rayan');
});

test('a refusal from before the sign-in does not end the new session', async () => {
  // The old 401 is cleared at the first run of the forced log-out's effect.
  await openApp(updateApiError({ error: 401 }), signIn(1));
  expect(getScreenName()).toBe('Search');
});
