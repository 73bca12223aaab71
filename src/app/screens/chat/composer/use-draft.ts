import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  forgetUnsent,
  keepDraft,
  readDraft,
  resumeMessage,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import { useTimeout } from '@/app/hooks/use-timeout';

import { useChat } from '../chat-context';

const PAUSE_AFTER = 2000;
/** A second press on the button doesn't mean what would stand there next. */
const REST_AFTER_SENDING = 1000;

/**
 * The text being written, which waits for the member's return. It is out of sight while nobody may
 * write, and while the composer does something else. The partner hears once of each burst of typing,
 * and of its end.
 */
export function useDraft(isInSight: boolean, onTyping: (isTyping: boolean) => void) {
  const { me, uuid } = useChat();
  const store = useStore<ApplicationState>();
  const [typed, showText] = useState(() => readDraft(me.uuid, uuid));
  const [hasJustSent, setHasJustSent] = useState(false);
  useTimeout(() => setHasJustSent(false), hasJustSent && REST_AFTER_SENDING);
  // What the server refused or never got comes back once nothing else is being written.
  const returned = useSelector(({ cache }: ApplicationState) =>
    typed || hasJustSent || !isInSight
      ? undefined
      : cache.precacheMessageDetail[uuid]?.returned?.[0],
  );
  const tell = useSyncedRef(onTyping);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  function setText(next: string) {
    keepDraft(me.uuid, uuid, next);
    showText(next);
    if (!returned) return;
    forgetUnsent(returned.options?.uuid);
    store.dispatch(resumeMessage(uuid));
  }

  function endBurst() {
    clearTimeout(pause.current);
    pause.current = undefined;
  }

  return {
    /** Untouched yet, it stands in the field again. */
    returned,
    text: isInSight ? (returned?.body ?? typed) : '',
    type(typed: string) {
      setText(typed);
      if (!pause.current) onTyping(true);
      clearTimeout(pause.current);
      pause.current = setTimeout(() => {
        endBurst();
        tell.current(false);
      }, PAUSE_AFTER);
    },
    clear: () => setText(''),
    /** Something else was sent. */
    rest: () => setHasJustSent(true),
    /** A message that is sent ends the typing by itself; the next word begins it anew. */
    clearSent() {
      setText('');
      setHasJustSent(true);
      endBurst();
    },
  };
}
