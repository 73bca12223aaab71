import { getInitialNotification, onNotificationOpenedApp } from '@react-native-firebase/messaging';

import { push } from './index.native.firebase';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getInitialNotification: jest.fn(),
  onNotificationOpenedApp: jest.fn(),
}));
jest.mock('./tray', () => ({ tray: {} }));

const tap = (messageId: string) => ({ messageId, data: { deeplink: messageId }, fcmOptions: {} });

/** Starts the app, with the taps that the system names one after the other. */
async function start(...named: string[]) {
  jest.mocked(getInitialNotification).mockImplementation(async () => {
    const id = named.shift();
    return id ? tap(id) : null;
  });
  return (await push.getInitialMessage())?.data?.deeplink;
}

test('each tap is told once, however often the system names it', async () => {
  expect(await start('first')).toBe('first');
  expect(await start('first')).toBeUndefined();

  push.onOpened(() => {});
  jest.mocked(onNotificationOpenedApp).mock.lastCall![1](tap('while running'));
  expect(await start('while running', 'next start')).toBe('next start');
});

test('a tap that comes before the screens is the one that started the app', async () => {
  push.watchOpened(() => {});
  jest.mocked(onNotificationOpenedApp).mock.lastCall![1](tap('early'));
  expect(await start('early')).toBe('early');
});
