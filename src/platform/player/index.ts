import { createAudioPlayer } from 'expo-audio';

import { setAudioMode } from './audio-mode';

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
  void setAudioMode({ allowsRecording: false });
  const player = createAudioPlayer({ uri }, { updateInterval: PROGRESS_MS });

  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    if (status.didJustFinish || status.error) {
      stop();
      onEnd({ hasFailed: Boolean(status.error) });
    } else {
      onProgress({ position: status.currentTime * 1000, duration: status.duration * 1000 || 0 });
    }
  });

  function stop() {
    subscription.remove();
    player.pause();
    player.remove();
  }

  player.play();
  return {
    pause: () => player.pause(),
    resume: () => player.play(),
    seek: (position) => player.seekTo(position / 1000),
    stop,
  };
}
