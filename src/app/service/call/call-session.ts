import type { Store } from 'redux';

import {
  clearCurrentCall,
  displayError,
  ECallEndType,
  report,
  setLocalTrack,
  setRemoteTrack,
  type ApplicationState,
  type CallSignal,
} from '@dmrdev/valtry';
import { acceptCall } from '@dmrdev/valtry/calls/requests';
import { checkUpdatePermission, isGranted } from '@/app/helpers/permissions';
import { delay } from '@/app/helpers/values';
import { addWindow, removeWindow, type OpenWindow } from '@/app/navigation/open-windows';
import { callAudio } from '@/platform/call-audio';
import { callMedia } from '@/platform/call-media';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { createSignal } from '@/platform/signal';

import {
  advance,
  concerns,
  isAnswered,
  isRinging,
  isRunning,
  type CallEvent,
  type CallState,
} from './call-state';
import { keepAlive, untilInSight, watchSurroundings } from './surroundings';
import { WebRTCManager, type TrackToken } from './web-rtc-manager';

/** How long a call rings: for the caller, and for the one who is called. */
export const CALL_TIMEOUT = 30_000;
export const INCALL_TIMEOUT = 60_000;
const RINGBACK_DELAY = 4000;
/** The member sees who calls before the system asks for the microphone. */
const BEFORE_ASKING = 1000;
/** So long the screen says that the call has ended, unless the member ended it. */
const AFTER_SIGNAL = 500;
const AFTER_FAILURE = 1000;

const SILENT: CallState = { phase: 'PREPARING', micActive: true, speakerActive: false };

export interface CallPartner {
  uuid: number;
  name: string;
  photo: string;
}

/** One call, from its first sign to its teardown. Screen and banner both read its state. */
export class CallSession {
  private state: CallState;
  private readonly changes = createSignal();
  private readonly media: WebRTCManager;
  private localStream?: MediaStream;
  private remoteStream?: MediaStream;
  private tokens?: TrackToken[];
  private ringTimeout?: ReturnType<typeof setTimeout>;
  private readonly cleanUps: (() => void)[] = [];
  /** The call screen lies over all others. */
  private readonly window: OpenWindow = {
    isSystem: false,
    isLeaving: false,
    actions: { current: { back() {} } },
    isHolding: () => isRunning(this.state),
  };
  private letGo?: () => void;
  /** Some time after the end: the relay has been told, and the screen may leave. */
  readonly gone = new Promise<void>((resolve) => (this.letGo = resolve));

  /** `announcement` is the signal of a call that comes in. */
  constructor(
    readonly store: Store<ApplicationState>,
    readonly partner: CallPartner,
    private readonly announcement?: CallSignal,
  ) {
    const phase = announcement ? 'PREPARING' : 'CONNECTING';
    this.state = { ...SILENT, phase };
    this.media = new WebRTCManager(this.fail, announcement?.id, announcement?.uuid);
  }

  get isOver() {
    return this.state.phase === 'ENDED';
  }

  get uuid() {
    return this.media.uuid;
  }

  getState = () => this.state;
  getCallId = () => this.media.callId;
  subscribe = this.changes.on;

  start() {
    if (this.isOver) return;
    this.cleanUps.push(...watchSurroundings(this));
    (this.announcement ? this.prepare() : this.place()).catch(this.breakOff);
  }

  follow(signal: CallSignal) {
    if (!concerns(signal, this.media, Date.now())) return;
    switch (signal.action) {
      case 'add_track':
        if (this.tokens || !Array.isArray(signal.objects) || !signal.objects.length) return;
        this.tokens = signal.objects;
        return this.pull();
      case 'accept':
        return void this.send('partnerAnswered');
      case 'accept_response':
        return void this.yieldTo(signal.identify).catch(report('yielding a call'));
      case 'cancel':
      case 'deny':
      case 'end':
      case 'force_end':
        return this.end(ECallEndType.CloseTrack, AFTER_SIGNAL);
    }
  }

  show = () => {
    if (this.state.isOnScreen || !this.send('show')) return;
    addWindow(this.window);
    void this.gone.then(() => removeWindow(this.window));
  };

  /** What only rings goes on in the bar; a call lives no longer than its screen. */
  leaveScreen = () => {
    removeWindow(this.window);
    if (isRinging(this.state)) this.send('leaveScreen');
    else this.hangUp();
  };

  toggleMic = () => this.send('toggleMic');
  toggleSpeaker = () => this.send('toggleSpeaker');

  answer = () => {
    if (!this.send('answer')) return;
    this.allowEarphones();
    this.accept().catch(this.breakOff);
  };

  hangUp = () => {
    const { Cancel, Deny, End } = ECallEndType;
    if (isAnswered(this.state)) this.end(End);
    else this.end(this.announcement ? Deny : Cancel);
  };

  /** Silences the call on this device; the caller learns nothing of it. */
  hide = () => this.end(undefined, AFTER_SIGNAL);

  fail = (kind = ECallEndType.CloseTrack) => this.end(kind, AFTER_FAILURE);

