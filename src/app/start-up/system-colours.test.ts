import { legacy_createStore as createStore } from 'redux';

import { clearCurrentCall, rootReducer, setCurrentCall } from '@dmrdev/valtry';
import { onColourSchemeChange } from '@/platform/colour-scheme';
import { restartApp } from '@/platform/restart';

import { followSystemColours } from './system-colours';

jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));
jest.mock('@/platform/colour-scheme', () => ({
  getColourScheme: () => 'dark',
  onColourSchemeChange: jest.fn(),
}));
jest.mock('../theme', () => ({ isDarkMode: false }));

test('a device that turns dark restarts the app once the call is over', () => {
  const store = createStore(rootReducer);
  followSystemColours(store);
  store.dispatch(setCurrentCall({ call: {} } as never));
  jest.mocked(onColourSchemeChange).mock.calls[0][0]('dark');
  expect(restartApp).not.toHaveBeenCalled();

  store.dispatch(clearCurrentCall());
  store.dispatch(clearCurrentCall());
  expect(restartApp).toHaveBeenCalledTimes(1);
});
