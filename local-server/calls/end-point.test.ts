/** @jest-environment node */
import { Socket } from 'node:dgram';

import { MediaStreamTrack, RTCPeerConnection, RtpHeader, RtpPacket } from 'werift';

import { EndPoint } from './end-point';

const isHandshake = (packet: unknown): packet is Buffer =>
  Buffer.isBuffer(packet) && packet[0] >= 20 && packet[0] < 64;

/** What the device says first, by the number of its kind in a packet. */
const VERIFY_REQUEST = 3;

test('a device whose last word of the handshake got lost is heard all the same', async () => {
  let hear!: () => void;
  const heard = new Promise<void>((resolve) => (hear = resolve));
  const relay = await EndPoint.open({ onSound: hear, onDeath() {} });
  const device = new RTCPeerConnection({ iceServers: [], iceUseIpv6: false });
  const track = new MediaStreamTrack({ kind: 'audio' });
  device.addTransceiver(track, { direction: 'sendonly' });
  await device.setLocalDescription(await device.createOffer());
  const { sessionDescription } = await relay.answer({
    type: 'offer',
    sdp: device.localDescription!.sdp,
  });

  // The device ends its handshake with its very first packets that are encrypted. On a slow machine
  // it is greeted twice, and the library would trip over its second answer.
  const { send } = Socket.prototype;
  let hasAnswered = false;
  const lose = jest.spyOn(Socket.prototype, 'send').mockImplementation(function (
    this: Socket,
    ...packet: unknown[]
  ) {
    const isLast = device.dtlsTransports[0].dtls?.dtls.flight === 6;
    const isAnswer = isHandshake(packet[0]) && packet[0][13] === VERIFY_REQUEST;
    if ((isLast && isHandshake(packet[0])) || (isAnswer && hasAnswered)) return;
    hasAnswered ||= isAnswer;
    send.apply(this, packet as never);
  });
  await device.setRemoteDescription(sessionDescription as never);

  const talk = setInterval(() => {
    const header = new RtpHeader({ payloadType: 96, ssrc: 1 });
    track.writeRtp(new RtpPacket(header, Buffer.from('sound')));
  }, 20);
  await heard;
  clearInterval(talk);
  lose.mockRestore();
  relay.close();
  await device.close();
});
