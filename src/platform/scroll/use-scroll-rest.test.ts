import { renderHook } from '@testing-library/react-native';

import { useScrollRest, type ScrollEvent } from './use-scroll-rest';

jest.useFakeTimers();

const at = (x: number) => ({ nativeEvent: { contentOffset: { x, y: 0 } } }) as ScrollEvent;

test('the end of a scroll is told once, to the newest listener, and not after leaving', () => {
  const [old, newest] = [jest.fn(), jest.fn()];
  const { result, rerender, unmount } = renderHook((onRest: jest.Mock) => useScrollRest(onRest), {
    initialProps: old,
  });
  for (const x of [10, 20, 30]) {
    result.current.onScroll(at(x));
    jest.advanceTimersByTime(100);
  }
  rerender(newest);
  jest.runAllTimers();
  result.current.onScroll(at(40));
  unmount();
  jest.runAllTimers();
  expect(old).not.toHaveBeenCalled();
  expect(newest.mock.calls).toEqual([[at(30).nativeEvent]]);
});
