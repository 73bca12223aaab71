import { createUuid, ECallType, type ECallEndType } from '@dmrdev/valtry';
import { addTrack, endCall, newCallSession, renegotiateCall } from '@dmrdev/valtry/calls/requests';
import { callMedia } from '@/platform/call-media';
import { settings } from '@/platform/settings';

/** Names a track that somebody has published at the relay. */
export interface TrackToken {
  sessionId?: string;
  trackId?: string;
}

interface RelayReply {
  sessionId?: string;
  callId?: string;
  sessionDescription: RTCSessionDescriptionInit;
  tracks?: { mid: string }[];
  requiresImmediateRenegotiation?: boolean;
  busy?: boolean;
  is_blocking?: boolean;
}

const PATIENCE = 5000;
/** A relay that is slower than this learns of the end from the closed connection. */
const GOODBYE = 2000;

async function read(request: Promise<unknown>) {
  const reply = (await request) as { data?: RelayReply } | undefined;
  if (!reply?.data) throw new Error('The relay gave no answer');
  return reply.data;
}

function within<Value>(ms: number, fault: string, work: Promise<Value>) {
  return new Promise<Value>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(fault)), ms);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/**
 * The connection of one call to the relay. Each call has its own, so that a late answer can't reach
 * into the next one.
 */
export class WebRTCManager {
  private connection?: RTCPeerConnection;
  private sessionId?: string;
  private opening?: Promise<unknown>;
  private readonly lines: RTCRtpTransceiver[] = [];
  private isClosed = false;

  constructor(
    private readonly onLost: () => void,
    public callId?: string,
    readonly uuid = createUuid(),
  ) {}

  /** Asked for at each step: Android ends an app that speaks to a connection which is gone. */
  private get pc() {
    if (!this.connection || this.connection.signalingState === 'closed')
      throw new Error('The call is over');
    return this.connection;
  }

  /** Publishes the microphone. With `toId` that places the call; without, it joins one. */
  async send(localStream: MediaStream, toId?: number) {
    this.connection = callMedia.createConnection({
      iceServers: [{ urls: `stun:${settings.stunHost}:3478` }],
      bundlePolicy: 'max-bundle',
    });
    const [track] = localStream.getAudioTracks();
    const line = this.pc.addTransceiver(track, { direction: 'sendonly' });
    this.lines.push(line);
    await (this.opening = this.createSession(toId));
    await this.waitForIceConnection();

    const offer = await this.offer();
    const tracks = [{ location: 'local', mid: line.mid, trackName: track.id }];
    await this.settle(await this.addTracks(offer, tracks));
  }

  /** Pulls the partner's tracks, once `send` has ended. They come muted, in the relay's order. */
  async receive(tokens: TrackToken[]) {
    this.lines.push(this.pc.addTransceiver('audio', { direction: 'recvonly' }));
    const reply = await this.addTracks(
      await this.offer(),
      tokens.map(({ sessionId, trackId }) => ({
        location: 'remote',
        sessionId,
        trackName: trackId,
      })),
    );
    const { pc } = this;
    const arrivals = (reply.tracks ?? []).map(
      ({ mid }) =>
        new Promise<MediaStreamTrack>((resolve) =>
          pc.addEventListener('track', ({ track, transceiver }) => {
            track.enabled = false;
            if (transceiver.mid === mid) resolve(track);
          }),
        ),
    );
    if (!arrivals.length) throw new Error('The relay named no track');
    await this.settle(reply);
    return within(PATIENCE, 'A track did not arrive', Promise.all(arrivals));
  }

  /** Never fails, and never takes long. Without an `action` the relay isn't told. */
  async closeSession(action?: ECallEndType) {
    this.isClosed = true;
    if (this.connection && action)
      await within(GOODBYE, 'Too slow', this.takeLeave(action)).catch(() => {});
    else this.connection?.close();
  }

  private async createSession(toId?: number) {
    const sessionDescription = await this.offer();
    const reply = await read(
      newCallSession({ toId, kind: ECallType.Voice, uuid: this.uuid, sessionDescription }),
    );
    if (reply.is_blocking) throw new Error('User is blocking');
    if (reply.busy) throw new Error('User is busy');
    this.sessionId = reply.sessionId;
    this.callId ??= reply.callId;
    if (!this.callId) throw new Error('Call ID is required');
    await this.pc.setRemoteDescription(reply.sessionDescription);
  }

  private waitForIceConnection() {
    const { pc } = this;
    const connected = new Promise<void>((resolve) => {
      const check = () => {
        if (['connected', 'completed'].includes(pc.iceConnectionState)) resolve();
        else if (pc.iceConnectionState === 'failed') this.onLost();
      };
      pc.addEventListener('iceconnectionstatechange', check);
      check();
    });
    return within(PATIENCE, 'ICE connection timeout', connected);
  }

  private async offer() {
    const offer = await this.pc.createOffer({});
    await this.pc.setLocalDescription(offer);
    return offer;
  }

  private get ids() {
    return { sessionId: this.sessionId, callId: this.callId! };
  }

  private addTracks(sessionDescription: RTCSessionDescriptionInit, tracks: object[]) {
    if (this.isClosed) throw new Error('The call is over');
    return read(addTrack({ ...this.ids, sessionDescription, tracks }));
  }

  /** Takes the relay's description; where that is an offer of its own, answers it. */
  private async settle(reply: RelayReply) {
    await this.pc.setRemoteDescription(reply.sessionDescription);
    if (!reply.requiresImmediateRenegotiation || reply.sessionDescription.type !== 'offer') return;
    const sessionDescription = await this.pc.createAnswer();
    await this.pc.setLocalDescription(sessionDescription);
    await renegotiateCall({ ...this.ids, sessionDescription });
  }

  /** A call that is just being placed has to be taken back, however late the relay answers. */
  private async takeLeave(action: ECallEndType) {
    await this.opening?.catch(() => {});
    await within(GOODBYE, 'Too slow', this.sayGoodbye(action)).catch(() => {});
    this.connection?.close();
  }

  /** One request for each direction. */
  private async sayGoodbye(action: ECallEndType) {
    if (!this.sessionId) return;
    const step = { ...this.ids, action, force: true, uuid: this.uuid };
    const sessionDescription = await this.offer();
    await Promise.allSettled(
      this.lines.map(async ({ mid }) => {
        const reply = await read(endCall({ ...step, sessionDescription, tracks: [{ mid }] }));
        if (reply.requiresImmediateRenegotiation) await this.settle(reply);
      }),
    );
  }
}
