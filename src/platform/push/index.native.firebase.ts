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

import { tray } from './tray';
import type { Push, PushMessage } from './types';

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  data: data as PushMessage['data'],
});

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
    const message = await getInitialNotification(getMessaging());
    return message && toMessage(message);
  },
};
