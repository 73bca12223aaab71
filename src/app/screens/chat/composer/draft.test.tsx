import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { ChatContext, type ChatContextValue } from '../chat-context';
import { useDraft } from './use-draft';

test('a refused text waits while the composer does something else, and for a moment after', () => {
  jest.useFakeTimers();
  const cache = { precacheMessageDetail: { 7: { returned: [{ body: 'Refused' }] } } };
  const store = createStore(() => ({ cache }));
  const chat = { uuid: 7, me: { uuid: 1, name: 'Adam' } } as ChatContextValue;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ChatContext value={chat}>{children}</ChatContext>
    </Provider>
  );
  const { result, rerender } = renderHook(
    ({ isInSight }: { isInSight: boolean }) => useDraft(isInSight, () => {}),
    { wrapper, initialProps: { isInSight: false } },
  );
  expect(result.current.text).toBe('');
  act(() => result.current.rest());
  rerender({ isInSight: true });
  act(() => void jest.advanceTimersByTime(900));
  expect(result.current.text).toBe('');
  act(() => void jest.advanceTimersByTime(200));
  expect(result.current.text).toBe('Refused');
});
