import { createSignal } from '../signal';
import type { PushMessage, Tray } from './types';

const opened = createSignal<PushMessage>();
const shown = new Set<Notification>();
let badge = 0;

export const tray: Tray = {
  onOpened: opened.on,
  getInitialMessage: async () => null,
  async showNotification(message) {
    if (!('Notification' in window) || Notification.permission !== 'granted') return;
    const notification = new Notification(message.title ?? '', { body: message.body });
    shown.add(notification);
    notification.onclose = () => shown.delete(notification);
    notification.onclick = () => {
      window.focus();
      notification.close();
      opened.emit(message);
    };
  },
  clearNotifications: async () => shown.forEach((notification) => notification.close()),
  getBadge: async () => badge,
  async setBadge(count) {
    badge = count;
    // Only an installed page has an icon to mark.
    await navigator.setAppBadge?.(count).catch(() => {});
  },
};
