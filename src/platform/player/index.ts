import { createAudioPlayer } from 'expo-audio';

import { freeSound, holdSound, setAudioMode } from './audio-mode';

export interface SoundListener {
  /** In milliseconds. A recording that doesn't know its own length has the duration 0. */
  onProgress(progress: { position: number; duration: number }): void;
  /** Called once, also when the sound can't be played; not after `stop`. */
  onEnd(outcome: { hasFailed: boolean }): void;
}

export interface Sound {
  pause(): void;
  resume(): void;
  /** To so many milliseconds. */
  seek(position: number): Promise<void>;
  stop(): void;
}

const PROGRESS_MS = 200;

/** Plays the sound at an address, also on a phone that is switched to silent. */
export function playSound(uri: string, { onProgress, onEnd }: SoundListener): Sound {
  // Else an iPhone ends the sound of the whole app with each voice, and so a call's.
  const options = { updateInterval: PROGRESS_MS, keepAudioSessionActive: true };
  const player = createAudioPlayer({ uri }, options);
  let isWanted = false;

  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    if (status.didJustFinish || status.error) {
      stop();
      onEnd({ hasFailed: Boolean(status.error) });
    } else if (status.playing && !isWanted) {
      // Android goes on by itself after a call, and when the member is back in the app.
      player.pause();
    } else {
      onProgress({ position: status.currentTime * 1000, duration: status.duration * 1000 || 0 });
    }
  });

  function play() {
    isWanted = true;
    void setAudioMode({ allowsRecording: false });
    player.play();
    holdSound(player);
  }

  function pause() {
    isWanted = false;
    player.pause();
    freeSound(player);
  }

  function stop() {
    subscription.remove();
    pause();
    player.remove();
  }

  play();
  return {
    pause,
    resume: play,
    seek: (position) => player.seekTo(position / 1000),
    stop,
  };
}
