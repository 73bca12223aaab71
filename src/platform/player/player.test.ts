import { playSound } from '.';

/** On Android a player without sound plays nothing, whatever the app does later. */
const mockDevice = { hasSound: true, isPlaying: false, tell: (_: object) => {} };

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async (isActive: boolean) => void (mockDevice.hasSound = isActive),
  createAudioPlayer: () => ({
    addListener(_: string, listener: (status: object) => void) {
      mockDevice.tell = listener;
      return { remove() {} };
    },
    play: () => void (mockDevice.isPlaying = mockDevice.hasSound),
    pause: () => void (mockDevice.isPlaying = false),
    remove() {},
  }),
}));

test('a paused voice rests until the member goes on, also when Android takes it up again', () => {
  jest.useFakeTimers();
  const onProgress = jest.fn();
  const voice = playSound('voice.m4a', { onProgress, onEnd() {} });
  voice.pause();
  jest.runAllTimers();

  // As after a call, or when the app comes back into sight.
  mockDevice.isPlaying = true;
  mockDevice.tell({ playing: true, currentTime: 1, duration: 2 });
  expect(mockDevice.isPlaying).toBe(false);

  voice.resume();
  mockDevice.tell({ playing: true, currentTime: 1, duration: 2 });
  expect(mockDevice.isPlaying).toBe(true);
  expect(onProgress.mock.calls).toEqual([[{ position: 1000, duration: 2000 }]]);
});
