/*
 * Tests the hooks for loading, errors, timing, picture addresses, restarts and the bottom edge by
 * rendering them without a screen. Fake timers stand in for real waiting, so a test moves the
 * clock itself and then reads the hook's current result. Loading and errors need a store and the
 * global provider around them.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { catchError, rootReducer } from '@dmrdev/valtry';
import * as dialogs from '@/platform/dialogs';
import * as network from '@/platform/network';
import { restartApp } from '@/platform/restart';

import { GlobalProvider } from '@/app/start-up/GlobalProvider';
import { followRenewal } from '@/valtry/core/stored-session';
import { useReloadApp } from './app-state';
import { useGlobalLoading } from './global-context';
import { useBottomEdge } from './use-bottom-edge';
import { useCountInterval, useDebounce, useThrottledCallback } from './timing';
import { usePhotoCacheBust } from './use-photo-cache-bust';

// Replaced so that a restart can be counted without taking place.
jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Advances the timers and lets promises settle in between. Without act, the state changes this
 * causes might not be rendered before the next check.
 */
const pass = (time: number) => act(async () => void (await jest.advanceTimersByTimeAsync(time)));

/**
 * Returns the store next to the rendered hook, so that a test can dispatch actions which the
 * provider reacts to.
 */
function openGlobals() {
  const store = createStore(rootReducer);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <GlobalProvider>{children}</GlobalProvider>
    </Provider>
  );
  return { store, ...renderHook(useGlobalLoading, { wrapper }) };
}

test('a loading overlay ends by itself, however often it is asked for', async () => {
  const { result } = openGlobals();
  const show = (isLoading: boolean) => act(async () => result.current.setLoadingGlobal(isLoading));
  await show(true);
  await pass(5000);
  await show(false);
  // The overlay is shown again at 5 s, and once more at 10 s while it is still up. It stands at 14
  // s and is gone at 15 s: ten seconds from the showing at 5 s, neither cut short by the one
  // withdrawn earlier nor prolonged by the repeat.
  for (const loading of [5000, 4000]) {
    await show(true);
    await pass(loading);
    expect(result.current.isLoadingGlobal).toBe(true);
  }
  await pass(1000);
  expect(result.current.isLoadingGlobal).toBe(false);
});

test('an error while online is no reason to be silent about the next one offline', async () => {
  const showDialog = jest.spyOn(dialogs, 'showDialog').mockResolvedValue();
  const getState = jest.spyOn(network, 'getNetworkState').mockResolvedValue({ isConnected: true });
  const { store } = openGlobals();
  const fail = () => act(async () => void store.dispatch(catchError()));
  await fail();
  expect(showDialog).not.toHaveBeenCalled();
  // Only the network's answer changes between two equal actions, so the dialog must come from the
  // state at the time of each error.
  getState.mockResolvedValue({ isConnected: false });
  await fail();
  expect(showDialog).toHaveBeenCalledTimes(1);
});

test('a throttled call runs at once, then the last of the others', async () => {
  const run = jest.fn();
  const { result } = renderHook(() => useThrottledCallback(run, 1000));
  // The calls fall at 0, 300 and 600 ms, and the loop ends at 900. The first has run by then; at
  // 1000 ms the third follows, and the second is dropped.
  for (const call of [1, 2, 3]) {
    result.current(call);
    await pass(300);
  }
  expect(run.mock.calls).toEqual([[1]]);
  await pass(100);
  expect(run.mock.calls).toEqual([[1], [3]]);
});

test('a debounced value waits for rest', async () => {
  const { result, rerender } = renderHook((value: string) => useDebounce(value, 500), {
    initialProps: 'a',
  });
  // Each new value starts the wait afresh: "abc" arrives at 400 ms and is taken over at 900, while
  // "ab" never appears.
  for (const value of ['ab', 'abc']) {
    rerender(value);
    await pass(400);
    expect(result.current).toBe('a');
  }
  await pass(100);
  expect(result.current).toBe('abc');
});

test('a countdown ends, starts again for somebody else, and goes on while the app sleeps', async () => {
  const { result, rerender } = renderHook((uuid: number) => useCountInterval(20, uuid), {
    initialProps: 1,
  });
  await pass(20_000);
  expect(result.current).toEqual({ isTimeout: true, remainingTime: 0 });
  rerender(2);
  await pass(1000);
  expect(result.current).toEqual({ isTimeout: false, remainingTime: 19 });
  // Moves the clock without firing a timer, as when the app sleeps. With 19 s left, 18 skipped and
  // 1 passed, the result is 0 only if the time left is worked out from the clock and not by
  // counting ticks.
  jest.setSystemTime(Date.now() + 18_000);
  await pass(1000);
  expect(result.current).toEqual({ isTimeout: true, remainingTime: 0 });
});

test('another crop makes another address', () => {
  const crops = { x: 0, y: 10, w: 100, h: 100 };
  // Renders the hook anew for each picture, so no result carries over from an earlier crop.
  const bust = (picture: object) =>
    renderHook(() => usePhotoCacheBust([picture])).result.current[0];
  expect(bust({ url: 'a', thumbnail: 'b?c', crops })).toMatchObject({
    url: 'a?t=0_10_100_100',
    thumbnail: 'b?c&t=0_10_100_100',
  });
  // An incomplete crop, here without a height, leaves the address as it was.
  expect(bust({ url: 'a', crops: { ...crops, h: null } })).toHaveProperty('url', 'a');
});

test('a restart waits for the new token', async () => {
  let store = () => {};
  // The executor runs at once, so "store" already holds the resolver when the renewal is followed,
  // and the test decides when the token counts as stored.
  void followRenewal(new Promise<void>((resolve) => (store = resolve)));
  renderHook(useReloadApp).result.current.reloadApp(4000);
  // The delay of 4 s is long over after 10 s; what holds the restart back is the renewal alone.
  await pass(10_000);
  expect(restartApp).not.toHaveBeenCalled();
  store();
  // No time passes here; the step only lets the chain of promises behind the restart run to its
  // end.
  await pass(0);
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('a bar that stands on the keyboard keeps no room for the gesture bar', () => {
  const insets = { top: 47, right: 0, bottom: 34, left: 0 };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
  );
  const { result } = renderHook(useBottomEdge, { wrapper });
  for (const [event, edge] of [
    ['keyboardDidShow', 0],
    ['keyboardDidHide', 34],
  ] as const) {
    // Emitted by hand in place of the native keyboard. The edge drops to 0 while the keyboard is
    // up and returns to the inset of 34 afterwards; the height of 300 doesn't enter into it.
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } }));
    expect(result.current).toBe(edge);
  }
});