  /** The teardown that every road ends in. The microphone closes before anything is waited for. */
  end(kind?: ECallEndType, linger = 0) {
    if (!this.send('end')) return;
    void this.media.closeSession(kind).then(() => setTimeout(() => this.letGo?.(), linger));
    for (const stream of [this.localStream, this.remoteStream])
      if (stream) callMedia.release(stream);
    this.localStream = this.remoteStream = undefined;
    clearTimeout(this.ringTimeout);
    for (const cleanUp of this.cleanUps) cleanUp();
    for (const action of [clearCurrentCall(), setLocalTrack(null), setRemoteTrack(null)])
      this.store.dispatch(action);
  }

  /** As the call stands now. */
  restartAudio() {
    if (this.isOver) return;
    callAudio.stop({ playsBusyTone: false });
    this.switchAudio(SILENT, this.state);
  }

  /** The call waits for no answer. */
  private allowEarphones() {
    callAudio
      .allowEarphones()
      .then((isNew) => isNew && this.restartAudio())
      .catch(report('allowing earphones'));
  }

  private async place() {
    const ringback = setTimeout(() => this.send('ringBack'), RINGBACK_DELAY);
    this.cleanUps.push(() => clearTimeout(ringback));
    await this.publish(this.partner.uuid);
    if (this.state.phase === 'CONNECTING') this.giveUpAfter(CALL_TIMEOUT, ECallEndType.End);
  }

  private async prepare() {
    this.giveUpAfter(INCALL_TIMEOUT, ECallEndType.CloseTrack);
    const untilSeen = () => untilInSight((stop) => this.cleanUps.push(stop));
    await untilSeen();
    let permission = await permissions.check('microphone');
    if (permission === 'denied' && this.send('ask')) {
      await delay(BEFORE_ASKING);
      // Over another app nobody would see the question.
      await untilSeen();
      if (this.isOver) return;
      permission = await permissions.request('microphone');
      void checkUpdatePermission();
    }
    if (isGranted(permission)) await this.publish();
    else this.end();
  }

  private async publish(toId?: number) {
    if (this.isOver) return;
    const stream = await callMedia.openMicrophone().catch((error) => {
      // Who calls waits for something to happen.
      if (toId) this.store.dispatch(displayError('microphone_not_working'));
      throw error;
    });
    if (this.isOver) return callMedia.release(stream);
    this.localStream = stream;
    this.switchTracks();
    // A phone asks one question at a time, and the first is for the microphone.
    if (toId) this.allowEarphones();
    this.store.dispatch(setLocalTrack(stream.id));
    await this.media.send(stream, toId);
    if (this.send('published')) this.pull();
  }

  /** Needs the partner's track announced and our own published, which happens in either order. */
  private pull() {
    if (!this.tokens || !this.state.isPublished) return;
    const hear = (tracks: MediaStreamTrack[]) => {
      if (this.isOver) return;
      this.remoteStream = callMedia.play(tracks);
      this.switchTracks();
      this.store.dispatch(setRemoteTrack(this.remoteStream.id));
      if (this.partner.name) this.send('ring');
    };
    this.media.receive(this.tokens).then(hear).catch(this.breakOff);
  }

  /** The member hears a busy tone, the developers the cause. */
  private readonly breakOff = (error: unknown) => {
    if (!this.isOver) report('a call')(error);
    this.fail();
  };

  private async accept() {
    const identify = await device.getUniqueId();
    if (await acceptCall({ callId: this.media.callId!, identify })) this.send('answerTaken');
    else this.end(ECallEndType.CloseTrack);
  }

  /** The member has answered: here, in another tab, which is the same device, or on another one. */
  private async yieldTo(identify?: string) {
    if (!this.announcement) return;
    const isHere = !identify || identify === (await device.getUniqueId());
    if (!isHere || !isAnswered(this.state)) this.end(ECallEndType.CloseTrack, AFTER_SIGNAL);
  }

  private giveUpAfter(ms: number, kind: ECallEndType) {
    this.ringTimeout = setTimeout(() => this.end(kind), ms);
  }

  /** Tells whether the event counted. */
  private send(event: CallEvent) {
    const before = this.state;
    this.state = advance(before, event, Date.now());
    if (this.state === before) return false;
    this.switchTracks();
    try {
      this.switchAudio(before, this.state);
    } catch {
      // A tone that fails must not keep the microphone open.
    }
    if (this.state.connectedAt !== before.connectedAt) {
      clearTimeout(this.ringTimeout);
      keepAlive(this);
    }
    this.changes.emit();
    return true;
  }

  private switchTracks() {
    const isOpen = isAnswered(this.state);
    for (const track of this.remoteStream?.getTracks() ?? []) track.enabled = isOpen;
    for (const track of this.localStream?.getTracks() ?? [])
      track.enabled = isOpen && this.state.micActive;
  }

  private switchAudio(before: CallState, state: CallState) {
    if (state.phase === 'ENDED')
      return callAudio.stop({ playsBusyTone: before.phase !== 'PREPARING' });
    const begins = (test: (state: CallState) => unknown) => test(state) && !test(before);
    if (begins(isRinging)) callAudio.ring();
    if (begins(({ phase }) => phase === 'INCOMING')) callAudio.ringAloud();
    if (begins(isAnswered)) callAudio.talk();
    else if (begins(({ ringsBack }) => ringsBack)) callAudio.ringBack();
    else if (state.speakerActive === before.speakerActive) return;
    // A session that starts has forgotten the member's choice.
    callAudio.setSpeaker(state.speakerActive);
  }
}
