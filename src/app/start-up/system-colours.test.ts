import { legacy_createStore as createStore } from 'redux';

import { clearCurrentCall, rootReducer, setCurrentCall } from '@dmrdev/valtry';
import { changeFormField } from '@dmrdev/valtry/core/state/form';
import { noteStart } from '@dmrdev/valtry/core/under-way';
import { getColourScheme, onColourSchemeChange, type ColourScheme } from '@/platform/colour-scheme';
import { getNetworkState } from '@/platform/network';
import { restartApp } from '@/platform/restart';

import { NavigationService } from '../navigation/navigation-service';
import { addWindow, removeWindow } from '../navigation/open-windows';
import { followSystemColours } from './system-colours';

jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));
jest.mock('@/platform/network', () => ({ getNetworkState: jest.fn(), onNetworkChange: jest.fn() }));
jest.mock('@/platform/colour-scheme', () => ({
  getColourScheme: jest.fn(),
  onColourSchemeChange: jest.fn(),
}));
jest.mock('../theme', () => ({ isDarkMode: false }));

jest.useFakeTimers();

const { container } = NavigationService;
const store = createStore(rootReducer);

type Routes = { name: string; state?: { routes: Routes } }[];
const TABS: Routes = [
  { name: 'Discovery' },
  { name: 'SearchTab', state: { routes: [{ name: 'Search' }] } },
];

const showScreens = (...above: string[]) =>
  jest.spyOn(container, 'getRootState').mockReturnValue({
    routes: [
      {
        name: 'Main',
        state: {
          routes: [
            { name: 'MainTab', state: { routes: TABS } },
            ...above.map((name) => ({ name })),
          ],
        },
      },
    ],
  } as never);

beforeEach(() => {
  jest.mocked(restartApp).mockClear();
  jest.mocked(getNetworkState).mockResolvedValue({ isConnected: true });
  jest.spyOn(container, 'isReady').mockReturnValue(true);
  showScreens();
  followSystemColours(store);
});

async function turn(scheme: ColourScheme, forMs = 5000) {
  jest.mocked(getColourScheme).mockReturnValue(scheme);
  jest.mocked(onColourSchemeChange).mock.lastCall?.[0](scheme);
  await jest.advanceTimersByTimeAsync(forMs);
}

test('a device that turns dark restarts an app at rest; a flicker restarts nothing', async () => {
  await turn('dark', 300);
  await turn('light');
  expect(restartApp).not.toHaveBeenCalled();
  await turn('dark');
  expect(restartApp).toHaveBeenCalledTimes(1);
});

const window = { isSystem: true, isLeaving: false, actions: { current: {} } };

/** Each gives what ends it. */
test.each<[string, () => () => void]>([
  ['a screen above the tabs', () => (showScreens('Settings'), () => showScreens())],
  ['an open window', () => (addWindow(window), () => removeWindow(window))],
  ['something on its way to the server', noteStart],
  [
    'a lost network',
    () => {
      jest.mocked(getNetworkState).mockResolvedValue({ isConnected: false });
      return () => jest.mocked(getNetworkState).mockResolvedValue({ isConnected: true });
    },
  ],
  [
    'a call that rings',
    () => {
      store.dispatch(setCurrentCall({ call: {} } as never));
      return () => store.dispatch(clearCurrentCall());
    },
  ],
  [
    'a sign-up that was left',
    () => (store.dispatch(changeFormField('signup', 'entity', 1)), () => {}),
  ],
])('%s is not lost to the colours', async (_, begin) => {
  const end = begin();
  await turn('dark');
  end();
  await jest.runAllTimersAsync();
  // The next start brings them.
  expect(restartApp).not.toHaveBeenCalled();
});
