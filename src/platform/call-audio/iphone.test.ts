import type { AudioMode } from 'expo-audio';
import { mediaDevices } from 'react-native-webrtc';

import { callMedia } from '../call-media';
import { playSound } from '../player';
import { setAudioMode } from '../player/audio-mode';
import { callAudio } from './index.ios';

/**
 * An iPhone has one sound for the whole app. Who ends it, or forbids recording, ends a call's, and
 * wireless earphones take part only where each change names them anew.
 */
const mockSound = { isOn: false, canRecord: false, isAloud: false, takesEarphones: false };
const mockEndSound = () => void (mockSound.isOn = false);
const mockForgetEarphones = () => void (mockSound.takesEarphones = false);

jest.mock('../device', () => ({ deviceOS: 'ios' }));
jest.mock('expo-audio', () => ({
  async setAudioModeAsync({ allowsRecording, shouldRouteThroughEarpiece }: AudioMode) {
    mockSound.canRecord = mockSound.takesEarphones = allowsRecording;
    mockSound.isAloud = !shouldRouteThroughEarpiece;
  },
  setIsAudioActiveAsync: async (isOn: boolean) => void (mockSound.isOn = isOn),
  createAudioPlayer: (_: unknown, options: { keepAudioSessionActive?: boolean }) => ({
    addListener: () => ({ remove() {} }),
    play: () => void (mockSound.isOn = true),
    pause: () => options.keepAudioSessionActive || mockEndSound(),
    remove() {},
  }),
}));
jest.mock('react-native-incall-manager', () => ({
  startRingtone() {},
  stopRingtone: mockEndSound,
  start() {},
  stop: mockEndSound,
  startRingback: mockForgetEarphones,
  stopRingback() {},
  startProximitySensor() {},
  stopProximitySensor() {},
  setKeepScreenOn() {},
  setSpeakerphoneOn(isOn: boolean) {
    mockForgetEarphones();
    mockSound.isAloud = isOn;
  },
  setForceSpeakerphoneOn() {},
}));

/** As WebRTC does once the relay has answered. */
function startMicrophone() {
  Object.assign(mockSound, { isOn: true, canRecord: true });
}

const playVoice = () => playSound('voice.m4a', { onProgress() {}, onEnd() {} });

beforeEach(() => jest.useFakeTimers());

test.each([
  ['nothing else', () => () => {}],
  ['a voice that the call pauses', () => playVoice().pause],
  [
    'a voice that was paused before',
    () => {
      const voice = playVoice();
      voice.pause();
      return voice.stop;
    },
  ],
  ['a recording that the call ends', () => () => setAudioMode({ allowsRecording: false })],
])('who answers a call after %s hears and is heard, and music goes on later', async (_, begin) => {
  const interrupt = begin();
  const stream = { getTracks: () => [], release() {} } as never;
  jest.mocked(mediaDevices.getUserMedia).mockResolvedValue(stream);
  await callMedia.openMicrophone();
  startMicrophone();
  callAudio.ring();
  callAudio.ringAloud();
  expect(mockSound.isAloud).toBe(true);
  interrupt();
  callAudio.talk();
  callAudio.setSpeaker(false);
  await jest.advanceTimersByTimeAsync(5000);
  expect(mockSound).toEqual({ isOn: true, canRecord: true, isAloud: false, takesEarphones: true });

  callMedia.release(stream);
  callAudio.stop({ playsBusyTone: true });
  jest.advanceTimersByTime(1000);
  expect(mockSound.isOn).toBe(true);
  const next = playVoice();
  expect(mockSound.isAloud).toBe(true);
  next.stop();
  jest.advanceTimersByTime(1000);
  expect(mockSound.isOn).toBe(false);
});
