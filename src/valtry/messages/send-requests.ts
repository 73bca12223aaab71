import { isAxiosError } from 'axios';

import { isOn, toNumber } from '../helpers/received';
import type { UploadFile } from '@/platform/upload';
import { ENDPOINTS } from '../core/endpoints';
import { rejectOn, send, withoutEmpty, type Failure } from '../core/factory';
import { buildParts } from '../core/multipart';
import { createUuid } from '../core/uuid';
import { readStored, watchSession } from '../core/stored-session';
import type { Id } from '../core/state/ids';
import { lookForSent } from './pages';
import { kindOf, KINDS } from './kinds';
import { readOptions, type MessageOptions } from './message-options';
import { MessageDetail, type ParentMessage } from './records';

/** The file of a view-once photo travels in the options until the server gives it an id. */
export type SendOptions = Omit<MessageOptions, 'ephemeral'> & { ephemeral?: UploadFile };

/** What beside the text makes the message what it is. */
function pickPosted({ ephemeral: _, ...options }: SendOptions) {
  const { posted } = KINDS[kindOf({ options }) ?? 'text'];
  return posted.length && posted !== 'file' && JSON.stringify(options, posted);
}

const PASSING = [429, 502, 503, 504];

/** No answer at all, or one that says "later". Requests may also reject with the response itself. */
function isPassing(failure: unknown): boolean {
  if (isAxiosError(failure) && !failure.response) return true;
  return PASSING.includes((failure as { status: number })?.status);
}

/** Rejects with the response when the session is over. */
export const foldSending = (failure: unknown): Failure => ({
  ...rejectOn(401)(failure),
  canRetry: isPassing(failure) || undefined,
});

/**
 * The messages that the server took since the one named `after`, by uuid; null while it can't be
 * asked. Where it refuses to tell, sending again brings its verdict.
 */
export const findSent = (partner: Id, after?: string) =>
  lookForSent(partner, after).then(
    (messages) => new Map(messages.map((message) => [message.options?.uuid, message])),
    (failure) => (isPassing(failure) ? null : new Map<string, Partial<MessageDetail>>()),
  );

/** A text that finds no answer soon is better sent again; a file takes its time. */
const TEXT_TIMEOUT_MS = 15_000;

export async function sendMessage(
  threadId: Id,
  to: Id,
  body: string,
  options: SendOptions = {},
): Promise<MessageDetail | Failure> {
  const { ephemeral, ephemeral_delay, parent_uuid, feeling, feeling_onlast } = options;
  const isPhoto = ephemeral && ephemeral_delay;
  const parts = {
    body,
    ...withoutEmpty({
      options: pickPosted(options),
      delay: isPhoto && ephemeral_delay,
      picture: isPhoto && ephemeral,
      parent_uuid,
      feeling,
      feeling_onlast,
    }),
    uuid: options.uuid ?? createUuid(),
  };
  const { author, checkAuthor } = await readAuthor();
  const timeout = isPhoto ? undefined : TEXT_TIMEOUT_MS;
  const path = { threadId, uuid: to };
  return buildParts(Object.entries(parts))
    .then((form) => {
      checkAuthor();
      return send(ENDPOINTS.MESSAGE.SEND_MESSAGE, { path, form, timeout });
    })
    .then(({ CONTENT: { thread, message } }) => {
      const [{ id, isRead, body: text, options: sent }] = message;
      return new MessageDetail({
        ...author,
        id: toNumber(id),
        threadId: toNumber(thread.id),
        isRead: isOn(isRead),
        // A message without an id of its own is a reaction or the like and has no text.
        body: sent && !sent.uuid ? '' : text,
        options: readOptions(sent),
        to: Number(to),
      });
    })
    .catch(foldSending);
}

/** Who writes. Somebody else may have signed in by the time that the message's file is read. */
async function readAuthor() {
  const checkAuthor = watchSession();
  const [from, from_entity] = await Promise.all((['uuid', 'entity'] as const).map(readStored));
  return { author: { from: Number(from), from_entity: Number(from_entity) }, checkAuthor };
}

export interface VoiceInput {
  thread_id: number;
  to: Id;
  voice: UploadFile;
  /** Such as "01:05". */
  voice_length: Id;
  /** The sound levels that are drawn as the wave. */
  meters?: number[];
  parent_message?: ParentMessage;
  /** The message's own id. */
  uuid?: string;
}

/** Rejects with status 499, the refusal that the conversation shows in its own way. */
export async function sendVoiceMessage({
  thread_id,
  to,
  voice,
  voice_length,
  meters,
  parent_message,
  uuid = createUuid(),
}: VoiceInput): Promise<MessageDetail | Failure> {
  const { author, checkAuthor } = await readAuthor();
  const parts = {
    uuid,
    thread_id,
    voice,
    voice_length,
    to,
    meters: meters && JSON.stringify(meters),
    parent_uuid: parent_message?.uuid,
  };
  return buildParts(Object.entries(parts))
    .then((form) => {
      checkAuthor();
      return send(ENDPOINTS.MESSAGE.SEND_VOICE_MESSAGE, { form });
    })
    .then(
      ({ data }) =>
        new MessageDetail({
          id: toNumber(data.id),
          threadId: toNumber(data.thread_id),
          from: author.from,
          to: Number(to),
          isRead: false,
          options: readOptions(data.options),
        }),
    )
    .catch((failure) => {
      rejectOn(499)(failure);
      return foldSending(failure);
    });
}
