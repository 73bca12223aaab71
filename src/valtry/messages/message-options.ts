/** The renditions of a GIF, by name. */
export type GifImages = Record<string, { url?: string; width?: string; height?: string }>;

interface Voice {
  voice_length?: number | string;
  /** The sound levels, drawn as a wave. */
  meters?: number[];
  duration?: number;
}

/**
 * What a message carries beside its text, in the words of the server. `read-options.ts` checks each
 * of them, and lets nothing else in.
 */
export interface ReceivedOptions extends Voice {
  /** The message's own id, made by its sender. */
  uuid?: string;

  /** The message that a reaction or a reply is about. */
  parent_uuid?: string;
  /** A reaction; "remove" takes it back. */
  feeling?: string;
  feeling_onlast?: boolean;
  /** With "remove": the last message, which the list of threads then shows again. */
  back_options?: MessageOptions & { subject?: string };

  giphy?: string;

  /** A view-once picture. */
  ephemeral?: string | number;
  ephemeral_uuid?: string;
  ephemeral_delay?: number;
  ephemeral_captured?: boolean;
  /** Held back by the receiver's settings, or ignored by the receiver. */
  ephemeral_blocked?: boolean;
  ephemeral_ignored?: boolean;
  read?: boolean;
  /** Seconds since 1970. */
  read_at?: number;

  voice_uuid?: string;

  /** "on" asks to see a blurred photo. */
  reveal_photo?: string;

  call_status?: 'missed' | 'ended';
  call_end_at?: number;
  call_time?: string;

  virtualdate?: unknown;
  virtualdate_from?: number;
  virtualdate_endedby?: number;

  /** Of a call: the two members. */
  id_from?: number | string;
  id_to?: number | string;
}

/**
 * With what only this device can know or say. It is never taken over from outside; nor is any
 * address, which would tell its author when and from where it is fetched: pictures, GIFs and
 * recordings come from where the server and the GIF service say.
 */
export interface MessageOptions extends ReceivedOptions {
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

/** The message that a reply quotes. */
export interface ParentMessage extends Voice {
  uuid?: string;
  body?: string;
  giphy?: string;
  giphyImages?: GifImages;
  ephemeral?: string | number;
  read_at?: number;
  voice?: string;
}
