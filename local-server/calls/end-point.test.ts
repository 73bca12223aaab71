/** @jest-environment node */
import { createSocket, Socket } from 'node:dgram';

import {
  classes,
  MediaStreamTrack,
  Message,
  methods,
  RTCPeerConnection,
  RtpHeader,
  RtpPacket,
} from 'werift';

import { EndPoint } from './end-point';

const isHandshake = (packet: unknown): packet is Buffer =>
  Buffer.isBuffer(packet) && packet[0] >= 20 && packet[0] < 64;

/** What the device says first, by the number of its kind in a packet. */
const VERIFY_REQUEST = 3;

/** A device that has the relay's answer, and calls once it `takes` it. */
async function meet() {
  let hear!: () => void;
  const heard = new Promise<void>((resolve) => (hear = resolve));
  const relay = await EndPoint.open({ onSound: hear, onDeath() {} });
  const device = new RTCPeerConnection({ iceServers: [], iceUseIpv6: false });
  const track = new MediaStreamTrack({ kind: 'audio' });
  device.addTransceiver(track, { direction: 'sendonly' });
  await device.setLocalDescription(await device.createOffer());
  const { sessionDescription: answer } = await relay.answer({
    type: 'offer',
    sdp: device.localDescription!.sdp,
  });
  return {
    device,
    answer,
    async talkUntilHeard() {
      await device.setRemoteDescription(answer as never);
      const talk = setInterval(() => {
        const header = new RtpHeader({ payloadType: 96, ssrc: 1 });
        track.writeRtp(new RtpPacket(header, Buffer.from('sound')));
      }, 20);
      await heard;
      clearInterval(talk);
      relay.close();
      await device.close();
    },
  };
}

/**
 * On a slow machine the device is greeted twice, and the library would trip over its second answer.
 * So that one gets lost, too.
 */
function lose(isLost: (packet: Buffer) => boolean = () => false) {
  const { send } = Socket.prototype;
  let hasAnswered = false;
  jest.spyOn(Socket.prototype, 'send').mockImplementation(function (
    this: Socket,
    ...packet: unknown[]
  ) {
    const [bytes] = packet;
    const isAnswer = isHandshake(bytes) && bytes[13] === VERIFY_REQUEST;
    if (isHandshake(bytes) && (isLost(bytes) || (isAnswer && hasAnswered))) return;
    hasAnswered ||= isAnswer;
    send.apply(this, packet as never);
  });
}

afterEach(() => jest.restoreAllMocks());

test('a device whose last word of the handshake got lost is heard all the same', async () => {
  const { device, talkUntilHeard } = await meet();
  // The device ends its handshake with its very first packets that are encrypted.
  lose(() => device.dtlsTransports[0].dtls?.dtls.flight === 6);
  await talkUntilHeard();
});

test('a device is heard although the relay first heard from where nobody listens', async () => {
  const { answer, talkUntilHeard } = await meet();
  lose();
  const [, host, port] = /candidate:.* udp \d+ (\S+) (\d+) typ host/i.exec(answer.sdp)!;
  const [, relayName] = /ice-ufrag:(\S+)/.exec(answer.sdp)!;
  const check = new Message(methods.BINDING, classes.REQUEST)
    .setAttribute('USERNAME', `${relayName}:device`)
    .setAttribute('PRIORITY', 1)
    .setAttribute('ICE-CONTROLLING', 1n)
    .setAttribute('USE-CANDIDATE', null);
  const deadEnd = createSocket('udp4');
  const greeted = new Promise<void>((resolve) =>
    deadEnd.on('message', (packet) => isHandshake(packet) && resolve()),
  );
  deadEnd.send(check.bytes, Number(port), host);
  await greeted;
  await talkUntilHeard();
  deadEnd.close();
});
