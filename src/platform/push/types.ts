export interface PushMessage {
  title?: string;
  body?: string;
  /** Texts only, as the push service sends them. */
  data?: Record<string, string>;
}

type Subscribe<Value> = (listener: (value: Value) => void) => () => void;

/** The system's list of notifications, and the mark on the app's icon. */
export interface Tray {
  /** The member tapped a notification while the app ran. */
  onOpened: Subscribe<PushMessage>;
  /** The notification whose tap started the app, once; else null. */
  getInitialMessage(): Promise<PushMessage | null>;
  showNotification(message: PushMessage): Promise<void>;
  /** Takes this app's notifications out of the system's tray. */
  clearNotifications(): Promise<void>;
  getBadge(): Promise<number>;
  setBadge(count: number): Promise<void>;
}

export interface Push extends Tray {
  /** The address of this device at the push service; null when it has none. */
  getToken(): Promise<string | null>;
  onTokenChange: Subscribe<string>;
  /** As `onOpened`, for one who only looks on: a tap that nobody follows stays the initial message. */
  watchOpened: Subscribe<PushMessage>;
  /** A message that arrives while the member uses the app; the system shows nothing of it. */
  onForegroundMessage: Subscribe<PushMessage>;
  /** The one handler of messages to an app out of sight, which is kept awake until it is done. */
  onBackgroundMessage(handler: (message: PushMessage) => Promise<void>): void;
}
