import * as Location from 'expo-location';

import { permissions } from '.';

const mockRefused = async () => ({ granted: false, canAskAgain: false });
jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: jest.fn() }));
jest.mock('expo-audio', () => ({
  AudioModule: {
    getRecordingPermissionsAsync: () => mockRefused(),
    requestRecordingPermissionsAsync: () => mockRefused(),
  },
}));

test.each([
  [{ granted: true, canAskAgain: true }, 'granted'],
  [{ granted: false, canAskAgain: true }, 'denied'],
  [{ granted: false, canAskAgain: false }, 'blocked'],
  [null, 'unavailable'],
])('%j reads as %s', async (answer, status) => {
  const check = jest.mocked(Location.getForegroundPermissionsAsync);
  if (answer) check.mockResolvedValueOnce(answer as Location.LocationPermissionResponse);
  else check.mockRejectedValueOnce(new Error('No such service'));

  expect(await permissions.check('location')).toBe(status);
});

test.each([
  ['android', 'denied'],
  ['ios', 'blocked'],
])('on %s a question that may only have been put aside reads as %s', async (deviceOS, first) => {
  jest.doMock('../device', () => ({ deviceOS }));
  jest.resetModules();
  const { permissions: started } = jest.requireActual('.');
  expect(await started.check('microphone')).toBe(first);
  expect(await started.request('microphone')).toBe('blocked');
  expect(await started.check('microphone')).toBe('blocked');
});
