import { createAudioPlayer, setIsAudioActiveAsync } from 'expo-audio';
import { Vibration } from 'react-native';
import InCallManager from 'react-native-incall-manager';

import { freeSound, holdSound, setAudioMode } from '../player/audio-mode';
import { VIBRATION, type CallAudio } from './types';

const RINGTONE = require('../../../assets/sounds/incallmanager_ringtone.mp3');
const BUSY_TONE = require('../../../assets/sounds/incallmanager_busytone.mp3');
const BUSY_TONE_MS = 1200;

/**
 * The in-call manager's own ringtone, busy tone and `stop` end the sound of the whole app, and the
 * microphone runs before the first ring. Gives the function that ends the tone.
 */
function play(tone: number, loops: boolean) {
  const player = createAudioPlayer(tone, { keepAudioSessionActive: true });
  player.loop = loops;
  player.play();
  holdSound(player);
  return () => {
    player.pause();
    player.remove();
    freeSound(player);
  };
}

let stopRinging: (() => void) | undefined;

function stopTones() {
  Vibration.cancel();
  stopRinging?.();
  stopRinging = undefined;
  InCallManager.stopRingback();
}

/** The screen stays on, and goes dark only at the ear. */
function holdToEar(isHeld: boolean) {
  InCallManager.setKeepScreenOn(isHeld);
  if (isHeld) InCallManager.startProximitySensor();
  else InCallManager.stopProximitySensor();
}

/** From the loudspeaker, where it rang. The in-call manager's way there leaves out wireless earphones. */
async function moveToEar() {
  await setAudioMode({ allowsRecording: true, isAtEar: true });
  await setIsAudioActiveAsync(true);
}

export const callAudio: CallAudio = {
  ring() {
    void setAudioMode({ allowsRecording: false });
    Vibration.vibrate(VIBRATION, true);
    stopRinging = play(RINGTONE, true);
  },
  ringAloud: () => void setAudioMode({ allowsRecording: true }),
  ringBack() {
    holdToEar(true);
    InCallManager.startRingback('_BUNDLE_');
  },
  talk() {
    stopTones();
    holdToEar(true);
  },
  setSpeaker: (isOn) =>
    void moveToEar()
      .catch(() => {})
      .then(() => InCallManager.setForceSpeakerphoneOn(isOn)),
  allowEarphones: async () => false,
  stop({ playsBusyTone }) {
    const hasRung = Boolean(stopRinging);
    stopTones();
    holdToEar(false);
    if (playsBusyTone && !hasRung) setTimeout(play(BUSY_TONE, false), BUSY_TONE_MS);
  },
};
