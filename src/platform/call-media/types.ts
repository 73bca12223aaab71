/** Sound between this device and the relay. A phone's WebRTC follows the browser's interfaces. */
export interface CallMedia {
  createConnection(configuration: RTCConfiguration): RTCPeerConnection;
  /** Fails where there is no microphone, or no permission. */
  openMicrophone(): Promise<MediaStream>;
  /** Makes a stream of the partner's tracks, which is heard until it is released. */
  play(tracks: MediaStreamTrack[]): MediaStream;
  release(stream: MediaStream): void;
}
