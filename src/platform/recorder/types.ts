import type { UploadFile } from '../upload/types';

export interface RecorderProgress {
  /** Milliseconds recorded so far. */
  position: number;
  /** Decibels below full scale; the first reading may be missing. */
  level?: number;
}

/** Ends once, by one of the two. */
export interface Recording {
  /** Gives the finished file. */
  stop(): Promise<UploadFile>;
  /** Leaves nothing behind, and never fails. */
  discard(): Promise<void>;
}

/** The member must have allowed the microphone. Rejects when it can't start. */
export type StartRecording = (
  onProgress: (progress: RecorderProgress) => void,
) => Promise<Recording>;

interface DeviceRecorder {
  prepareToRecordAsync(): Promise<void>;
  record(): void;
  stop(): Promise<void>;
  getStatus(): { durationMillis: number; metering?: number };
  release(): void;
  uri: string | null;
}

/** What differs between a phone and a browser. */
export interface Microphone {
  createRecorder(): DeviceRecorder;
  describe(uri: string): Promise<{ extension: string; type: string }>;
  deleteFile(uri: string): void;
}
