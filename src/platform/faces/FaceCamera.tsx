import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Camera, useCameraDevice, usePhotoOutput } from 'react-native-vision-camera';
import { createFaceDetectorOutput, type Face } from 'react-native-vision-camera-face-detector';

import { FRAME_INTERVAL, type FaceCameraProps, type LiveFace } from './types';

/** The system lists its cameras a moment after it is asked. */
const LISTING_TIME = 2000;

/** As the member holds the phone: an iPhone's frames lie on their side. */
function toLiveFace(face: Face): LiveFace {
  const { bounds, frameWidth, frameHeight } = face;
  const { x, y, width, height } = bounds;
  return {
    bounds: frameWidth > frameHeight ? { x: y, y: x, width: height, height: width } : bounds,
    frame: {
      width: Math.min(frameWidth, frameHeight),
      height: Math.max(frameWidth, frameHeight),
    },
    leftEyeOpenProbability: face.leftEyeOpenProbability,
    rightEyeOpenProbability: face.rightEyeOpenProbability,
  };
}

/** The package's own hook makes a new output at every drawing, which restarts the camera. */
function createWatcher() {
  let listener: FaceCameraProps['onFaces'] | undefined;
  let lastLook = 0;
  const output = createFaceDetectorOutput({
    performanceMode: 'accurate',
    runClassifications: true,
    cameraFacing: 'front',
    outputResolution: 'preview',
    onFacesDetected(faces) {
      if (Date.now() - lastLook < FRAME_INTERVAL) return;
      lastLook = Date.now();
      listener?.(faces.map(toLiveFace));
    },
    // The next frame follows at once.
    onError() {},
  });
  function listen(next: typeof listener) {
    listener = next;
    return () => void (listener = undefined);
  }
  return { output, listen };
}

/** The front camera's picture, mirrored and covering the view around it. */
export function FaceCamera({ ref, onFaces, onUnavailable }: FaceCameraProps) {
  const device = useCameraDevice('front');
  const photos = usePhotoOutput({ containerFormat: 'jpeg' });
  const [watcher] = useState(createWatcher);
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => watcher.listen(onFaces), [watcher, onFaces]);
  useEffect(() => {
    if (device) return;
    const timer = setTimeout(() => giveUp(), LISTING_TIME);
    return () => clearTimeout(timer);
  }, [device]);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const file = await photos.capturePhotoToFile(
        { flashMode: 'off', enableShutterSound: false },
        {},
      );
      return `file://${file.filePath}`;
    },
  }));

  if (!device) return null;
  return (
    <Camera
      device={device}
      isActive
      onError={onUnavailable}
      outputs={[photos, watcher.output]}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}
