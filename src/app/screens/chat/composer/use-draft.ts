import { useRef, useState } from 'react';

import { useSyncedRef } from '@/app/hooks';

import { useChat } from '../chat-context';

const PAUSE_AFTER = 2000;

/** What was left unsent waits for the member's return, as long as the app runs. */
const drafts = new Map<string, string>();

/** The text being written. The partner hears once of each burst of typing, and of its end. */
export function useDraft(onTyping: (isTyping: boolean) => void) {
  const { me, uuid } = useChat();
  const between = `${me.uuid}-${uuid}`;
  const [text, showText] = useState(() => drafts.get(between) ?? '');
  const tell = useSyncedRef(onTyping);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  function setText(next: string) {
    drafts.set(between, next);
    showText(next);
  }

  function endBurst() {
    clearTimeout(pause.current);
    pause.current = undefined;
  }

  return {
    text,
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
    /** A message that is sent ends the typing by itself; the next word begins it anew. */
    clearSent() {
      setText('');
      endBurst();
    },
  };
}
