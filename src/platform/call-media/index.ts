import * as WebRTC from 'react-native-webrtc';

import { freeSound, holdSound } from '../player/audio-mode';
import type { CallMedia } from './types';

/** The package's own types lack members that no call uses. */
const { RTCPeerConnection, MediaStream, mediaDevices } = WebRTC as unknown as typeof globalThis & {
  mediaDevices: MediaDevices;
};

export const callMedia: CallMedia = {
  createConnection: (configuration) => new RTCPeerConnection(configuration),
  async openMicrophone() {
    const stream = await mediaDevices.getUserMedia({ audio: true, video: false });
    holdSound(stream, true);
    return stream;
  },
  // A phone plays each track that arrives, without a view.
  play: (tracks) => new MediaStream(tracks),
  release(stream) {
    freeSound(stream);
    for (const track of stream.getTracks()) track.stop();
    (stream as unknown as WebRTC.MediaStream).release();
  },
};
