import { useEffect } from 'react';

import { AudioPlayerManager } from './audio-player-manager';

/** A voice pauses when the member turns to something else, and ends with its chat. */
export function useVoiceManners(mayPlay: boolean) {
  useEffect(() => {
    if (!mayPlay) AudioPlayerManager.pause();
  }, [mayPlay]);
  useEffect(() => AudioPlayerManager.stop, []);
}
