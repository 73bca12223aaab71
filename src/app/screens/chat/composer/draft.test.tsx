import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { MessageDetail, rootReducer, sendMessageAttempt, sendMessageError } from '@dmrdev/valtry';

import { ChatContext, type ChatContextValue } from '../chat-context';
import { useChatMessages } from '../use-chat-messages';
import { useDraft } from './use-draft';

const ADAM = { uuid: 1, name: 'Adam' };

test('refused texts wait until nothing else is written or answered, and for a moment after', () => {
  jest.useFakeTimers();
  const store = createStore(rootReducer);
  for (const body of ['First', 'Second']) {
    const pending = { uuid: 7, threadId: 1, body, options: { temp_uuid: body }, me: ADAM as never };
    store.dispatch(sendMessageAttempt(true, pending));
    store.dispatch(sendMessageError('', 7, body));
  }
  const chat = { uuid: 7, me: ADAM, partner: { uuid: 7 } } as ChatContextValue;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ChatContext value={chat}>{children}</ChatContext>
    </Provider>
  );
  const { result, rerender } = renderHook(
    ({ isInSight }: { isInSight: boolean }) => {
      const sending = useChatMessages(() => {});
      return { ...useDraft(isInSight, sending), write: sending.write };
    },
    { wrapper, initialProps: { isInSight: false } },
  );
  expect(result.current.text).toBe('');
  act(() => result.current.rest());
  rerender({ isInSight: true });
  act(() => void jest.advanceTimersByTime(900));
  expect(result.current.text).toBe('');
  act(() => result.current.write({ answered: new MessageDetail({ body: 'Tea?' }) }));
  act(() => void jest.advanceTimersByTime(200));
  expect(result.current.text).toBe('');
  act(() => result.current.write({ answered: undefined }));
  expect(result.current.text).toBe('First');
  act(() => result.current.clear());
  expect(result.current.text).toBe('Second');
});
