import { requireOptionalNativeModule } from 'expo';
import { AppRegistry, Platform } from 'react-native';

import { onAppStatusChange } from '../app-state';
import type { KeepAlive, KeepAliveListener, KeepAliveOptions } from './types';

type Button = Parameters<KeepAliveListener['onButton']>[0];

/** See `modules/keep-alive`. */
interface HeadlessJsManager {
  startKeepAliveTask(options: KeepAliveOptions): Promise<void>;
  stopKeepAliveTask(): Promise<void>;
  addListener(name: string, listener: (sent: { event: Button }) => void): { remove(): void };
}

const manager = requireOptionalNativeModule<HeadlessJsManager>('HeadlessJsManager');

let finishTask: (() => void) | undefined;
// Out of sight, Android runs the app's timers only as long as a task of a service lasts.
if (manager)
  AppRegistry.registerHeadlessTask(
    'keepAlive',
    () => () => new Promise((resolve) => (finishTask = resolve)),
  );

/** From this level on, an app that is already in the background may start no service. */
const STARTS_ONLY_IN_SIGHT = 31;
const PAUSE_TAKES_AUDIO = 35;

export const HeadlessJsService: KeepAlive = {
  // Without it a call goes on until the system needs the memory.
  start: (options) => void manager?.startKeepAliveTask(options).catch(() => {}),
  stop() {
    finishTask?.();
    manager?.stopKeepAliveTask().catch(() => {});
  },
  listen({ onButton, onLeaving, onDestroy }) {
    if (!manager) return () => {};
    const level = Number(Platform.Version);
    const leave = () => onLeaving({ losesAudio: level >= PAUSE_TAKES_AUDIO });
    const subscriptions = [
      manager.addListener('buttonPressedNotification', ({ event }) => onButton(event)),
      manager.addListener('onDestroyApp', onDestroy),
      level >= STARTS_ONLY_IN_SIGHT
        ? manager.addListener('onPauseApp', leave)
        : { remove: onAppStatusChange((status) => status !== 'active' && leave()) },
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
