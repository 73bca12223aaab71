import type { LocationOptions } from 'expo-location';

import { getPosition } from '.';

const mockAsk = jest.fn();
jest.mock('expo-location', () => ({
  Accuracy: {},
  // On Android, as long as the phone's location is switched off.
  async getCurrentPositionAsync({ mayShowUserSettingsDialog = true }: LocationOptions) {
    if (mayShowUserSettingsDialog) mockAsk();
    throw new Error('Location provider is unavailable');
  },
}));

test('whoever has switched the location off is asked for it by no window, time and again', async () => {
  expect(await getPosition()).toBeNull();
  expect(mockAsk).not.toHaveBeenCalled();
});
