import { legacy_createStore as createStore } from 'redux';

import { clearCurrentCall, rootReducer, setCurrentCall } from '@dmrdev/valtry';
import { getColourScheme, onColourSchemeChange, type ColourScheme } from '@/platform/colour-scheme';
import { restartApp } from '@/platform/restart';

import { followSystemColours } from './system-colours';

jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));
jest.mock('@/platform/colour-scheme', () => ({
  getColourScheme: jest.fn(),
  onColourSchemeChange: jest.fn(),
}));
jest.mock('../theme', () => ({ isDarkMode: false }));

jest.useFakeTimers();

function turn(scheme: ColourScheme, forMs: number) {
  jest.mocked(getColourScheme).mockReturnValue(scheme);
  jest.mocked(onColourSchemeChange).mock.lastCall?.[0](scheme);
  jest.advanceTimersByTime(forMs);
}

test('colours that only flicker restart nothing', () => {
  followSystemColours();
  turn('dark', 300);
  turn('light', 5000);
  expect(restartApp).not.toHaveBeenCalled();
});

test('a device that turns dark restarts the app once the call is over', () => {
  const store = createStore(rootReducer);
  followSystemColours(store);
  store.dispatch(setCurrentCall({ call: {} } as never));
  turn('dark', 5000);
  expect(restartApp).not.toHaveBeenCalled();

  store.dispatch(clearCurrentCall());
  store.dispatch(clearCurrentCall());
  expect(restartApp).toHaveBeenCalledTimes(1);
});
