import { act, renderHook } from '@testing-library/react-native';

import { useSteadyList } from './use-steady-list';

jest.useFakeTimers();

const keyOf = (entry: string) => entry;

function show(first: string) {
  const { result, rerender } = renderHook((entries: string) => useSteadyList([...entries], keyOf), {
    initialProps: first,
  });
  return {
    list: () => result.current,
    read: () => result.current.entries.join(''),
    become: (entries: string) => rerender(entries),
    scroll: (y: number) =>
      act(() => result.current.onScroll({ nativeEvent: { contentOffset: { y } } } as never)),
  };
}

test('away from the top nothing moves but what the member has chosen', () => {
  const { list, read, become, scroll } = show('cde');
  scroll(300);
  become('acde');
  expect(read()).toBe('cde');
  // Another page, in which somebody belongs to the top.
  become('abcdefg');
  expect(read()).toBe('cdefg');
  become('abcefg');
  expect(read()).toBe('cdefg');
  expect(list().entries.filter(list().isGone)).toEqual(['d']);
  expect(list().isMoving).toBe(false);
  act(() => list().letGo('e'));
  become('abcfg');
  expect(read()).toBe('cdfg');
  scroll(0);
  expect(read()).toBe('abcfg');
  scroll(300);
  become('xyz');
  expect(read()).toBe('xyz');
});

test('after a move the buttons rest for a moment, and after a further page they don’t', () => {
  const { list, become } = show('bc');
  become('abc');
  expect(list().isMoving).toBe(true);
  act(() => jest.runAllTimers());
  expect(list().isMoving).toBe(false);
  become('abcd');
  expect(list().isMoving).toBe(false);
});
