import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { noteFarUp } from '@dmrdev/valtry';

import { useChat } from '../chat-context';

/** Tells when the member goes far above the end of the chat, returns to the app there, or comes down. */
export function useFarUp(isFarUp: boolean, isInSight: boolean) {
  const dispatch = useDispatch();
  const { uuid } = useChat();
  const wasFarUp = useRef(false);
  useEffect(() => {
    if (isInSight && (isFarUp || wasFarUp.current)) dispatch(noteFarUp(uuid, isFarUp));
    wasFarUp.current = isFarUp;
  }, [dispatch, isFarUp, isInSight, uuid]);
}
