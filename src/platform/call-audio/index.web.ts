import { Asset } from 'expo-asset';

import { getVoice } from '../call-media/voice';
import { VIBRATION, type CallAudio } from './types';

const TONES = {
  ringtone: require('../../../assets/sounds/incallmanager_ringtone.mp3'),
  ringback: require('../../../assets/sounds/incallmanager_ringback.mp3'),
  busy: require('../../../assets/sounds/incallmanager_busytone.mp3'),
};

let tone: HTMLAudioElement | undefined;
let shaking: ReturnType<typeof setInterval> | undefined;

/** Before the first tap a browser refuses, and complains. */
function vibrate(ms: number) {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(ms);
}

function stopTones() {
  tone?.pause();
  if (shaking) vibrate(0);
  clearInterval(shaking);
  shaking = undefined;
}

function play(name: keyof typeof TONES) {
  stopTones();
  tone = new Audio(Asset.fromModule(TONES[name]).uri);
  tone.loop = name !== 'busy';
  // A browser plays nothing before the first tap.
  tone.play().catch(() => {});
}

/** Only some browsers name their outputs and let a page choose. */
async function chooseOutput(isSpeaker: boolean) {
  const speaker = (await navigator.mediaDevices.enumerateDevices()).find(
    ({ kind, label }) => kind === 'audiooutput' && /speaker/i.test(label),
  );
  await getVoice().setSinkId((isSpeaker && speaker?.deviceId) || '');
}

export const callAudio: CallAudio = {
  ring() {
    const [, shake, rest] = VIBRATION;
    play('ringtone');
    vibrate(shake);
    shaking = setInterval(() => vibrate(shake), shake + rest);
  },
  ringAloud() {},
  ringBack: () => play('ringback'),
  talk: stopTones,
  // Few browsers let a page choose.
  setSpeaker: (isOn) => void chooseOutput(isOn).catch(() => {}),
  allowEarphones: async () => false,
  stop: ({ playsBusyTone }) => (playsBusyTone ? play('busy') : stopTones()),
};
