/* The real navigators around empty screens, on a store without workers. */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore, type Action } from 'redux';

import { rootReducer, setAuthInfo } from '@dmrdev/valtry';
import { storage } from '@/platform/storage';
import { SESSION_STORAGE_KEYS } from '@/platform/storage/keys';

import { hasSession } from '@/app/helpers/session';
import { NavigationService } from '@/app/navigation/navigation-service';
import { queryClient } from '@/app/service/query-client';
import { SESSION } from '@/app/testing/kept-session';
import { GlobalProvider } from '@/app/start-up/GlobalProvider';
import { features } from '../features';
import '../main/MainStack';
import { Navigation } from '../Navigation';

jest.mock('../screens', () => ({ getScreen: () => () => null }));
jest.mock('../main/use-init-profile', () => ({
  useInitProfile: () => ({ openLocationPermissionModal: false }),
}));

/** Lets effects, the device's storage and short timers come to rest. */
export const settle = async (step?: () => unknown) => {
  await act(async () => void step?.());
  for (let turn = 0; turn < 3; turn++) await act(() => jest.advanceTimersByTimeAsync(120));
};

beforeAll(() => features.main.load());
beforeEach(async () => {
  jest.useFakeTimers();
  await Promise.all([...SESSION_STORAGE_KEYS, 'language' as const].map(storage.removeItem));
});
afterEach(() => void jest.useRealTimers());

/** The screen on display with its parameters, such as `Profile {"uuid":7}`. */
export function whereAmI() {
  const { name, params = {} } = NavigationService.container.getCurrentRoute()!;
  return `${name} ${JSON.stringify(params)}`.replace(/ (\{\}|\{"hash":""\})$/, '');
}

/** Signed in if the device holds a session. */
export async function openNavigators(...first: Action[]) {
  const actions: Action[] = [];
  const store = createStore(
    rootReducer,
    applyMiddleware(() => (next) => (action) => (actions.push(action as Action), next(action))),
  );
  if (await hasSession()) store.dispatch(setAuthInfo(SESSION));
  first.forEach(store.dispatch);
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <GlobalProvider>
          <Navigation />
        </GlobalProvider>
      </Provider>
    </QueryClientProvider>,
  );
  await settle();
  const sent = (part: string) => actions.filter((one) => JSON.stringify(one).includes(part));
  return { store, sent };
}
