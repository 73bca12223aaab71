import {
  kindOf,
  MessageDetail,
  type MessageKind,
  type MessageOptions,
  type ParentMessage,
} from '@dmrdev/valtry';

const TEXT_ONLY = () => ({});

/** What an answer carries of the message that it answers, beside its text. */
const QUOTED: Record<MessageKind, (options: MessageOptions) => ParentMessage> = {
  gif: ({ giphy, giphyImages }) => ({ giphy, giphyImages }),
  photo: ({ ephemeral, read_at }) => ({ ephemeral: String(ephemeral), read_at }),
  voice: ({ voice_uuid, voice_length, meters, duration }) =>
    voice_uuid && voice_length ? { voice: voice_uuid, voice_length, meters, duration } : {},
  reveal: TEXT_ONLY,
  call: TEXT_ONLY,
  text: TEXT_ONLY,
};

export function toParentMessage(message?: MessageDetail): ParentMessage | undefined {
  if (!message?.options) return undefined;
  const { body, options } = message;
  const { uuid } = options;
  return {
    ...(uuid && { uuid }),
    ...(body && { body }),
    ...QUOTED[kindOf(message) ?? 'text'](options),
  };
}

/** The message behind a quote, as far as the quote tells: not when it was written. */
export const fromParentMessage = ({ body, voice: voice_uuid, ...options }: ParentMessage) =>
  new MessageDetail({ datetime: undefined, body, options: { ...options, voice_uuid } });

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
