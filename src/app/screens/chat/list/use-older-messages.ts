import { useState } from 'react';
import { useStore } from 'react-redux';

import {
  getMessageDetail,
  isMember,
  useReduxStoreEventListener,
  type ApplicationState,
  type MessageDetail,
} from '@dmrdev/valtry';

import { useChat } from '../chat-context';

/** So many of the messages held are given to the list at a time, however long the chat is. */
const STRETCH = 200;

/** The messages that the list draws, the oldest first, and the way to those before them. */
export function useOlderMessages(messages: MessageDetail[]) {
  const store = useStore<ApplicationState>();
  const { uuid, threadId } = useChat();
  const [heldBack, setHeldBack] = useState(Math.max(0, messages.length - STRETCH));
  const [hasMore, setHasMore] = useState(true);

  useReduxStoreEventListener('messageDetailSuccess', ({ you, messages: page }) => {
    if (!page.length && (!you || isMember(uuid)(you))) setHasMore(false);
  });

  const count = Math.max(messages.length - heldBack, STRETCH);
  function showOlder() {
    const { isFetching } = store.getState().messageDetail;
    if (count < messages.length) setHeldBack(Math.max(0, messages.length - count - STRETCH));
    else if (hasMore && threadId && !isFetching)
      store.dispatch(getMessageDetail(threadId, uuid, messages.length, true));
  }

  return { shown: messages.slice(0, count).reverse(), showOlder };
}
