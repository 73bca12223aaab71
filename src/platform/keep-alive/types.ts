export interface KeepAliveOptions {
  callId?: string;
  /** Milliseconds since the epoch. */
  callStartTime: number;
  callerName: string;
  callerAvatar: string;
  notificationTitle: string;
  /** Holds "%s" for the running duration. */
  notificationContent: string;
  speakerText: string;
  endCallText: string;
}

export interface KeepAliveListener {
  onButton(button: 'end_call' | 'toggle_speaker'): void;
  /** The last moment at which the service may be started. */
  onLeaving(leaving: { losesAudio: boolean }): void;
  onDestroy(): void;
}

/** Keeps a call going, with a notification, while the app is out of sight. Android only. */
export interface KeepAlive {
  start(options: KeepAliveOptions): void;
  stop(): void;
  /** Returns the function that ends the subscription. */
  listen(listener: KeepAliveListener): () => void;
}
