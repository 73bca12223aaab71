import { useRef, useState } from 'react';

import { useSyncedRef } from '@/app/hooks';

const PAUSE_AFTER = 2000;

/** The text being written. The partner hears once of each burst of typing, and of its end. */
export function useDraft(onTyping: (isTyping: boolean) => void) {
  const [text, setText] = useState('');
  const tell = useSyncedRef(onTyping);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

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
