import { device } from '../device';
import { hasServices, onServiceMessage } from '../service-link';
import { createSignal } from '../signal';
import type { Push, PushMessage } from './types';

export type { PushMessage } from './types';

const foreground = createSignal<PushMessage>();
const background = createSignal<PushMessage>();
const opened = createSignal<PushMessage>();
const shown = new Set<Notification>();
let badge = 0;

async function showNotification(message: PushMessage) {
  if (!('Notification' in window) || Notification.permission !== 'granted') return;
  const notification = new Notification(message.title ?? '', { body: message.body });
  shown.add(notification);
  notification.onclose = () => shown.delete(notification);
  notification.onclick = () => {
    window.focus();
    notification.close();
    opened.emit(message);
  };
}

/** `isTapped`: as if the member had tapped the notification. */
onServiceMessage<PushMessage & { isTapped?: boolean }>('push', ({ isTapped, ...message }) => {
  if (isTapped) return opened.emit(message);
  if (!document.hidden) return foreground.emit(message);
  background.emit(message);
  void showNotification(message);
});

export const push: Push = {
  getToken: async () => (hasServices ? `browser-${await device.getUniqueId()}` : null),
  onTokenChange: () => () => {},
  onForegroundMessage: foreground.on,
  onBackgroundMessage: background.on,
  onOpened: opened.on,
  getInitialMessage: async () => null,
  showNotification,
  clearNotifications: async () => shown.forEach((notification) => notification.close()),
  getBadge: async () => badge,
  async setBadge(count) {
    badge = count;
    // Only an installed page has an icon to mark.
    await navigator.setAppBadge?.(count).catch(() => {});
  },
};
