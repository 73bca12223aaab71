import * as Notifications from 'expo-notifications';

import type { PushMessage, Tray } from './types';

function toMessage({ notification }: Notifications.NotificationResponse): PushMessage {
  const { title, body, data } = notification.request.content;
  return {
    title: title ?? undefined,
    body: body ?? undefined,
    data: data as PushMessage['data'],
  };
}

const IN_SIGHT = {
  shouldShowBanner: true,
  shouldShowList: true,
  shouldPlaySound: true,
  shouldSetBadge: false,
};

const first = Notifications.getLastNotificationResponse();
let isFirstTaken = false;

export const tray: Tray = {
  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((tap) => {
      // The system reports the tap that started the app here, too.
      if (tap.notification.request.identifier === first?.notification.request.identifier) return;
      // Else a restart of the app would take it for the tap that started it.
      Notifications.clearLastNotificationResponse();
      listener(toMessage(tap));
    });
    return () => subscription.remove();
  },
  async getInitialMessage() {
    if (!first || isFirstTaken) return null;
    isFirstTaken = true;
    Notifications.clearLastNotificationResponse();
    return toMessage(first);
  },
  async showNotification({ title, body, data }) {
    // Without a handler an app in sight shows nothing.
    Notifications.setNotificationHandler({ handleNotification: async () => IN_SIGHT });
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
