import type { MessageDetail } from '@dmrdev/valtry';

const byUuid = new WeakMap<MessageDetail[], Map<string | undefined, MessageDetail>>();

/** The message that an answer quotes, if the app holds it. Every store change asks for it anew. */
export function findQuoted(messages: MessageDetail[], uuid: string | undefined) {
  let index = byUuid.get(messages);
  if (!index) {
    index = new Map(messages.map((message) => [message.options?.uuid, message]));
    byUuid.set(messages, index);
  }
  return uuid ? index.get(uuid) : undefined;
}
