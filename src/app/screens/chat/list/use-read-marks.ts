import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  seenMessageXmpp,
  updateStatistic,
  type ApplicationState,
  type MessageDetail,
} from '@dmrdev/valtry';

import { useChat } from '../chat-context';

/**
 * Tells the partner what was read: once on opening, then once for each message that is seen. Without
 * a line it only shows here, so it is told again when the line is back.
 */
export function useReadMarks(messages: MessageDetail[], isLooking: boolean) {
  const dispatch = useDispatch();
  const { uuid, threadId } = useChat();
  const newest = messages.find(({ from }) => from === uuid);
  const unread = newest && !newest.isRead ? newest.id : undefined;
  const isOnline = useSelector(
    ({ signin }: ApplicationState) => signin.isConnectedInRealTime === true,
  );
  const marked = useRef<{ id?: number; isOnline: boolean }>(undefined);

  useEffect(() => {
    if (!isLooking || !threadId) return;
    const isMarked = unread === undefined || unread === marked.current?.id;
    if (marked.current?.isOnline === isOnline && isMarked) return;
    marked.current = { id: unread, isOnline };
    dispatch(seenMessageXmpp(threadId, uuid));
    dispatch(updateStatistic('message', false, threadId));
  }, [dispatch, isLooking, isOnline, threadId, unread, uuid]);
}
