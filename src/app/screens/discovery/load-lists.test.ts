import { legacy_createStore as createStore } from 'redux';

import { rootReducer, setAuthInfo } from '@dmrdev/valtry';
import { permissions } from '@/platform/permissions';

import { tryLocating } from './load-lists';

jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn(), canStayOpen: true },
}));
jest.useFakeTimers();

test('a question for the position that is left open is waited for once', async () => {
  const store = createStore(rootReducer);
  store.dispatch(setAuthInfo({ uuid: 1, token: 'token', puk: 'puk' }));
  const loads: string[] = [];
  const load = (seconds: number) => {
    void tryLocating(
      store,
      () => loads.push('nearby'),
      () => loads.push('anywhere'),
    );
    return jest.advanceTimersByTimeAsync(seconds * 1000);
  };
  let answer = (_: 'granted') => {};
  jest.mocked(permissions.check).mockResolvedValue('denied');
  jest.mocked(permissions.request).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await load(3);
  expect(loads).toEqual([]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(loads).toEqual(['anywhere']);
  await load(0);
  expect(loads).toEqual(['anywhere', 'anywhere']);
  expect(permissions.request).toHaveBeenCalledTimes(1);

  // Some browsers never tell by themselves that it was answered.
  answer('granted');
  await jest.advanceTimersByTimeAsync(0);
  jest.mocked(permissions.request).mockResolvedValue('granted');
  await load(0);
  expect(loads.slice(2)).toEqual(['nearby']);
});
