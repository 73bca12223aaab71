import { freeSound, holdSound, setAudioMode } from '../player/audio-mode';
import type { Microphone, RecorderProgress, Recording } from './types';

const PROGRESS_MS = 100;

export async function recordWith(
  microphone: Microphone,
  onProgress: (progress: RecorderProgress) => void,
): Promise<Recording> {
  const name = `sound_${Date.now()}`;
  const recorder = microphone.createRecorder();
  async function letGo() {
    recorder.release();
    freeSound(recorder);
    await setAudioMode({ allowsRecording: false });
  }

  holdSound(recorder, true);
  try {
    await setAudioMode({ allowsRecording: true });
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    await letGo();
    throw error;
  }

  // The recorder tells nothing by itself.
  const asking = setInterval(() => {
    const { durationMillis: position, metering: level } = recorder.getStatus();
    if (position > 0) onProgress({ position, level });
  }, PROGRESS_MS);

  async function finish() {
    clearInterval(asking);
    try {
      await recorder.stop();
      // A browser has no address for the file until now.
      if (!recorder.uri) throw new Error('Nothing was recorded');
      return recorder.uri;
    } finally {
      await letGo();
    }
  }

  return {
    async stop() {
      const uri = await finish();
      const { extension, type } = await microphone.describe(uri);
      return { uri, type, name: `${name}.${extension}` };
    },
    // The system clears its cache of what stays behind.
    discard: () =>
      finish()
        .then(microphone.deleteFile)
        .catch(() => {}),
  };
}
