import * as Notifications from 'expo-notifications';

import { getAppStatus } from '../app-state';
import type { Push, PushMessage } from './types';

export type { PushMessage } from './types';

function toMessage({ request }: Notifications.Notification): PushMessage {
  const { title, body, data } = request.content;
  return {
    title: title ?? undefined,
    body: body ?? undefined,
    data: data as PushMessage['data'],
  };
}

/** Listeners get only what arrives in the given state of the app. */
const onReceived =
  (isForeground: boolean): Push['onForegroundMessage'] =>
  (listener) => {
    const subscription = Notifications.addNotificationReceivedListener((notification) => {
      if ((getAppStatus() === 'active') === isForeground) listener(toMessage(notification));
    });
    return () => subscription.remove();
  };

// The system reports the tap that started the app to `onOpened`, too.
const first = Notifications.getLastNotificationResponse()?.notification;

export const push: Push = {
  getToken: () =>
    Notifications.getDevicePushTokenAsync().then(
      ({ data }) => String(data),
      () => null,
    ),
  onTokenChange(listener) {
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },
  onForegroundMessage: onReceived(true),
  // A closed app isn't woken: that takes the push vendor's own module.
  onBackgroundMessage: onReceived(false),
  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(
      ({ notification }) => {
        if (notification.request.identifier !== first?.request.identifier)
          listener(toMessage(notification));
      },
    );
    return () => subscription.remove();
  },
  getInitialMessage: async () => (first ? toMessage(first) : null),
  async showNotification({ title, body, data }) {
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data },
      trigger: null,
    });
  },
  clearNotifications: () => Notifications.dismissAllNotificationsAsync(),
  getBadge: () => Notifications.getBadgeCountAsync(),
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
};
