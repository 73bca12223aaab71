import type { PushMessage } from '../push';

/** A message that the engagement service shows inside the app. */
export interface EngagementMessage {
  trackingId?: string;
  title: string;
  body?: string;
  buttons: { text: string; deeplink?: string }[];
}

export interface EngagementClick {
  trackingId?: string;
  deeplink?: string;
}

/** Null removes an attribute. */
export type EngagementAttributes = Record<string, string | boolean | number | null>;

type Subscribe<Value> = (listener: (value: Value) => void) => () => void;

export interface Engagement {
  optIn(): Promise<void>;
  getInstallationId(): Promise<string>;
  /** Whose installation this is from now on, and what is known of the member. */
  saveProfile(memberId: string, attributes: EngagementAttributes): Promise<void>;
  /** While on, messages wait. Turning it off shows the one that waits. */
  setDoNotDisturb(isOn: boolean): void;
  showPendingMessage(): void;
  onMessageShown: Subscribe<EngagementClick>;
  /** Closed by the member without a choice. */
  onMessageClosed: Subscribe<EngagementClick>;
  onMessageClicked: Subscribe<EngagementClick>;
  onPushDisplayed: Subscribe<PushMessage>;
  /** Where a tapped notification leads, if it is one of this service's. */
  linkOf(tap: PushMessage | null): string | undefined;
}
