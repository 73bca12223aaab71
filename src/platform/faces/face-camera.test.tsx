import { render } from '@testing-library/react-native';
import { createFaceDetectorOutput } from 'react-native-vision-camera-face-detector';

import { FaceCamera } from './FaceCamera';

const UPRIGHT = {
  bounds: { x: 200, y: 800, width: 300, height: 400 },
  frame: { width: 720, height: 1280 },
};

test.each([
  ['stands', { frameWidth: 720, frameHeight: 1280, bounds: UPRIGHT.bounds }],
  [
    'lies on its side, as on an iPhone',
    { frameWidth: 1280, frameHeight: 720, bounds: { x: 800, y: 200, width: 400, height: 300 } },
  ],
])('a face is told as the member sees it, where the frame %s', (_, face) => {
  const onFaces = jest.fn();
  render(<FaceCamera ref={null} onFaces={onFaces} onUnavailable={() => {}} />);
  const [{ onFacesDetected }] = jest.mocked(createFaceDetectorOutput).mock.lastCall!;
  onFacesDetected([face as never]);
  expect(onFaces).toHaveBeenCalledWith([expect.objectContaining(UPRIGHT)]);
});
