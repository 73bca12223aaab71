import { getAppStatus } from '../app-state';
import { device } from '../device';
import { hasServices, onServiceMessage } from '../service-link';
import { createSignal } from '../signal';
import { tray } from './tray';
import type { Push, PushMessage } from './types';

export type { PushMessage } from './types';

const foreground = createSignal<PushMessage>();
const background = createSignal<PushMessage>();
const opened = createSignal<PushMessage>();

tray.onOpened(opened.emit);

/** `isTapped`: as if the member had tapped the notification. */
onServiceMessage<PushMessage & { isTapped?: boolean }>('push', ({ isTapped, ...message }) => {
  if (isTapped) return opened.emit(message);
  if (getAppStatus() !== 'background') return foreground.emit(message);
  background.emit(message);
  // The system shows none that the member doesn't allow.
  if (message.title) tray.showNotification(message).catch(() => {});
});

/** The stand-in's messages come over a connection: they reach an app only while it runs. */
export const push: Push = {
  ...tray,
  getToken: async () => (hasServices ? `stand-in-${await device.getUniqueId()}` : null),
  onTokenChange: () => () => {},
  onForegroundMessage: foreground.on,
  onBackgroundMessage: (handler) => void background.on(handler),
  onOpened: opened.on,
  watchOpened: opened.on,
};
