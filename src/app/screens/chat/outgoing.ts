import type { MessageDetail, MessageOptions, ParentMessage } from '@dmrdev/valtry';

/** What an answer carries of the message that it answers. */
export function toParentMessage(message?: MessageDetail): ParentMessage | undefined {
  if (!message?.options) return undefined;
  const { uuid, giphy, giphyImages, ephemeral, read_at } = message.options;
  const { voice_uuid, voice_length, meters, duration } = message.options;
  return {
    ...(uuid && { uuid: String(uuid) }),
    ...(message.body && { body: message.body }),
    ...(giphy && { giphy, giphyImages }),
    ...(ephemeral && { ephemeral: String(ephemeral) }),
    ...(ephemeral && read_at && { read_at: Number(read_at) }),
    ...(voice_uuid &&
      voice_length && { voice: String(voice_uuid), voice_length, meters, duration }),
  };
}

/** Choosing the reaction that a message has already takes it back. */
export function toReaction(
  chosen: string,
  message: MessageDetail,
  newest: MessageDetail | undefined,
): MessageOptions {
  const { uuid: parent_uuid, feeling } = message.options ?? {};
  const about = { parent_uuid, feeling_onlast: newest?.options?.uuid === parent_uuid };
  if (feeling !== chosen) return { ...about, feeling: chosen };
  const back_options = { ...newest?.options, subject: newest?.body ?? '' };
  return { ...about, feeling: 'remove', back_options };
}
