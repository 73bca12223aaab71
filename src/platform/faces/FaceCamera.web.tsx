import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { getDetector } from './find.web';
import { FRAME_INTERVAL, type FaceCameraProps } from './types';

const MIRROR = {
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  transform: 'scaleX(-1)',
} as const;

/** One frame may fail; so many in a row mean that the detector doesn't work. */
const MOST_FAILURES = 5;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

async function watch(
  video: HTMLVideoElement,
  onFaces: FaceCameraProps['onFaces'],
  signal: AbortSignal,
) {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } });
  const release = () => stream.getTracks().forEach((track) => track.stop());
  if (signal.aborted) return release();
  signal.addEventListener('abort', release);
  video.srcObject = stream;
  const [detector] = await Promise.all([getDetector(), video.play()]);

  let failures = 0;
  while (!signal.aborted) {
    const [faces] = await Promise.all([
      // Several in a row end the watch.
      detector.readFrame(video).catch(() => null),
      pause(FRAME_INTERVAL),
    ]);
    failures = faces ? 0 : failures + 1;
    if (failures > MOST_FAILURES) throw new Error('No frame can be read');
    if (faces && !signal.aborted) onFaces(faces);
    // A slow detector would leave no time for drawing and for taps.
    await pause(0);
  }
}

function takeStill(video: HTMLVideoElement | null) {
  if (!video?.videoWidth) throw new Error('The camera is closed');
  const size = { width: video.videoWidth, height: video.videoHeight };
  const canvas = Object.assign(document.createElement('canvas'), size);
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return canvas.toDataURL('image/jpeg');
}

/** The front camera's picture, mirrored and covering the view around it. */
export function FaceCamera({ ref, onFaces, onUnavailable }: FaceCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onFaces);
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => {
    if (!video.current) return;
    const closing = new AbortController();
    watch(video.current, (faces) => report(faces), closing.signal).catch(() => {
      if (!closing.signal.aborted) giveUp();
    });
    return () => closing.abort();
  }, []);
  useImperativeHandle(ref, () => ({ takePhoto: async () => takeStill(video.current) }));

  return <video ref={video} aria-hidden muted playsInline style={MIRROR} />;
}
