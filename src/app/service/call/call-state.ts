import type { CallSignal } from '@dmrdev/valtry';

export type CallPhase =
  /** Placed by the member, and not yet answered. */
  | 'CONNECTING'
  /** A call comes in, and doesn't ring yet. */
  | 'PREPARING'
  /** It rings while the member is asked for the microphone. */
  | 'ASKING'
  | 'INCOMING'
  | 'ANSWERING'
  | 'CONNECTED'
  | 'ENDED';

export interface CallState {
  phase: CallPhase;
  /** The relay has the member's microphone. */
  isPublished?: boolean;
  /** The caller hears that it rings. */
  ringsBack?: boolean;
  /** The call screen shows it, and the banner doesn't. */
  isOnScreen?: boolean;
  micActive: boolean;
  speakerActive: boolean;
  connectedAt?: number;
  endedAt?: number;
}

export type CallEvent =
  | 'ask'
  | 'published'
  | 'ringBack'
  | 'ring'
  | 'show'
  | 'leaveScreen'
  | 'answer'
  | 'answerTaken'
  | 'partnerAnswered'
  | 'toggleMic'
  | 'toggleSpeaker'
  | 'end';

type Step = [from: CallPhase[] | 'any', (state: CallState, now: number) => Partial<CallState>];

const connect: Step[1] = (_, now) => ({ phase: 'CONNECTED', connectedAt: now });

const STEPS: Record<CallEvent, Step> = {
  ask: [['PREPARING'], () => ({ phase: 'ASKING' })],
  published: ['any', () => ({ isPublished: true })],
  ringBack: [['CONNECTING'], () => ({ ringsBack: true })],
  ring: [['PREPARING', 'ASKING'], () => ({ phase: 'INCOMING' })],
  show: ['any', () => ({ isOnScreen: true })],
  leaveScreen: ['any', () => ({ isOnScreen: false })],
  answer: [['INCOMING'], () => ({ phase: 'ANSWERING' })],
  answerTaken: [['ANSWERING'], connect],
  partnerAnswered: [['CONNECTING'], connect],
  toggleMic: ['any', ({ micActive }) => ({ micActive: !micActive })],
  toggleSpeaker: ['any', ({ speakerActive }) => ({ speakerActive: !speakerActive })],
  end: ['any', (_, now) => ({ phase: 'ENDED', endedAt: now })],
};

/** The very same state where the event doesn't count; after the end none does. */
export function advance(state: CallState, event: CallEvent, now: number): CallState {
  const [from, change] = STEPS[event];
  const counts = from === 'any' ? state.phase !== 'ENDED' : from.includes(state.phase);
  return counts ? { ...state, ...change(state, now) } : state;
}

export const isRinging = ({ phase }: CallState) => phase === 'ASKING' || phase === 'INCOMING';

/** Only then any sound passes, in either direction. */
export const isAnswered = ({ phase }: CallState) => phase === 'ANSWERING' || phase === 'CONNECTED';

/** Placed or answered. One that still rings is no call yet. */
export const isRunning = (state: CallState) => state.phase === 'CONNECTING' || isAnswered(state);

export const getDuration = ({ connectedAt, endedAt }: CallState, now: number) =>
  connectedAt ? Math.max(0, (endedAt ?? now) - connectedAt) : 0;

const STALE_SECONDS = 60;

/** By the device's clock, in either direction. A date that can't be read is stale. */
export const isStale = ({ date }: CallSignal, now: number) =>
  Boolean(date) && !(Math.floor(Math.abs(now - Date.parse(date!)) / 1000) <= STALE_SECONDS);

/** The ids decide, whatever the clock says; only a signal without any is judged by its date. */
export function concerns(signal: CallSignal, call: { callId?: string; uuid: string }, now: number) {
  if (signal.id && call.callId) return String(signal.id) === String(call.callId);
  return signal.uuid ? signal.uuid === call.uuid : !isStale(signal, now);
}
