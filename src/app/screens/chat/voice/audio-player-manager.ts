import { report } from '@dmrdev/valtry';
import { playSound, type Sound } from '@/platform/player';
import { createSignal } from '@/platform/signal';

/** Of the one voice that isn't at rest. */
export interface Playback {
  /** Names its bubble: a voice and its quoted copy have different keys. */
  key: string;
  state: 'Loading' | 'Playing' | 'Paused';
  /** Milliseconds; the duration is 0 while the player doesn't know it. */
  position: number;
  duration: number;
}

const changes = createSignal();
let playback: Playback | undefined;
let sound: Sound | undefined;
/** Stands for one start, so that a late address finds that it is no longer wanted. */
let attempt: object | undefined;

function update(change: Partial<Playback>) {
  if (playback) playback = { ...playback, ...change };
  changes.emit();
}

function stop() {
  sound?.stop();
  sound = playback = attempt = undefined;
  changes.emit();
}

/** Plays one voice at a time. It goes on when its bubble is scrolled out of sight. */
export const AudioPlayerManager = {
  subscribe: changes.on,
  get: (key: string) => (playback?.key === key ? playback : undefined),
  stop,

  /** Stops whatever plays. Without an address the voice stays at rest. */
  async play(key: string, findAddress: () => Promise<string | undefined>, onFailure: () => void) {
    stop();
    const mine = (attempt = {});
    playback = { key, state: 'Loading', position: 0, duration: 0 };
    changes.emit();

    const address = await findAddress().catch(report('finding a voice message', undefined));
    if (attempt !== mine) return;
    if (!address) return stop();
    sound = playSound(address, {
      onProgress: update,
      onEnd({ hasFailed }) {
        sound = undefined;
        stop();
        if (hasFailed) onFailure();
      },
    });
    update({ state: 'Playing' });
  },

  /** A voice that is still loading won't start. */
  pause() {
    if (!sound) return stop();
    sound.pause();
    update({ state: 'Paused' });
  },

  resume() {
    sound?.resume();
    update({ state: 'Playing' });
  },

  /** To so many milliseconds, from where it plays on. */
  async seek(position: number) {
    const sought = sound;
    update({ position });
    await sought?.seek(position);
    if (sought && sought === sound) AudioPlayerManager.resume();
  },
};
