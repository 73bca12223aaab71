import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { seenMessageXmpp, updateStatistic, type MessageDetail } from '@dmrdev/valtry';

import { useChat } from '../chat-context';

/** Tells the partner what was read: once on opening, then once for each message that is seen. */
export function useReadMarks(messages: MessageDetail[], isLooking: boolean) {
  const dispatch = useDispatch();
  const { uuid, threadId } = useChat();
  const newest = messages.find(({ from }) => from === uuid);
  const unread = newest && !newest.isRead ? newest.id : undefined;
  const marked = useRef<{ id?: number }>(undefined);

  useEffect(() => {
    if (!isLooking || !threadId) return;
    if (marked.current && (unread === undefined || unread === marked.current.id)) return;
    marked.current = { id: unread };
    dispatch(seenMessageXmpp(threadId, uuid));
    dispatch(updateStatistic('message', false, threadId));
  }, [dispatch, isLooking, threadId, unread, uuid]);
}
