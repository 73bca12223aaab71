import { act, renderHook } from '@testing-library/react-native';

import type { PermissionStatus } from '@/platform/permissions';
import { playSound } from '@/platform/player';
import { startRecording, type RecorderProgress, type Recording } from '@/platform/recorder';

import { AudioPlayerManager } from './audio-player-manager';
import { useMicrophone } from './use-microphone';
import { useVoiceRecorder } from './use-voice-recorder';

jest.mock('@/platform/player');
jest.mock('@/platform/recorder');
jest.mock('./use-microphone');
const allowMicrophone = (voicePermission: PermissionStatus) =>
  jest
    .mocked(useMicrophone)
    .mockReturnValue({ voicePermission, askForMicrophone: async () => voicePermission });

describe('the recorder', () => {
  beforeEach(() => allowMicrophone('granted'));

  const file = { uri: 'file:///a.m4a', name: 'a.m4a', type: 'audio/mp4' };

  /** The button is held, and the device hasn't begun yet. */
  function hold() {
    const told = { onRecording: jest.fn(), onWarning: jest.fn(), onSend: jest.fn() };
    const device = { stop: jest.fn(async () => file), discard: jest.fn(async () => {}) };
    let begin: (recording: Recording) => void;
    let fail: (error: Error) => void;
    let report: (progress: RecorderProgress) => void;
    jest.mocked(startRecording).mockImplementation((onProgress) => {
      report = onProgress;
      return new Promise((resolve, reject) => ([begin, fail] = [resolve, reject]));
    });
    const { result, unmount } = renderHook(() =>
      useVoiceRecorder({ ...told, canSendVoice: true, isNew: false, checkVerify: () => true }),
    );
    act(() => result.current.gestures.onHold());
    return {
      ...told,
      device,
      unmount,
      begin: () => act(async () => begin(device)),
      fail: () => act(async () => fail(new Error('busy'))),
      hear: (position: number, level?: number) => act(async () => report({ position, level })),
      lock: () => act(() => result.current.gestures.onSlide(-31)),
      release: (x = 0) => act(async () => result.current.gestures.onRelease(x)),
    };
  }

  test('sends whole seconds with their levels when the finger lets go', async () => {
    const take = hold();
    await take.begin();
    await take.hear(100);
    await take.hear(1900, -12);
    await take.release(-49);
    const sent = { voice: file, voice_length: '00:01', meters: [-40, -12] };
    expect(take.onSend.mock.calls).toEqual([[sent]]);
    expect(take.onRecording.mock.calls).toEqual([[true], [false]]);
  });

  test('goes on when locked, and sends itself once after two minutes', async () => {
    const take = hold();
    await take.begin();
    take.lock();
    await take.release();
    await take.hear(120_000);
    await take.hear(120_100);
    expect(take.onSend.mock.calls).toMatchObject([[{ voice_length: '02:00' }]]);
    expect(take.onWarning.mock.calls).toEqual([['reach_limit_recording_time']]);
  });

  type Take = ReturnType<typeof hold>;
  const after = (position: number, end: (take: Take) => unknown) => async (take: Take) => {
    await take.begin();
    await take.hear(position);
    await end(take);
  };

  test.each<[string, (take: Take) => PromiseLike<unknown>, string[]]>([
    ['let go while it starts', async (take) => (await take.release(), await take.begin()), []],
    ['let go within a second', after(999, (take) => take.release()), ['voice_too_short']],
    ['slid to the left', after(5000, (take) => take.release(-50)), []],
    ['left with its chat', after(5000, (take) => take.unmount()), []],
  ])('keeps nothing of a recording that is %s', async (_, happen, warnings) => {
    const take = hold();
    await happen(take);
    expect(take.device.discard).toHaveBeenCalledTimes(1);
    expect(take.onSend).not.toHaveBeenCalled();
    expect(take.onWarning.mock.calls.flat()).toEqual(warnings);
  });

  test('says so when the device keeps the microphone from it', async () => {
    const busy = hold();
    await busy.fail();
    await busy.release();
    expect(busy.onWarning.mock.calls).toEqual([['error_try_again']]);

    allowMicrophone('blocked');
    const { onWarning } = hold();
    await act(async () => {});
    expect(onWarning.mock.calls).toEqual([['has_no_voice_permission']]);
  });
});

describe('the player', () => {
  const sound = { pause: jest.fn(), resume: jest.fn(), seek: jest.fn(), stop: jest.fn() };
  const play = (key: string, address: Promise<string | undefined>) =>
    AudioPlayerManager.play(key, () => address, jest.fn());

  beforeEach(() => {
    AudioPlayerManager.stop();
    jest.clearAllMocks();
    jest.mocked(playSound).mockReturnValue(sound);
  });

  test('plays only the voice that was asked for last, whichever address comes first', async () => {
    await play('first', Promise.resolve('1'));
    const late = play('second', new Promise((resolve) => setTimeout(resolve, 0, '2')));
    await play('third', Promise.resolve('3'));
    await late;
    expect(jest.mocked(playSound).mock.calls.map(([address]) => address)).toEqual(['1', '3']);
    expect(sound.stop).toHaveBeenCalledTimes(1);
    expect(AudioPlayerManager.get('third')?.state).toBe('Playing');
  });

  test('comes to rest without an address, and when the member leaves while it loads', async () => {
    await play('none', Promise.resolve(undefined));
    expect(AudioPlayerManager.get('none')).toBeUndefined();
    const loading = play('left', Promise.resolve('1'));
    AudioPlayerManager.pause();
    await loading;
    expect(playSound).not.toHaveBeenCalled();
  });
});
