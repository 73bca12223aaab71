import { setAudioModeAsync, setIsAudioActiveAsync } from 'expo-audio';
import { useSyncExternalStore } from 'react';

import { deviceOS } from '../device';
import { createSignal } from '../signal';

/** A player takes a moment to rest, and often the next voice follows. */
const REST = 200;

interface SoundMode {
  allowsRecording: boolean;
  isAtEar?: boolean;
}

/** The voices, recordings, tones and calls that need the sound at the moment. */
const holders = new Map<unknown, { usesMicrophone: boolean }>();
const changes = createSignal();

export const useIsSoundHeld = () => useSyncExternalStore(changes.on, () => holders.size > 0);

export function holdSound(holder: unknown, usesMicrophone = false) {
  holders.set(holder, { usesMicrophone });
  changes.emit();
}

/**
 * The last one gives the sound back, so that other apps' music goes on. Android does it by itself,
 * and would play no voice any more.
 */
export function freeSound(holder: unknown) {
  holders.delete(holder);
  changes.emit();
  if (deviceOS !== 'ios') return;
  setTimeout(() => {
    if (!holders.size) setIsAudioActiveAsync(false).catch(() => {});
  }, REST);
}

/** A voice comes out of the loudspeaker, a call at the ear. Both silence other apps meanwhile. */
export async function setAudioMode({ allowsRecording, isAtEar = false }: SoundMode) {
  // It would take the microphone from a call.
  if (!allowsRecording && [...holders.values()].some((holder) => holder.usesMicrophone)) return;
  await setAudioModeAsync({
    allowsRecording,
    playsInSilentMode: true,
    interruptionMode: 'doNotMix',
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: isAtEar,
  });
}
