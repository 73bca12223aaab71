import type { Push } from './types';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getInitialNotification: async () => ({ data: { deeplink: 'Inbox' } }),
}));
jest.mock('./tray', () => ({ tray: {} }));

function start(isRestart: boolean) {
  jest.resetModules();
  jest.doMock('../restart/mark', () => ({ wasRestarted: () => isRestart }));
  return jest.requireActual<{ push: Push }>('./index.native.firebase').push;
}

test('the tap that started the app is told once, and not again after a restart', async () => {
  const push = start(false);
  expect(await push.getInitialMessage()).toMatchObject({ data: { deeplink: 'Inbox' } });
  expect(await push.getInitialMessage()).toBeNull();
  expect(await start(true).getInitialMessage()).toBeNull();
});
