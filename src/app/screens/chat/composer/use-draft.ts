import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useOnValue } from '@/app/hooks/use-on-change';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import { useTimeout } from '@/app/hooks/use-timeout';

import { useChat } from '../chat-context';
import type { Sending } from '../use-chat-messages';

const PAUSE_AFTER = 2000;
/** A second press on the button doesn't mean what would stand there next. */
const REST_AFTER_SENDING = 1000;

/**
 * The text being written, which waits for the member's return. It is out of sight while nobody may
 * write, and while the composer does something else. The partner hears once of each burst of typing,
 * and of its end.
 */
export function useDraft(isInSight: boolean, { draft, write, resume, onTyping }: Sending) {
  const { uuid } = useChat();
  const { body = '', answered } = draft;
  const [hasJustSent, setHasJustSent] = useState(false);
  useTimeout(() => setHasJustSent(false), hasJustSent && REST_AFTER_SENDING);
  // What the server refused or never got comes back once nothing else is being written.
  const returned = useSelector(({ cache }: ApplicationState) =>
    body || answered || hasJustSent || !isInSight
      ? undefined
      : cache.precacheMessageDetail[uuid]?.returned?.[0],
  );
  useOnValue(returned, () => returned && resume(returned));
  const tell = useSyncedRef(onTyping);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  function endBurst() {
    clearTimeout(pause.current);
    pause.current = undefined;
  }

  return {
    text: isInSight ? body : '',
    type(typed: string) {
      write({ body: typed });
      if (!pause.current) onTyping(true);
      clearTimeout(pause.current);
      pause.current = setTimeout(() => {
        endBurst();
        tell.current(false);
      }, PAUSE_AFTER);
    },
    clear: () => write({ body: '' }),
    /** Something else was sent. */
    rest: () => setHasJustSent(true),
    /** A message that is sent ends the typing by itself; the next word begins it anew. */
    clearSent() {
      write({ body: '' });
      setHasJustSent(true);
      endBurst();
    },
  };
}
