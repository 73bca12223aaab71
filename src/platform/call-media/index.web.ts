import type { CallMedia } from './types';
import { getVoice } from './voice';

export const callMedia: CallMedia = {
  createConnection: (configuration) => new RTCPeerConnection(configuration),
  openMicrophone: async () => navigator.mediaDevices.getUserMedia({ audio: true, video: false }),
  play(tracks) {
    const stream = new MediaStream(tracks);
    getVoice().srcObject = stream;
    // A page that holds the microphone may play without a tap; this fails only when released early.
    getVoice()
      .play()
      .catch(() => {});
    return stream;
  },
  release(stream) {
    for (const track of stream.getTracks()) track.stop();
    if (getVoice().srcObject === stream) getVoice().srcObject = null;
  },
};
