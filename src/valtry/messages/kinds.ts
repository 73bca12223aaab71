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

interface Kind {
  /** Tells it from others; the first that holds counts. */
  sign: Sign;
  /** The option by which two of them are told apart. */
  id: keyof MessageOptions;
  /** What is posted beside the text: options, or a file, which only the run that made it has. */
  posted: (keyof MessageOptions)[] | 'file';
  /** The banner tells of it also when no text comes with it. */
  isNews: boolean;
}

/** Every kind of message. */
const TABLE = {
  gif: { sign: ({ giphy }) => giphy, id: 'giphy', posted: ['giphy'], isNews: true },
  photo: {
    sign: ({ ephemeral }) => ephemeral,
    id: 'ephemeral_uuid',
    posted: 'file',
    isNews: false,
  },
  voice: { sign: ({ voice_uuid }) => voice_uuid, id: 'voice_uuid', posted: 'file', isNews: false },
  reveal: {
    sign: ({ reveal_photo }, { type }) => reveal_photo || type === MessageType.RevealPhoto,
    id: 'uuid',
    posted: [],
    isNews: false,
  },
  call: { sign: ({ call_status }) => call_status, id: 'uuid', posted: [], isNews: false },
  text: { sign: (_, { body }) => body, id: 'uuid', posted: [], isNews: false },
} satisfies Record<string, Kind>;

export type MessageKind = keyof typeof TABLE;

/** What the library and the banner need to know of each. */
export const KINDS: Record<MessageKind, Kind> = TABLE;

const NAMES = Object.keys(KINDS) as MessageKind[];

/** Where else things differ by kind, a `Record<MessageKind, …>` says how. Empty messages have none. */
export const kindOf = (content: Content): MessageKind | undefined =>
  NAMES.find((kind) => KINDS[kind].sign(content.options ?? {}, content));

/** Nothing shows a message without a kind, so that a forgotten option would hide it silently. */
export function warnOfEmpty(content: Content) {
  if (process.env.NODE_ENV !== 'development' || kindOf(content)) return;
  const options = Object.keys(content.options ?? {}).join(', ');
  console.warn(
    `A message is not shown: nothing tells its kind. Options that were read: ${options}`,
  );
}
