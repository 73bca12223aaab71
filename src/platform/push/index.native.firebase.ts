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

import { wasRestarted } from '../restart/mark';
import { tray } from './tray';
import type { Push, PushMessage } from './types';

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  data: data as PushMessage['data'],
});

let isFirstTaken = false;

export const push: Push = {
  ...tray,
  async getToken() {
    // The service hears of this device only once the app wants its messages.
    await setAutoInitEnabled(getMessaging(), true);
    return getToken(getMessaging()).catch(() => null);
  },
  onTokenChange: (listener) => onTokenRefresh(getMessaging(), listener),
  onForegroundMessage: (listener) =>
    onMessage(getMessaging(), (message) => listener(toMessage(message))),
  onBackgroundMessage: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(toMessage(message))),
  onOpened: (listener) =>
    onNotificationOpenedApp(getMessaging(), (message) => listener(toMessage(message))),
  async getInitialMessage() {
    // Android names a tap that was followed already to the next sign-in, and after a restart.
    if (isFirstTaken || wasRestarted()) return null;
    isFirstTaken = true;
    const message = await getInitialNotification(getMessaging());
    return message && toMessage(message);
  },
};
