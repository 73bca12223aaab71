import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setAutoInitEnabled,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';

import { syncStorage } from '../sync-storage';
import { tray } from './tray';
import type { Push, PushMessage } from './types';

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  data: data as PushMessage['data'],
});

const TOLD = 'toldTaps';
const readTold = () => JSON.parse(syncStorage.getItem(TOLD) ?? '[]') as unknown[];

/** Android names a tap again after a restart, and when the app is taken from the recent ones. */
function tell(tap: RemoteMessage) {
  const told = new Set([...readTold(), tap.messageId]);
  syncStorage.setItem(TOLD, JSON.stringify([...told].slice(-20)));
  return toMessage(tap);
}

async function takeUntold() {
  const tap = await getInitialNotification(getMessaging());
  return tap && !readTold().includes(tap.messageId) ? tell(tap) : null;
}

export const push: Push = {
  ...tray,
  async getToken() {
    // The service hears of this device only once the app wants its messages.
    await setAutoInitEnabled(getMessaging(), true);
    return getToken(getMessaging());
  },
  onTokenChange: (listener) => onTokenRefresh(getMessaging(), listener),
  onForegroundMessage: (listener) =>
    onMessage(getMessaging(), (message) => listener(toMessage(message))),
  onBackgroundMessage: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(toMessage(message))),
  onOpened: (listener) => onNotificationOpenedApp(getMessaging(), (tap) => listener(tell(tap))),
  // A message can wake the process without a window: its tap then comes before any screen listens.
  watchOpened: (listener) =>
    onNotificationOpenedApp(getMessaging(), (tap) => listener(toMessage(tap))),
  // The process can outlive its window. The module then names the last window's tap first.
  getInitialMessage: async () => (await takeUntold()) ?? takeUntold(),
};
