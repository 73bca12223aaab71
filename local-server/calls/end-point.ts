import { networkInterfaces } from 'node:os';

import type { RTCPeerConnection, RTCRtpSender, RtpPacket } from 'werift';

import { Refusal } from '../http/refusal';

export interface Description {
  type: 'offer' | 'answer';
  sdp: string;
}

interface Listener {
  onSound(packet: RtpPacket): void;
  onDeath(): void;
}

/** A device checks its connection every few seconds, also while it says nothing. */
const SILENCE = 10_000;

const hasNetwork = () =>
  Object.values(networkInterfaces())
    .flat()
    .some((address) => address?.family === 'IPv4' && !address.internal);

/** The last part of the handshake that this side sends, and the answer that ends it. */
const FLIGHT = { ours: 5, last: 7 };

/**
 * A device says the last word of the handshake once. Where that gets lost the library would wait
 * for it until the call is given up, although the device has begun to send sound.
 */
function connectWithFirstSound({ dtlsTransports: [transport] }: RTCPeerConnection) {
  transport.iceTransport.connection.onData.subscribe(([firstByte]) => {
    const { dtls: handshake } = transport;
    const isSound = firstByte >= 128 && firstByte < 192;
    if (!isSound || handshake?.connected || handshake?.dtls.flight !== FLIGHT.ours) return;
    handshake.dtls.flight = FLIGHT.last;
    handshake.connected = true;
    handshake.onConnect.execute();
  });
}

/** The relay's end of one device's WebRTC connection. */
export class EndPoint {
  private readonly connection: RTCPeerConnection;
  private readonly watch: NodeJS.Timeout;
  private sender?: RTCRtpSender;
  private source?: EndPoint;
  private isHeard = false;

  /** The library is large, and most runs of the server carry no call. */
  static async open(listener: Listener) {
    return new EndPoint((await import('werift')).RTCPeerConnection, listener);
  }

  private constructor(Connection: typeof RTCPeerConnection, { onSound, onDeath }: Listener) {
    this.watch = setTimeout(onDeath, SILENCE).unref();
    this.connection = new Connection({
      bundlePolicy: 'max-bundle',
      // It only answers checks, and learns the device's address from them.
      iceLite: true,
      iceServers: [],
      iceUseIpv6: false,
      // Beside another address, loopback would be answered from that one, which a browser drops.
      iceAdditionalHostAddresses: hasNetwork() ? [] : ['127.0.0.1'],
      iceFilterStunResponse: ({ attributesKeys }) => {
        this.watch.refresh();
        if (attributesKeys.includes('USE-CANDIDATE')) this.forgetWay();
        return true;
      },
    });
    this.connection.onTrack.subscribe((track) => {
      // Each further offer announces the same track again.
      if (!this.isHeard) track.onReceiveRtp.subscribe(onSound);
      this.isHeard = true;
    });
    this.connection.connectionStateChange.subscribe((state) => {
      if (state === 'failed' || state === 'closed') onDeath();
    });
  }

  /**
   * A device tries several ways at once and settles on one that works. The library would keep to the
   * one that it heard of first, where perhaps nobody listens.
   */
  private forgetWay() {
    for (const { connection } of this.connection.iceTransports) connection.resetNominatedPair();
  }

  /** A line on which the device only receives gets the partner's voice; `mid` names it. */
  async answer({ sdp }: Description) {
    const { connectionState } = this.connection;
    // An offer during the first handshake would start a second one.
    if (connectionState === 'connecting') await this.untilConnected();
    const bare = sdp.replace(/^a=(candidate:|end-of-candidates).*\r?\n/gm, '');
    await this.connection.setRemoteDescription({ type: 'offer', sdp: bare });
    const line = this.connection.getTransceivers().findLast((t) => t.offerDirection === 'sendonly');
    line?.setDirection('sendonly');
    this.sender = line?.sender;
    if (connectionState === 'new') connectWithFirstSound(this.connection);
    await this.connection.setLocalDescription(await this.connection.createAnswer());
    const sessionDescription = { type: 'answer', sdp: this.connection.localDescription!.sdp };
    return { sessionDescription, mid: line?.mid };
  }

  private async untilConnected() {
    const { connectionStateChange } = this.connection;
    const [state] = await connectionStateChange.watch((next) => next !== 'connecting');
    // The call has ended meanwhile.
    if (state !== 'connected') throw new Refusal(404, 'error_try_again');
  }

  play(packet: RtpPacket, source: EndPoint) {
    // Another device counts its packets from another start.
    if (this.source && this.source !== source) this.sender?.replaceRTP(packet.header, true);
    this.source = source;
    this.sender?.sendRtp(packet.clone()).catch(() => {});
  }

  close() {
    clearTimeout(this.watch);
    this.connection.close().catch(() => {});
  }
}
