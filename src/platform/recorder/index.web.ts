import { AudioModule } from 'expo-audio';

import { recordWith } from './recording';
import type { Microphone, StartRecording } from './types';

export type { RecorderProgress, Recording } from './types';

// The package declares only the phone's recorder.
const { AudioRecorderWeb } = AudioModule as unknown as {
  AudioRecorderWeb: new (options: object) => ReturnType<Microphone['createRecorder']>;
};

const microphone: Microphone = {
  createRecorder: () => new AudioRecorderWeb({ bitRate: 64_000, isMeteringEnabled: true }),
  // Each browser records in a format of its own.
  async describe(uri) {
    const { type } = await (await fetch(uri)).blob();
    return { extension: type.includes('mp4') ? 'm4a' : type.split(/[/;]/)[1], type };
  },
  deleteFile: (uri) => URL.revokeObjectURL(uri),
};

export const startRecording: StartRecording = (onProgress) => recordWith(microphone, onProgress);
