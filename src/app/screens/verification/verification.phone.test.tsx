import { act, screen } from '@testing-library/react-native';
import { createFaceDetectorOutput, type Face } from 'react-native-vision-camera-face-detector';

import { fill, find, findText, memberOf, openApp, press, server, until } from '@/app/testing/phone';

jest.mock('@/platform/permissions', () => ({
  permissions: { check: async () => 'granted', request: async () => 'granted' },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  manipulateAsync: async () => ({ uri: 'e2e/photos/rocket.jpg' }),
}));
// A phone's own FormData reads the file; Node's wants its bytes.
jest.mock('@/platform/upload', () => ({
  toFormPart: async ({ uri, name, type }: Record<string, string>) =>
    new File([jest.requireActual('node:fs').readFileSync(uri)], name, { type }),
}));

/** The camera sees a face with eyes so far open, until this text is there. */
const showFace = (eyes: number, text: string) =>
  until(() => {
    const bounds = { x: 140, y: 220, width: 200, height: 200 };
    const face = { bounds, frameWidth: 480, frameHeight: 640, leftEyeOpenProbability: eyes };
    const [{ onFacesDetected }] = jest.mocked(createFaceDetectorOutput).mock.lastCall!;
    act(() => onFacesDetected([face as Face]));
    return screen.getByText(text);
  });

test('a member who wants to invite shows his face, then gives a number', async () => {
  const adam = Object.assign(memberOf('adam'), { faceVerified: false, phone: '' });
  server.world.turn(adam.uuid, 'mustVerifyPhone', true);
  await openApp('adam');
  await press('tab-search');
  await press('heart-photo');
  await press('continue-button');
  await showFace(0.9, 'Face detected');
  await press('continue-button');
  await showFace(0.9, 'Blink now');
  await showFace(0.1, 'Your profile is verified');
  expect(adam.faceVerified).toBe(true);
  await press('continue-button');

  await press('heart-photo');
  await press('btn-verify-phone');
  await findText(/\+44/);
  await fill('input-phone', '7400123456');
  await press('btn-send-code');
  await fill('code-1', '1234');
  await find('btn-phone-verified');
  expect(adam.phone).toBe('+447400123456');
});
