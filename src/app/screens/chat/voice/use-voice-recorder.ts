import { useRef, useState } from 'react';

import { report } from '@dmrdev/valtry';
import { useUndisturbed } from '@/app/components/modals/windows';
import { formatTimeCall } from '@/app/helpers/dates';
import { useOnAppStateChange } from '@/app/hooks/app-state';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import { useUnmountEffect } from '@/app/hooks/use-unmount-effect';
import { startRecording, type RecorderProgress, type Recording } from '@/platform/recorder';
import type { UploadFile } from '@/platform/upload';

import { useMicrophone } from './use-microphone';

export interface VoiceMessage {
  voice: UploadFile;
  /** Such as "01:05". */
  voice_length: string;
  meters: number[];
}

interface RecorderOptions {
  canSendVoice: boolean;
  /** A voice can't be the first message. */
  isNew: boolean;
  checkVerify: () => boolean;
  onRecording: (isRecording: boolean) => void;
  /** With the dictionary key of what went wrong. */
  onWarning: (key: string) => void;
  onSend: (message: VoiceMessage) => void;
}

/** One recording, from the moment when it is asked for. */
interface Take {
  recording?: Recording;
  isLocked?: boolean;
  /** Whole seconds, in milliseconds. */
  length: number;
  meters: number[];
  firstHeardAt?: number;
}

const SHORTEST = 1000;
const LONGEST = 120_000;
/** A recorder that isn't a second further by then has got stuck. */
const STUCK_AFTER = 1200;
const USUAL_LEVEL = -40;
/** Points that the finger moves up to lock, and to the left to cancel. */
const SLIDE = { lock: -30, cancel: -50 };

/** Turns a held button into a voice message. Only a recording that is sent keeps its file. */
export function useVoiceRecorder(options: RecorderOptions) {
  const latest = useSyncedRef(options);
  const { voicePermission, askForMicrophone } = useMicrophone();
  const [phase, setPhase] = useState<'idle' | 'held' | 'locked'>('idle');
  const [voiceLength, setVoiceLength] = useState(0);
  const current = useRef<Take>(undefined);
  useUndisturbed(phase !== 'idle');

  /** Whatever the recorder still says of this take is ignored from here on. */
  function endTake() {
    const take = current.current;
    current.current = undefined;
    if (!take?.recording) return undefined;
    setPhase('idle');
    setVoiceLength(0);
    latest.current.onRecording(false);
    return take;
  }

  const cancelRecordingVoice = () => void endTake()?.recording?.discard();

  async function sendVoiceMessage() {
    const { recording, length = 0, meters = [] } = endTake() ?? {};
    if (!recording) return;
    if (length < SHORTEST) {
      latest.current.onWarning('voice_too_short');
      return recording.discard();
    }
    if (length >= LONGEST) latest.current.onWarning('reach_limit_recording_time');
    const voice = await recording.stop().catch(report('ending a recording', undefined));
    if (voice) latest.current.onSend({ voice, voice_length: formatTimeCall(length), meters });
    else latest.current.onWarning('error_try_again');
  }

  function follow(take: Take, { position, level = USUAL_LEVEL }: RecorderProgress) {
    if (current.current !== take) return;
    take.firstHeardAt = take.firstHeardAt ?? Date.now();
    take.meters.push(level);
    take.length = Math.floor(position / 1000) * 1000;
    setVoiceLength(take.length);
    if (take.length >= LONGEST) void sendVoiceMessage();
    else if (!take.length && Date.now() - take.firstHeardAt >= STUCK_AFTER) cancelRecordingVoice();
  }

  async function recordVoice() {
    const take: Take = { length: 0, meters: [] };
    current.current = take;
    const recording = await startRecording((progress) => follow(take, progress)).catch(
      report('beginning a recording'),
    );
    // The member has let go meanwhile.
    if (current.current !== take) return recording?.discard();
    if (!recording) {
      // During a phone call, for example, the microphone is taken.
      cancelRecordingVoice();
      return latest.current.onWarning('error_try_again');
    }
    take.recording = recording;
    setPhase('held');
    latest.current.onRecording(true);
  }

  /** A browser that blocks the microphone says nothing by itself. */
  async function askToRecord() {
    if ((await askForMicrophone()) === 'blocked')
      latest.current.onWarning('has_no_voice_permission');
  }

  function onHold() {
    const { isNew, canSendVoice, checkVerify, onWarning } = latest.current;
    if (isNew || !canSendVoice) onWarning('can_not_use_this_feature');
    else if (voicePermission !== 'granted') void askToRecord();
    else if (!current.current && checkVerify()) void recordVoice();
  }

  function onSlide(y: number) {
    const take = current.current;
    if (!take?.recording || y >= SLIDE.lock) return;
    take.isLocked = true;
    setPhase('locked');
  }

  /** Without `x` the touch was taken away. */
  function onRelease(x = -Infinity) {
    if (current.current?.isLocked) return;
    if (x <= SLIDE.cancel) cancelRecordingVoice();
    else void sendVoiceMessage();
  }

  useOnAppStateChange((status) => status !== 'active' && cancelRecordingVoice());
  useUnmountEffect(cancelRecordingVoice);

  return {
    isRecordingVoice: phase !== 'idle',
    isLockRecording: phase === 'locked',
    voiceLength,
    disabledVoice: !options.canSendVoice || voicePermission === 'unavailable',
    gestures: { onHold, onSlide, onRelease, onTap: () => options.onWarning('voice_too_short') },
    cancelRecordingVoice,
    sendVoiceMessage,
  };
}

export type VoiceRecorder = ReturnType<typeof useVoiceRecorder>;
