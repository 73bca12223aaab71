import type { MessageOptions, ParentMessage } from './message-options';
import type { CallSignal } from './thread-update';

/** What travels as JSON in a chat message. The app writes some of it, the server the rest. */
export interface XmppChatBody {
  /**
   * "message", "feeling", "call", "reveal_photo", "ephemeral_capture", "ephemeral_update", an order
   * of the service, or a notice for the banner.
   */
  type?: string;
  /** Of a call request: its state. */
  sub_type?: string;
  title?: string;
  body?: string;
  pseudo?: string;
  pseudo_from?: string;
  ip?: string;
  deeplink?: string;
  id_thread?: number | string;
  id_from?: number | string;
  id_to?: number | string;
  /** The sender's thumbnail. */
  avatar?: string;
  options?: MessageOptions;
  /** ISO 8601. */
  datetime?: string;
  time?: string;
  parent_message?: ParentMessage;
  super?: number | string;
  premium_to?: string;
  call?: CallSignal;
  flash_msg?: string;
  reloadapp?: boolean;
}
