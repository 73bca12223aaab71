import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { enterChat, rootReducer } from '@dmrdev/valtry';

import { useSteadyList } from './use-steady-list';

jest.useFakeTimers();

function show(first: string, newcomers?: string) {
  const store = createStore(rootReducer);
  const rules = {
    keyOf: (entry: string) => entry,
    memberOf: (entry: string) => entry,
    isNew: newcomers ? (entry: string) => newcomers.includes(entry) : undefined,
  };
  const { result, rerender } = renderHook((entries: string) => useSteadyList([...entries], rules), {
    initialProps: first,
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  return {
    list: () => result.current,
    read: () => result.current.entries.join(''),
    become: (entries: string) => rerender(entries),
    dealWith: (entry: string) => act(() => void store.dispatch(enterChat(0, entry))),
    scroll: (y: number) =>
      act(() => result.current.onScroll({ nativeEvent: { contentOffset: { y } } } as never)),
  };
}

test('away from the top nothing moves but whom the member has dealt with', () => {
  const { list, read, become, dealWith, scroll } = show('cde');
  scroll(300);
  become('acde');
  expect(read()).toBe('cde');
  become('abcdefg');
  expect(read()).toBe('cdefg');
  become('abcefg');
  expect(read()).toBe('cdefg');
  expect(list().entries.filter(list().isGone)).toEqual(['d']);
  expect(list().isMoving).toBe(false);
  dealWith('e');
  expect(read()).toBe('cdefg');
  become('abcfg');
  expect(read()).toBe('cdfg');
  scroll(0);
  expect(read()).toBe('abcfg');
  scroll(300);
  become('xyz');
  expect(read()).toBe('xyz');
});

test('all take their places anew, and hold them, without going to the top', () => {
  const { list, read, become, scroll } = show('cde');
  scroll(300);
  become('acde');
  act(() => list().takePlaces());
  expect(read()).toBe('acde');
  become('bcade');
  expect(read()).toBe('acde');
});

test('a further page comes at the end, wherever it sorts, without who is new', () => {
  const { read, become, scroll } = show('cdz', 'a');
  scroll(300);
  become('acdz');
  become('abcdeyz');
  expect(read()).toBe('cdzbey');
  scroll(0);
  expect(read()).toBe('abcdeyz');
});

test('the buttons rest after a move, longer when somebody has come, and not after a further page', () => {
  const { list, become, scroll } = show('bcd');
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  become('bd');
  expect(list().isMoving).toBe(true);
  pass(300);
  expect(list().isMoving).toBe(false);
  become('abd');
  pass(900);
  expect(list().isMoving).toBe(true);
  pass(100);
  expect(list().isMoving).toBe(false);
  become('abde');
  expect(list().isMoving).toBe(false);
  become('ade');
  become('adefg');
  pass(300);
  expect(list().isMoving).toBe(false);
  become('fadeg');
  pass(900);
  expect(list().isMoving).toBe(true);
  act(() => list().endRest());
  expect(list().isMoving).toBe(false);
  pass(0);
  scroll(300);
  become('xfadeg');
  act(() => list().endRest());
  act(() => list().takePlaces());
  expect(list().isMoving).toBe(false);
  pass(0);
  become('fxadeg');
  act(() => list().takePlaces());
  expect(list().isMoving).toBe(true);
});
