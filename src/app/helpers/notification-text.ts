interface Notification {
  type?: string;
  body?: string;
  title?: string;
  options?: { voice_uuid?: string; reveal_photo?: string } | null;
}

const KEYS = new Map([
  ['message', 'new_message_body_from_pseudo'],
  ['inbox', 'new_message_body_from_pseudo'],
  ['feeling', 'pseudo_react_your_message_notice'],
  ['reveal_photo', 'pseudo_revealed_his_photo'],
  ['ephemeral_capture', 'pseudo_made_screenshot'],
  ['zendesk_notif', 'zendesk_notif'],
]);

/** The dictionary key that announces a notification; other types bring their own sentence. */
export function checkTypeXmppMessage({ type = '', body, title, options }: Notification) {
  if (options?.voice_uuid) return 'notif_pseudo_sent_you_a_voice_message';
  if (options?.reveal_photo === 'off') return 'pseudo_blurred_his_photo';
  return KEYS.get(type) ?? (body || title || '');
}
