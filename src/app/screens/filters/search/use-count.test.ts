/*
 * Checks when `useCount` asks for a count and which answers it accepts. The service is replaced by
 * promises that each test settles by hand, in an order of its choosing, and fake timers stand in
 * for the waiting time.
 */
import { act, renderHook } from '@testing-library/react-native';

import { countSearch } from '@dmrdev/valtry/services';

import type { FilterValues } from '../values';
import { useCount } from './use-count';

jest.mock('@dmrdev/valtry/services', () => ({ countSearch: jest.fn() }));
jest.useFakeTimers();

/**
 * One object for all renders: the hook's effect depends on the identity of the device, so a new
 * one each time would run it again.
 */
const NOWHERE = {};

function start(initialProps: FilterValues) {
  const asked: { resolve(count: number): void; reject(): void }[] = [];
  jest
    .mocked(countSearch)
    .mockImplementation(() => new Promise((resolve, reject) => asked.push({ resolve, reject })));
  const { result, rerender } = renderHook((values: FilterValues) => useCount(values, NOWHERE), {
    initialProps,
  });
  // The default wait is just the hook's 600 ms, so the values count as settled unless a test
  // passes less.
  function change(values: FilterValues, wait = 600) {
    rerender(values);
    act(() => jest.advanceTimersByTime(wait));
  }
  return { asked, result, change };
}

test('it asks once the values rest, and only the newest answer counts', async () => {
  const { asked, result, change } = start({ online: true });
  change({ birthDay: true }, 500);
  change({ pictures: true });
  // The first request belongs to the initial values, the second to `pictures`. `birthDay` stood
  // for only 500 ms and was never asked for.
  expect(asked).toHaveLength(2);
  await act(async () => asked[1].resolve(12));
  // The older answer comes in last and must not replace the 12.
  await act(async () => asked[0].resolve(80));
  expect(result.current.count).toBe(12);

  change({ online: true });
  change({ online: false });
  await act(async () => asked[2].resolve(80));
  // The third request was still open when its filter was taken away, so its 80 is dropped.
  expect([asked.length, result.current.count]).toEqual([3, null]);
});

test('a failure leaves the count alone, and the same search is asked for again', async () => {
  const { asked, result, change } = start({ online: true });
  await act(async () => asked[0].resolve(30));
  change({ pictures: true });
  await act(async () => asked[1].reject());
  expect(result.current.count).toBe(30);
  // Equal values in a new object: they are asked for again only because the failure made the hook
  // forget the request.
  change({ pictures: true });
  await act(async () => asked[2].resolve(0));
  change({});
  expect(result.current.count).toBe(0);
});
