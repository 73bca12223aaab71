import { useState } from 'react';

import type { CanSend, MessageDetail } from '@dmrdev/valtry';
import { useTimeout } from '@/app/hooks/use-timeout';

import { getCallWait } from './missed-call-wait';

/** Holds calling back for five minutes after the member's own call was missed. */
export function useChatAudioCall(messages: MessageDetail[], rights: CanSend, meUuid?: number) {
  const seconds = getCallWait(messages, rights, meUuid);
  // The server's clock stands still between its answers: a timer ends the wait.
  const wait = `${rights.utcNow} ${seconds}`;
  const [ended, setEnded] = useState('');

  useTimeout(() => setEnded(wait), seconds > 0 && seconds * 1000, wait);

  return { pendingCall5Mins: seconds > 0 && ended !== wait };
}
