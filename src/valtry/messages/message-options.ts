import {
  asFlag,
  asId,
  asListOf,
  asNumber,
  asOneOf,
  asRecordOf,
  asText,
  type Checked,
} from '../helpers/checks';

// What a message carries beside its text, in the words of the server. It may pass on what a member
// wrote as it stands, in real time and in its pages: only what has a check here is let in.

const voice = {
  voice_length: asId,
  /** The sound levels, drawn as a wave. */
  meters: asListOf(asNumber),
  duration: asNumber,
};

const viewOnce = {
  uuid: asText,
  ephemeral: asId,
  ephemeral_uuid: asText,
  ephemeral_delay: asNumber,
  ephemeral_captured: asFlag,
  /** Held back by the receiver's settings, or ignored by the receiver. */
  ephemeral_blocked: asFlag,
  ephemeral_block_reason: asText,
  ephemeral_ignored: asFlag,
  read: asFlag,
  /** Seconds since 1970. */
  read_at: asNumber,
};

const call = {
  uuid: asText,
  call_status: asOneOf('missed', 'ended'),
  call_end_at: asNumber,
  call_time: asText,
  /** The two members. */
  id_from: asId,
  id_to: asId,
};

const received = {
  ...voice,
  ...viewOnce,
  ...call,
  /** The message's own id, made by its sender. */
  uuid: asText,
  /** The message that a reaction or a reply is about. */
  parent_uuid: asText,
  /** A reaction; "remove" takes it back. */
  feeling: asText,
  feeling_onlast: asFlag,
  giphy: asText,
  voice_uuid: asText,
  /** "on" asks to see a blurred photo. */
  reveal_photo: asText,
  virtualdate: asId,
  virtualdate_from: asNumber,
  virtualdate_endedby: asNumber,
};

/** The renditions of a GIF, by name. */
export type GifImages = Record<string, { url?: string; width?: string; height?: string }>;

/**
 * Beside what is received, what only this device can know or say. Of that nothing is taken over from
 * outside, nor any address, which would tell its author when and from where it is fetched: pictures,
 * GIFs and recordings come from where the server and the GIF service say.
 */
export interface MessageOptions extends Checked<typeof received> {
  /** With "remove": the last message, which the list of threads then shows again. */
  back_options?: MessageOptions & { subject?: string };

  /** As long as the server has not confirmed the message. */
  temp_uuid?: string;
  sending?: boolean;
  giphyImages?: GifImages;

  /** The receiver's looks, for the member's other devices. */
  pseudo_to?: string;
  online?: number;
  isHijab?: boolean;
  thumbnail?: string;
}

const parent = {
  ...voice,
  uuid: asText,
  body: asText,
  giphy: asText,
  ephemeral: asId,
  read_at: asNumber,
  voice: asText,
};

/** The message that a reply quotes. */
export interface ParentMessage extends Checked<typeof parent> {
  giphyImages?: GifImages;
}

export const readViewOnceOptions = asRecordOf<MessageOptions>(viewOnce);
export const readCallOptions = asRecordOf<MessageOptions>(call);
const readQuote = asRecordOf<ParentMessage>(parent);

/** A server may send an empty record beside what answers nothing. */
export function readParent(value: unknown): ParentMessage | undefined {
  const quote = readQuote(value);
  return quote && Object.values(quote).some(Boolean) ? quote : undefined;
}

export const readOptions = asRecordOf<MessageOptions>({
  ...received,
  back_options: asRecordOf({ ...received, subject: asText }),
});
