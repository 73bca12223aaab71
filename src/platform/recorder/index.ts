import { AudioModule, RecordingPresets } from 'expo-audio';
import { File } from 'expo-file-system';

import { deviceOS } from '../device';
import { recordWith } from './recording';
import type { Microphone, StartRecording } from './types';

export type { RecorderProgress, Recording } from './types';

const { ios, android, web: _web, ...preset } = RecordingPresets.HIGH_QUALITY;

const microphone: Microphone = {
  createRecorder: () =>
    new AudioModule.AudioRecorder({
      ...preset,
      ...(deviceOS === 'ios' ? ios : android),
      numberOfChannels: 1,
      isMeteringEnabled: true,
      // What an app that is ended leaves there goes by itself, and into no backup.
      directory: 'cache',
    }),
  describe: async () => ({ extension: 'm4a', type: 'audio/mp4' }),
  deleteFile: (uri) => new File(uri).delete(),
};

export const startRecording: StartRecording = (onProgress) => recordWith(microphone, onProgress);
