import { legacy_createStore as createStore } from 'redux';

import { getRecommendUsers, getRecommendUsersAttempt, rootReducer } from '@dmrdev/valtry';
import { permissions } from '@/platform/permissions';

import { queryClient } from '@/app/service/query-client';
import { loadEarly, loadFirstLists } from './first-lists';

jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn() },
}));
jest.mock('@/platform/position', () => ({ getPosition: async () => undefined }));

/** Counts how often the recommendations are asked for, which then are on their way. */
function start() {
  let count = 0;
  const store = createStore((state: ReturnType<typeof rootReducer> | undefined, action) => {
    if (action.type !== getRecommendUsers.type) return rootReducer(state, action);
    count++;
    return rootReducer(state, getRecommendUsersAttempt());
  });
  return { store, count: () => count };
}

afterEach(() => queryClient.clear());

test.each([
  ['granted', 1],
  ['blocked', 1],
  // The question comes with the first screen.
  ['denied', 0],
] as const)(
  'with the position %s there are %d requests before the first screen, and one in all',
  async (status, early) => {
    jest.mocked(permissions.check).mockResolvedValue(status);
    jest.mocked(permissions.request).mockResolvedValue('blocked');
    const { store, count } = start();
    loadEarly(store.dispatch);
    await new Promise(setImmediate);
    expect(count()).toBe(early);
    const onSettled = jest.fn();
    await loadFirstLists(store, onSettled);
    expect(count()).toBe(1);
    expect(onSettled).toHaveBeenCalledTimes(1);
  },
);
