import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { useReduxStoreEventListener, type ApplicationState } from '@dmrdev/valtry';

/** What a partner is preparing. */
export type Typing = 'text' | 'voice';

/** Whoever loses the connection in mid-word never says that they have stopped. */
const COUNTS_FOR = 30_000;

/** Who is writing to the member just now, by their ids. */
export function useTypists() {
  const [typists, setTypists] = useState<Record<number, Typing | undefined>>({});
  const timers = useRef(new Map<number, ReturnType<typeof setTimeout>>());
  const stored = useSelector(({ messageDetail }: ApplicationState) => messageDetail.typing);

  function note(uuid: number, isTyping: boolean, isVoice?: boolean, since = Date.now()) {
    const left = since + COUNTS_FOR - Date.now();
    const show = (typing?: Typing) =>
      setTypists((all) => (all[uuid] === typing ? all : { ...all, [uuid]: typing }));
    clearTimeout(timers.current.get(uuid));
    if (!isTyping || left <= 0) return show(undefined);
    show(isVoice ? 'voice' : 'text');
    timers.current.set(
      uuid,
      setTimeout(() => show(undefined), left),
    );
  }

  useReduxStoreEventListener('xmppHeadlineMessageSuccess', (headline) => {
    if (!headline?.threadId || !headline.uuid_from) return;
    const { uuid_from, composing, paused, isRecordingVoice, eventBody } = headline;
    if (eventBody?.type !== 'call_request' && (composing || paused))
      note(uuid_from, Boolean(composing), isRecordingVoice);
  });

  // The store also knows of somebody who began before this screen was there.
  const noteStored = useEffectEvent(note);
  useEffect(() => {
    if (stored) noteStored(Number(stored.uuid_from), stored.state, stored.isVoice, stored.since);
  }, [stored]);

  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  return typists;
}
