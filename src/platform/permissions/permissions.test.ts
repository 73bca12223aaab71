import * as Location from 'expo-location';

import { permissions } from '.';

jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: jest.fn() }));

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
