import type { MessageOptions } from './message-options';

/** What the server calls it: a GIF, a photo and a voice are texts to it. */
export enum MessageType {
  RevealPhoto,
  Text,
  Call,
  MissCall,
}

interface Content {
  type?: MessageType;
  body?: string;
  options?: MessageOptions | null;
}

type Sign = (options: MessageOptions, content: Content) => unknown;

/** Every kind of message, by what tells it from others; the first that holds counts. */
const SIGNS = {
  gif: ({ giphy }) => giphy,
  photo: ({ ephemeral }) => ephemeral,
  voice: ({ voice_uuid }) => voice_uuid,
  reveal: ({ reveal_photo }, { type }) => reveal_photo || type === MessageType.RevealPhoto,
  call: ({ call_status }) => call_status,
  text: (_, { body }) => body,
} satisfies Record<string, Sign>;

export type MessageKind = keyof typeof SIGNS;

const KINDS = Object.keys(SIGNS) as MessageKind[];

/** Where things differ by kind, a `Record<MessageKind, …>` says how. Empty messages have none. */
export const kindOf = (content: Content): MessageKind | undefined =>
  KINDS.find((kind) => SIGNS[kind](content.options ?? {}, content));

/** Nothing shows a message without a kind, so that a forgotten option would hide it silently. */
export function warnOfEmpty(content: Content) {
  if (process.env.NODE_ENV !== 'development' || kindOf(content)) return;
  const options = Object.keys(content.options ?? {}).join(', ');
  console.warn(
    `A message is not shown: nothing tells its kind. Options that were read: ${options}`,
  );
}
