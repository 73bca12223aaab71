import { kindOf, type MessageKind, type MessageOptions } from '@dmrdev/valtry';

interface Notification {
  type?: string;
  body?: string;
  title?: string;
  options?: MessageOptions | null;
}

const NEW_MESSAGE = 'new_message_body_from_pseudo';

const MESSAGES: Record<MessageKind, string> = {
  gif: NEW_MESSAGE,
  photo: NEW_MESSAGE,
  voice: 'notif_pseudo_sent_you_a_voice_message',
  reveal: 'pseudo_revealed_his_photo',
  call: NEW_MESSAGE,
  text: NEW_MESSAGE,
};

const EVENTS = new Map([
  ['feeling', 'pseudo_react_your_message_notice'],
  ['reveal_photo', 'pseudo_revealed_his_photo'],
  ['ephemeral_capture', 'pseudo_made_screenshot'],
  ['zendesk_notif', 'zendesk_notif'],
]);

/** The dictionary key that announces a notification; other types bring their own sentence. */
export function checkTypeXmppMessage({ type = '', body, title, options }: Notification) {
  if (options?.reveal_photo === 'off') return 'pseudo_blurred_his_photo';
  const kind = kindOf({ options }) ?? (['message', 'inbox'].includes(type) ? 'text' : undefined);
  return EVENTS.get(type) ?? (kind ? MESSAGES[kind] : body || title || '');
}
